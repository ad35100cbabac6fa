import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { LikeItem, SwipeMatchesAnswer } from '@/api/records';
import { IconDownArrow, IconRightArrow } from '@/components/icons/Icons';
import { NewIconGoldenHeart } from '@/components/icons/NewIcons';
import { EGlobalModalBoostStates, ShowBoostModal } from '@/components/swipe/ShowBoostModal';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToSwipe } from '@/navigation/NavigationFunctions';
import { scrollByMouseAndKeys } from '@/platform/screen/desktopScrolling';
import { MatchTile, tileSize } from './MatchTile';
import { openMutualMatches, openReceivedLikes } from './routesInForce';
import { Unfolding } from './Unfolding';

type Matches = { items: LikeItem[]; data: SwipeMatchesAnswer };

const shownMatches = 12;
/** On a low window the open strip would leave no room for the conversations. */
const startsOpen = VVStyle.deviceHeight >= 560;

/** The member's mutual matches between the inbox's header and its tabs. */
export function PreviousMatchesComponent(matches: Matches) {
  return (
    <Unfolding>{matches.items.length === 0 ? <NoMatches /> : <Strip {...matches} />}</Unfolding>
  );
}

function NoMatches() {
  return (
    <View style={styles.line}>
      <View style={styles.notice}>
        <Text testID="messages_match_area_empty_list_text_1" style={styles.noticeTitle}>
          {Language('swipe_messages_empty_list_text_1')}
        </Text>
        <Text testID="messages_match_area_empty_list_text_2" style={styles.noticeText}>
          {Language('swipe_messages_empty_list_text_2')}
        </Text>
      </View>
      <VVButton
        testID="messages_match_area_empty_list_swipe_button"
        onPress={() => ShowBoostModal(EGlobalModalBoostStates.LOADING, () => NavigateToSwipe())}
        style={styles.boost}
      >
        <Text style={styles.boostText}>{Language('payment_purchase_type_boost')}</Text>
      </VVButton>
    </View>
  );
}

function Strip({ items, data }: Matches) {
  const [isOpen, setIsOpen] = useState(startsOpen);
  const hasNew = data.new_matches_count > 0;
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
              <Text style={styles.countText}>{data.new_matches_count}</Text>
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
      {isOpen && <Tiles matches={items} likes={data.received_swipe_count} />}
    </View>
  );
}

function Tiles({ matches, likes }: { matches: LikeItem[]; likes: number }) {
  const list = useRef<ScrollView>(null);
  useEffect(() => (list.current ? scrollByMouseAndKeys(list.current) : undefined), []);
  return (
    <ScrollView
      ref={list}
      horizontal
      testID="messages_match_area_scroll_area"
      showsHorizontalScrollIndicator={false}
      style={styles.tiles}
      contentContainerStyle={styles.tilesContent}
    >
      {likes > 0 && (
        <VVButton onPress={openReceivedLikes} style={[styles.card, styles.likes]}>
          <View style={styles.likesBadge}>
            <NewIconGoldenHeart />
            <Text style={styles.likesCount}>{likes}</Text>
          </View>
          <Text numberOfLines={1} style={styles.likesText}>
            {Language('navigation_bar_likes')}
          </Text>
        </VVButton>
      )}
      {matches.slice(0, shownMatches).map((match, index) => (
        <MatchTile key={match.user_id} match={match} index={index} />
      ))}
      <VVButton
        testID="messages_match_area_navigate_to_mutual_matches"
        onPress={openMutualMatches}
        style={tileSize}
      >
        <LinearGradient colors={['#FFF1F6', '#FFD9E6']} style={styles.card}>
          <IconRightArrow color="#282828" />
          <Text style={styles.allText}>{Language('show_swipe_page_title_matches')}</Text>
        </LinearGradient>
      </VVButton>
    </ScrollView>
  );
}

const padding = VVStyle.responsiveSize(16);

const styles = StyleSheet.create({
  line: {
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: padding,
  },
  notice: { flex: 1, paddingVertical: VVStyle.responsiveSize(8) },
  noticeTitle: {
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  noticeText: {
    fontSize: VVStyle.responsiveSize(12),
    lineHeight: VVStyle.responsiveSize(18),
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
  },
  boost: {
    height: VVStyle.responsiveSize(36),
    justifyContent: 'center',
    paddingHorizontal: padding,
    borderRadius: VVStyle.responsiveSize(18),
    backgroundColor: '#7A5AFF',
  },
  boostText: {
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.White,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  title: {
    flexShrink: 1,
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
  },
  titleText: {
    flexShrink: 1,
    textDecorationLine: 'underline',
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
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
  tiles: { height: tileSize.height, marginBottom: VVStyle.responsiveSize(8) },
  tilesContent: { gap: VVStyle.responsiveSize(12), paddingHorizontal: padding },
  card: {
    ...tileSize,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(10),
  },
  likes: { backgroundColor: '#FFB140' },
  likesBadge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(4),
    paddingHorizontal: VVStyle.responsiveSize(10),
    paddingVertical: VVStyle.responsiveSize(6),
    borderRadius: VVStyle.responsiveSize(18),
    backgroundColor: Colors.White,
  },
  likesCount: {
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(20),
    color: '#E7AA13',
    ...VVStyle.fontWeights.fontBold,
  },
  likesText: {
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(20),
    // White could not be read on gold.
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  allText: {
    textAlign: 'center',
    textDecorationLine: 'underline',
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(18),
    color: '#282828',
    ...VVStyle.fontWeights.fontMedium,
  },
});
