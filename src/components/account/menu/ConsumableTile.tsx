/*
 * Draws one pressable tile: an icon in a circle with a badge, a title, and a coloured band at the
 * foot. Whether held is above zero settles the look, from the backgrounds and the border to the
 * badge and the band's text. Title, icon, colours and the press come from the caller, so the tile
 * doesn't know what kind of thing it stands for.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconAdd } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

type Props = {
  testID: string;
  /**
   * Shown as a number in the badge when above zero, and part of the spoken label in any case.
   */
  held: number;
  title: string;
  icon: ReactNode;
  /** Of the band and the badge. */
  color: string;
  /** Behind what the member holds. */
  tint: string;
  /**
   * Called whatever held is, so the handler has to cope with a member who has none.
   */
  onPress: () => void;
  /** Takes the place of the band's text. */
  children?: ReactNode;
};

/** One kind of thing that the member holds and can use. */
export function ConsumableTile({
  testID,
  held,
  title,
  icon,
  color,
  tint,
  onPress,
  children,
}: Props) {
  // The one test behind the two looks: 2 gives a badge with 2 and the text for using one, while 0
  // gives a plus sign and a band that starts with 0.
  const hasSome = held > 0;
  // This and the circle trade colours so that the circle stands out either way. With a tint of
  // #FAF6FF, holding 3 gives a tinted area and a white circle, and holding 0 gives a white area
  // and a tinted circle.
  const top = hasSome ? tint : Colors.White;
  const circle = hasSome ? Colors.White : tint;
  // The band tests its children with || and not ??, because a caller may pass false from a
  // condition that doesn't hold. With ?? that false would be kept and the band would stay empty.
  return (
    <VVButton
      testID={testID}
      accessibilityLabel={`${title}, ${held}`}
      onPress={onPress}
      style={[styles.tile, { borderColor: hasSome ? tint : Colors.VVStroke1 }]}
    >
      <View style={[styles.top, { backgroundColor: top }]}>
        <View style={[styles.circle, { backgroundColor: circle }]}>
          {icon}
          <View style={[styles.badge, { borderColor: color }]}>
            {hasSome ? (
              <Text style={[styles.count, { color }]}>{held}</Text>
            ) : (
              <IconAdd size={VVStyle.responsiveSize(16)} color={color} />
            )}
          </View>
        </View>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={[styles.band, { backgroundColor: color }]}>
        {children || (
          <Text numberOfLines={1} style={styles.bandText}>
            {hasSome
              ? Language('account_menu_consumable_use')
              : `${held} ${Language('boost_modal_boost_count_text')}`}
          </Text>
        )}
      </View>
    </VVButton>
  );
}

/**
 * flex 1 with a minWidth of 0 gives tiles in a row equal shares and lets a long title be cut
 * instead of pushing its neighbour. The hidden overflow trims the band to the tile's round
 * corners. It would trim the badge as well, but that rises only 6 above the circle, within the 16
 * of padding there. The badge has a minimum width and no fixed one, so a longer count widens it.
 */
const styles = StyleSheet.create({
  tile: {
    flex: 1,
    minWidth: 0,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: VVStyle.responsiveSize(16),
  },
  top: {
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    paddingTop: VVStyle.responsiveSize(16),
    paddingBottom: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(8),
  },
  circle: {
    width: VVStyle.responsiveSize(48),
    height: VVStyle.responsiveSize(48),
    borderRadius: VVStyle.responsiveSize(24),
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: {
    position: 'absolute',
    top: VVStyle.responsiveSize(-6),
    left: VVStyle.responsiveSize(32),
    minWidth: VVStyle.responsiveSize(24),
    height: VVStyle.responsiveSize(24),
    borderWidth: 2,
    borderRadius: VVStyle.responsiveSize(12),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
  },
  count: {
    paddingHorizontal: VVStyle.responsiveSize(5),
    fontSize: VVStyle.responsiveSize(12),
    lineHeight: VVStyle.responsiveSize(18),
    ...VVStyle.fontWeights.fontSemiBold,
  },
  title: {
    maxWidth: '100%',
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontMedium,
  },
  band: {
    height: VVStyle.responsiveSize(32),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(8),
  },
  bandText: { ...textStyles.label, color: Colors.White, textAlign: 'center' },
});
