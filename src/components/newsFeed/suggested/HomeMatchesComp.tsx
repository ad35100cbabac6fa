/*
 * Loads suggested members and lays them out in a row that scrolls sideways. The loader's answer
 * passes through useRemaining before it is drawn, so the row can shrink without a new request. On
 * focus the component puts its reload into the store, where code outside it can call it.
 */
import { useCallback } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { api } from '@/api/api';
import type { MemberListItem } from '@/api/records';
import { useRecord } from '@/components/lists/useRecord';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { loadMembers, useRemaining } from '@/member/marks';
import { useFocusEffect } from '@/navigation/router';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import { store } from '@/store/store';
import { HomeMatchesSingleItemComp } from './HomeMatchesSingleItemComp';

/**
 * One shared array stands in until an answer arrives, so useRemaining gets the same reference on
 * each render.
 */
const nobody: readonly MemberListItem[] = [];
/**
 * Loading and later filtering get this same object, so both go by one rule.
 */
const leaving = { blocked: true };

const loadSuggested = () => loadMembers(leaving, () => api.search.get.SearchHomePage());

/** Members whom the server suggests, in one row. Whoever refreshes the page in front refreshes its row. */
export function HomeMatchesComp() {
  const width = useWindowWidth();
  const { phase, answer, reload } = useRecord('suggested', loadSuggested);
  const members = useRemaining(answer?.items ?? nobody, leaving);
  useFocusEffect(
    useCallback(() => {
      // Dispatched again at each focus, so a row that comes back to the front replaces the
      // function another one has left.
      store.dispatch({ type: 'FunctionsRefreshHomeSearch', object: () => void reload() });
    }, [reload]),
  );
  // The band keeps its height in every phase; loading and failure leave it blank and nothing below
  // it jumps.
  return (
    <View style={styles.band}>
      {phase === 'loaded' && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.members}
        >
          {members.map((member) => (
            <HomeMatchesSingleItemComp key={member.user_id} member={member} />
          ))}
          {members.length === 0 && (
            <Text style={[styles.nobody, { width }]}>{Language('home_matches_no_user')}</Text>
          )}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The negative margin cancels the row's side padding, so a text as wide as the window is centred
 * in the window.
 */
const styles = StyleSheet.create({
  band: { height: VVStyle.responsiveSize(110), backgroundColor: Colors.White },
  members: { alignItems: 'center', paddingHorizontal: VVStyle.responsiveSize(12) },
  nobody: {
    ...textStyles.small,
    marginHorizontal: VVStyle.responsiveSize(-12),
    paddingHorizontal: VVStyle.responsiveSize(20),
    textAlign: 'center',
    color: Colors.VVText2,
  },
});
