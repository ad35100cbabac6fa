/*
 * Puts a small chip on a tile that names the field in which two members fit best, with a ring
 * filled to the percentage. `findTheMax` picks the strongest field, and its key selects label,
 * icon and colour. Below the threshold nothing is drawn.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { LikeItem } from '@/api/records';
import {
  IconMatchCharacter,
  IconMatchHobby,
  IconMatchLifestyle,
  IconMatchZodiac,
} from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { ProgressCircle } from '@/components/user-interface/ProgressCircle';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { findTheMax } from './findTheMax';

/** From here on it is worth telling. */
const remarkable = 75;

/**
 * Indexed with the key that `findTheMax` returns, so a new kind of harmony needs an entry here as
 * well. `label` is a key for `Language`, and `color` serves both the ring and the mark within it.
 */
const looks = {
  character: { label: 'profile_character', Icon: IconMatchCharacter, color: '#FBDBE7' },
  hobby: { label: 'profile_hobies', Icon: IconMatchHobby, color: '#D0E8FF' },
  lifestyle: { label: 'profile_life_style', Icon: IconMatchLifestyle, color: '#FEDEBC' },
  zodiac: { label: 'zodiac', Icon: IconMatchZodiac, color: '#DAF6C1' },
} as const;

type Props = { harmony: LikeItem['interaction']['harmony'] };

/** Where the two members fit best. */
export function SwipeMatchReceivedItemHarmonyArea({ harmony }: Props) {
  // A missing harmony is passed as null.
  const { key, value } = findTheMax(harmony ?? null);
  // 74 gives no chip, 75 does.
  if (value < remarkable) return null;
  const { label, Icon, color } = looks[key];
  // The ring takes a fraction and the text the number itself: 82 fills 0.82 of the ring and reads
  // "%82".
  return (
    <View testID="swipe_match_harmony" style={styles.chip}>
      <View style={styles.disc}>
        <ProgressCircle size={discSize} thickness={2} progress={value / 100} color={color} />
        <View style={[styles.mark, { backgroundColor: color }]}>
          <Icon size={VVStyle.responsiveSize(8)} />
        </View>
      </View>
      <View style={styles.pill}>
        <Text numberOfLines={1} style={styles.text}>
          {Language(label)}
        </Text>
        <Text style={styles.value}>{` %${value}`}</Text>
      </View>
    </View>
  );
}

/**
 * The component above reads this only when it renders, by which time the module has been evaluated
 * to its end.
 */
const discSize = VVStyle.responsiveSize(26);
/**
 * Centred in the disc by half the difference: (26 - 16) / 2 leaves 5 on each side, before scaling.
 */
const markSize = VVStyle.responsiveSize(16);
/** Two tiles side by side leave little room on a small phone. */
const isNarrow = VVStyle.deviceWidth < 350;
/**
 * A width of 349 gives 4, one of 350 gives 8. Worked out once, when the module loads.
 */
const margin = VVStyle.responsiveSize(isNarrow ? 4 : 8);
const text = { ...textStyles.badge, ...(isNarrow && { fontSize: VVStyle.responsiveSize(10) }) };

/**
 * The pill slides under the disc, which `zIndex` keeps on top. Unscaled, the disc ends at 26, the
 * pill starts at 26 - 16 = 10 and its text at 10 + 20 = 30, so 4 remain free. When room is short
 * the label is cut, never the number, as only the label may shrink.
 */
const styles = StyleSheet.create({
  chip: {
    position: 'absolute',
    top: VVStyle.responsiveSize(8),
    left: margin,
    right: margin,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  disc: {
    zIndex: 1,
    width: discSize,
    height: discSize,
    borderRadius: discSize / 2,
    backgroundColor: Colors.White,
  },
  mark: {
    position: 'absolute',
    top: (discSize - markSize) / 2,
    left: (discSize - markSize) / 2,
    width: markSize,
    height: markSize,
    borderRadius: markSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pill: {
    flexShrink: 1,
    height: VVStyle.responsiveSize(18),
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: VVStyle.responsiveSize(-16),
    paddingLeft: VVStyle.responsiveSize(20),
    paddingRight: margin,
    borderRadius: VVStyle.responsiveSize(9),
    backgroundColor: Colors.White,
  },
  text: { ...text, flexShrink: 1 },
  value: { ...text, flexShrink: 0, ...VVStyle.fontWeights.fontBold },
});
