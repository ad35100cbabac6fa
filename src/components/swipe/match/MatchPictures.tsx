/*
 * Draws two tilted photo cards with a round badge between them and a decoration behind. The caller
 * supplies the badge and the decoration as ready elements, so the same row serves more than one
 * look. The left card comes in first, then the right one, then the decoration fades in, while the
 * badge stands still from the start.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegisterIconAvatar } from '@/components/icons/RegisterIcons';
import { Colors } from '@/components/user-interface/Colors';
import { ARRIVING } from '@/components/user-interface/modals/motion';
import { Photo } from '@/components/user-interface/Photo';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { TransitionView } from '@/platform/screen/TransitionView';

type Props = { own: string; other: string; badge: ReactNode; ground: ReactNode };

/**
 * The outer view slides and fades, the inner one turns, so the card rises straight up and not
 * along its own tilt. The icon is drawn for every card and the photo lies over it, so an empty url
 * leaves the icon visible.
 */
const card = (url: string, turn: string, delay: number) => (
  <TransitionView
    pose={{ opacity: 1, translateY: 0 }}
    from={{ opacity: 0, translateY: VVStyle.responsiveSize(48) }}
    duration={500}
    delay={delay}
    curve={ARRIVING}
    style={styles.box}
  >
    <View style={[styles.card, { transform: [{ rotate: turn }] }]}>
      <View style={styles.photo}>
        <RegisterIconAvatar size={VVStyle.responsiveSize(48)} color={Colors.LightIconGrey} />
        {url !== '' && <Photo source={url} style={StyleSheet.absoluteFill} />}
      </View>
    </View>
  </TransitionView>
);

/** The two who have found each other, leaning towards one another. */
export const MatchPictures = ({ own, other, badge, ground }: Props) => (
  <View style={styles.row}>
    <TransitionView
      pose={{ opacity: 1 }}
      from={{ opacity: 0 }}
      duration={600}
      delay={350}
      curve={ARRIVING}
      style={styles.ground}
    >
      {ground}
    </TransitionView>
    {card(own, '-15deg', 100)}
    <View style={styles.badge}>{badge}</View>
    {card(other, '15deg', 220)}
  </View>
);

/**
 * At unscaled sizes the row is 110 + 54 + 110 - 2 × 14 = 246 wide and 156 high. The offsets -33
 * and -32 therefore centre a ground of 312 by 220. The zIndex keeps the badge above the second
 * card, which is drawn after it and would otherwise cover its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  ground: { position: 'absolute', left: -33, top: -32, pointerEvents: 'none' },
  box: {
    width: VVStyle.responsiveSize(110),
    height: VVStyle.responsiveSize(156),
    justifyContent: 'flex-end',
  },
  card: {
    height: VVStyle.responsiveSize(130),
    borderRadius: VVStyle.responsiveSize(8),
    ...VVStyle.defaultShadow,
  },
  photo: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.GreyFill,
  },
  badge: {
    zIndex: 1,
    width: VVStyle.responsiveSize(54),
    height: VVStyle.responsiveSize(54),
    marginHorizontal: VVStyle.responsiveSize(-14),
    borderRadius: VVStyle.responsiveSize(27),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
    ...VVStyle.defaultSoftShadow,
  },
});
