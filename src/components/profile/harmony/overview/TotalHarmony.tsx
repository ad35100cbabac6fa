/*
 * Shows the total score in a rounded line, with the other member's picture on the left and the
 * viewer's on the right. A total of zero or less is written as '--'. The number is a Text within
 * the Text, so it keeps the outer style, adds bold and is cut together with the words after it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { HarmonyObject } from '../../record/UserModels';

/** The score of the whole between the pictures of the two. */
export function TotalHarmony({ harmony }: { harmony: HarmonyObject }) {
  const { total } = harmony.SummaryObject;
  const { Users } = harmony;
  return (
    <View style={styles.line}>
      <Photo source={Users?.them?.thumbnail ?? ''} style={styles.photo} />
      <Text testID="harmony_total" numberOfLines={1} style={styles.text}>
        <Text style={styles.total}>{total > 0 ? `%${total}` : '--'}</Text>
        {` ${Language('profile_total_harmony')}`}
      </Text>
      <Photo source={Users?.me?.thumbnail ?? ''} style={styles.photo} />
    </View>
  );
}

/**
 * The side margins give way before the line gets narrower than 276: at a device width of 320 they
 * are at most (320 - 276) / 2 = 22. Border 1 and padding 2 add up to 3, the same as (40 - 34) / 2
 * above and below a photo, so the photos fit the round ends.
 */
const styles = StyleSheet.create({
  line: {
    alignSelf: 'stretch',
    height: VVStyle.responsiveSize(40),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(4),
    marginHorizontal: Math.min(VVStyle.responsiveSize(42), (VVStyle.deviceWidth - 276) / 2),
    paddingHorizontal: VVStyle.responsiveSize(2),
    borderWidth: 1,
    borderColor: 'rgba(255, 66, 122, 0.53)',
    borderRadius: VVStyle.responsiveSize(20),
  },
  photo: {
    width: VVStyle.responsiveSize(34),
    height: VVStyle.responsiveSize(34),
    borderRadius: VVStyle.responsiveSize(17),
  },
  text: { ...textStyles.small, flex: 1, textAlign: 'center' },
  total: VVStyle.fontWeights.fontBold,
});
