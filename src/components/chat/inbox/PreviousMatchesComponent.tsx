/*
 * Shows either the notice for an empty list or a strip with a heading, a count of new matches and
 * a button that folds the tiles away. The items decide which of the two is drawn, while the counts
 * come from the data that arrives beside them. Both stand inside the same Unfolding, which
 * measures its content again when one replaces the other. Whether the strip is open is known only
 * to Strip, so that choice is lost when the list becomes empty and Strip is unmounted.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fitted } from '@/api/fitted';
import type { LikeItem, SwipeMatchesAnswer } from '@/api/records';
import { IconDownArrow } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { MatchTiles } from './MatchTiles';
import { NoMatches } from './NoMatches';
import { openMutualMatches } from './routesInForce';
import { Unfolding } from './Unfolding';

type Matches = { items: LikeItem[]; data: SwipeMatchesAnswer };

/**
 * The strip reads nothing but the counts, so the pagination stays out of the type.
 */
type Counts = Omit<SwipeMatchesAnswer, 'pagination'>;
/**
 * Handed to fitted together with the server's data. A new_matches_count of 0 means the plain title
 * and no count beside it.
 */
const noCounts = { new_matches_count: 0, received_swipe_count: 0 };

/** On a low window the open strip would leave no room for the conversations. */
const startsOpen = VVStyle.deviceHeight >= 560;

/** The member's mutual matches between the inbox's header and its tabs. */
export function PreviousMatchesComponent(matches: Matches) {
  return (
    <Unfolding>{matches.items.length === 0 ? <NoMatches /> : <Strip {...matches} />}</Unfolding>
  );
}

/**
 * Pressing the title goes through openMutualMatches, which picks the page by the swipeMatches
 * setting, so no route is named here.
 */
function Strip({ items, data }: Matches) {
  // The window's height counts only for the first render; after that the member's own choice holds
  // while the strip is mounted.
  const [isOpen, setIsOpen] = useState(startsOpen);
  const { new_matches_count: news, received_swipe_count: likes } = fitted<Counts>(noCounts, data);
  // A real boolean is needed below: with a bare number, 0 && ... would yield 0, and React Native
  // cannot render a number outside a Text. With 3 new matches the title is new_swipe_matches and
  // the count shows 3.
  const hasNew = news > 0;
  // Folding unmounts the tiles instead of hiding them, so the measured height falls to that of the
  // heading and Unfolding closes the room.
  return (
    <View>
      <View style={styles.line}>
        <VVButton
          testID="messages_match_area_navigate_matches_button"
          onPress={openMutualMatches}
          style={styles.title}
        >
          <Text style={styles.titleText}>
            {Language(hasNew ? 'new_swipe_matches' : 'page_title_matches')}
          </Text>
          {hasNew && (
            <View style={styles.count}>
              <Text style={styles.countText}>{news}</Text>
            </View>
          )}
        </VVButton>
        <VVButton
          testID="messages_match_area_toggle_button"
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.toggle}
        >
          <Text style={styles.toggleText}>
            {Language(isOpen ? 'hide_password' : 'show_password')}
          </Text>
          <View style={isOpen && styles.upsideDown}>
            <IconDownArrow size={VVStyle.responsiveSize(16)} />
          </View>
        </VVButton>
      </View>
      {isOpen && <MatchTiles matches={items} likes={likes} />}
    </View>
  );
}

const padding = VVStyle.responsiveSize(16);

/**
 * The count is at least as wide as it is high, 22 by 22 with a radius of 11: a circle for one
 * digit, a longer pill for more. The one arrow icon serves both states, turned by 180 degrees
 * while the strip is open.
 */
const styles = StyleSheet.create({
  line: {
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: padding,
  },
  title: {
    flexShrink: 1,
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
  },
  titleText: { ...textStyles.label, flexShrink: 1, textDecorationLine: 'underline' },
  count: {
    minWidth: VVStyle.responsiveSize(22),
    height: VVStyle.responsiveSize(22),
    borderRadius: VVStyle.responsiveSize(11),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(5),
    backgroundColor: '#FFE9B0',
  },
  countText: {
    fontSize: VVStyle.responsiveSize(12),
    lineHeight: VVStyle.responsiveSize(18),
    // White could not be read on this ground.
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  toggle: {
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(4),
  },
  toggleText: {
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
  },
  upsideDown: { transform: [{ rotate: '180deg' }] },
});
