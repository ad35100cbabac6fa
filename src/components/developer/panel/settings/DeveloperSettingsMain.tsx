/*
 * Lays out the main tab: environment, extra headers and the parts of the error system, with a band
 * between each two. It reads three stored values and passes them down; the selectors below write
 * their changes themselves. A change thus returns through the store and not through a callback to
 * this component.
 */
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { useStore } from '@/store/store';
import { DevErrorServiceSelector } from './DevErrorServiceSelector';
import { DevErrorSystemSelector } from './DevErrorSystemSelector';
import { DevEvnvironmentSelector } from './DevEvnvironmentSelector';
import { DevExtraHeaderSelector } from './DevExtraHeaderSelector';
import { DevSelectorSeparator } from './DevSelectorSeparator';
import { DevShowRandomErrorSelector } from './DevShowRandomErrorSelector';
import { DevSlownessDurationSelector } from './DevSlownessDurationSelector';
import { DevSlownessPossibilitySelector } from './DevSlownessPossibilitySelector';

/** Where requests go and what they carry, and how the error system is set. */
export function DeveloperSettingsMain() {
  // One object feeds all five error system controls, which each pick their part of it through
  // errorSystemOf.
  const settings = useStore(({ persisted }) => persisted.developerSettings);
  // Each value has its own selector that returns it as stored. A single selector that built an
  // object of all three would return a new reference at every call.
  const apiEndPoint = useStore(({ persisted }) => persisted.apiEndPoint);
  const extraHeaders = useStore(({ persisted }) => persisted.extraHeaders);
  // With taps set to "handled", a press on a box works at once while the keyboard is open; by
  // default the first tap would only close the keyboard. The padding keeps the lower settings
  // reachable above it.
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.area}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.content}
      >
        <DevEvnvironmentSelector apiEndPoint={apiEndPoint} />
        <DevSelectorSeparator />
        <DevExtraHeaderSelector extraHeaders={extraHeaders} />
        <DevSelectorSeparator />
        <DevErrorSystemSelector settings={settings} />
        <DevSelectorSeparator />
        <DevShowRandomErrorSelector settings={settings} />
        <DevSelectorSeparator />
        <DevSlownessDurationSelector settings={settings} />
        <DevSelectorSeparator />
        <DevSlownessPossibilitySelector settings={settings} />
        <DevSelectorSeparator />
        <DevErrorServiceSelector settings={settings} />
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

/**
 * flex: 1 gives the area the height that is free, within which the list can scroll.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { paddingVertical: VVStyle.responsiveSize(20) },
});
