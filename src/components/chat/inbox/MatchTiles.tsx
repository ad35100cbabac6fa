/*
 * Lays out a sideways strip with a card for received likes, the newest matches and a last tile
 * that leads to all matches. Everything comes in through the props, and the presses only navigate.
 * The cards share the size of a match tile, so the strip is even.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { LikeItem } from '@/api/records';
import { IconRightArrow } from '@/components/icons/Icons';
import { NewIconGoldenHeart } from '@/components/icons/NewIcons';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { scrollByMouseAndKeys } from '@/platform/screen/desktopScrolling';
import { MatchTile, tileSize } from './MatchTile';
import { openMutualMatches, openReceivedLikes } from './routesInForce';

/**
 * With 15 matches the strip shows the first 12, in the order given, and the others are reached
 * through the last tile.
 */
const shownMatches = 12;

/** Who likes the member, their newest matches, and the way to all of them. */
export function MatchTiles({ matches, likes }: { matches: LikeItem[]; likes: number }) {
  const list = useRef<ScrollView>(null);
  // The list exists once the first render is done, so the effect runs a single time. What
  // scrollByMouseAndKeys returns goes back to React as the effect's clean-up.
  useEffect(() => (list.current ? scrollByMouseAndKeys(list.current) : undefined), []);
  // The likes card needs the comparison with 0: a bare count of 0 would be rendered as text
  // outside a Text, which React Native doesn't allow. The tile to all matches stands there even
  // when there are none. Tiles are keyed by member, so a member may occur only once among the
  // matches.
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

/**
 * The strip is given the height of one tile, so a change to tileSize carries over to it and to
 * both cards. On the last tile the press area and the gradient inside it have the same size, so
 * the gradient fills it.
 */
const styles = StyleSheet.create({
  tiles: { height: tileSize.height, marginBottom: VVStyle.responsiveSize(8) },
  tilesContent: { gap: VVStyle.responsiveSize(12), paddingHorizontal: VVStyle.responsiveSize(16) },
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
