/*
 * Draws a band with a progress ring, the percentage in its middle and a sentence beside it.
 * Everything comes from the profile passed in, so the band changes when a newly loaded profile is
 * handed down.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { ProgressCircle } from '@/components/user-interface/ProgressCircle';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { UserEditObject } from '../model/UserEditObject';

/** How much of the profile is filled in, and why it matters. */
export function ProfileEditCompletePercent({ userEditObject }: { userEditObject: UserEditObject }) {
  // Used on two scales: 62 is written as 62 in the middle, while the ring takes the fraction 0.62.
  const { CompletePercent } = userEditObject;
  return (
    <View testID="profile_edit_complete_percent" style={styles.band}>
      <View style={styles.ring}>
        <ProgressCircle
          size={VVStyle.responsiveSize(56)}
          progress={CompletePercent / 100}
          color={Colors.BrandColor}
        />
        <View style={styles.middle}>
          <Text style={styles.number}>{CompletePercent}</Text>
        </View>
      </View>
      <Text style={styles.text}>{Language('edit_complete_percent_desc')}</Text>
    </View>
  );
}

/**
 * The middle layer fills the ring's box absolutely, so the number is centred over the circle
 * without adding to its size.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(16),
    padding: VVStyle.responsiveSize(16),
  },
  ring: { justifyContent: 'center' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  number: textStyles.heading,
  text: { ...textStyles.small, flex: 1, color: Colors.VVText2 },
});
