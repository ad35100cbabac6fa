/*
 * Loads the stored deck filter, lets the form change it and writes it back when the member applies
 * it. The form shows the local change if there is one, and otherwise the filter read from the
 * server's answer. Changing and clearing stay on this page until the apply button is pressed. A
 * save that succeeds marks the change as saved and moves on to the deck with a forced refresh.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { useRecord } from '@/components/lists/useRecord';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToSwipe } from '@/navigation/NavigationFunctions';
import { useIsInFront } from '@/navigation/useIsInFront';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { type DeckFilter, noFilter, readFilter, writeFilter } from './deckFilter';
import { PreferencesForm } from './PreferencesForm';
import { PreferencesHeader } from './PreferencesHeader';

/** What the member has chosen or cleared since the page opened. */
type Changed = { filter: DeckFilter; isCleared: boolean; isSaved?: boolean };

/** Whom the deck suggests: their age, and how far away they live. */
export function PreferencesScreen() {
  const { phase, answer, error, reload } = useRecord('filter', () =>
    api.swipe.get.SwipeFilterTemp(),
  );
  // Undefined until the first change or clearing: the form then falls back on the server's answer,
  // and there is nothing to apply.
  const [changed, setChanged] = useState<Changed>();
  const { running, run } = useOneRequest();
  const isInFront = useIsInFront();
  useScreenInFront('Preferences', '', 'hideBoth');

  const save = (filter: DeckFilter) =>
    run('save', async () => {
      // A rejection here skips both steps below, so the change still counts as unsaved and can be
      // applied again.
      await api.swipe.put.SwipeFilterTemp(writeFilter(filter));
      // Compared by identity: a change made while the request ran has put another object here,
      // which must not be marked as saved by the answer to the older one.
      setChanged((now) => (now?.filter === filter ? { ...now, isSaved: true } : now));
      // Whoever has gone on meanwhile stays there.
      if (isInFront()) NavigateToSwipe({ forceRefresh: true });
    });

  // Clearing counts as a change too, even if the stored filter was already open to everybody,
  // because the contents are not compared.
  const canApply = changed !== undefined && !changed.isSaved;
  const isLoaded = phase === 'loaded';
  return (
    <View testID="preferences_screen" style={styles.screen}>
      <PreferencesHeader
        hasChanged={changed?.isCleared === false}
        onClear={() => isLoaded && setChanged({ filter: noFilter, isCleared: true })}
      />
      <ScrollView contentContainerStyle={styles.body}>
        {phase === 'loading' && <LoadingIndicatorComp />}
        {phase === 'failed' && (
          <LoadFailed testID="preferences_load_failed" error={error} onTryAgain={() => reload()} />
        )}
        {isLoaded && (
          <PreferencesForm
            filter={changed?.filter ?? readFilter(answer?.swipe_filter_json)}
            onChange={(filter) => setChanged({ filter, isCleared: false })}
          />
        )}
      </ScrollView>
      <View style={styles.footer}>
        <VVGenericButton
          testID="preferences_apply_button"
          title={Language('mobile_apply')}
          style={applyLook(canApply, running !== undefined)}
          onPress={() => canApply && save(changed.filter)}
        />
      </View>
    </View>
  );
}

/**
 * Saving is tested first, since `canApply` stays true while the request runs and the button would
 * otherwise keep its primary look.
 */
function applyLook(canApply: boolean, isSaving: boolean) {
  if (isSaving) return EVVGenericButtonStyle.loading;
  return canApply ? EVVGenericButtonStyle.primary : EVVGenericButtonStyle.disabled;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  body: { flexGrow: 1, padding: VVStyle.responsiveSize(16) },
  footer: {
    padding: VVStyle.responsiveSize(16),
    borderTopWidth: 1,
    borderTopColor: Colors.VVStroke1,
  },
});
