/*
 * Shows a box with an icon for each entry in ProfileVerifications, and puts a check mark on the
 * corner of those whose status is set. Entries without it stay visible as plain boxes, so the row
 * also shows what is still unconfirmed.
 */
import { StyleSheet, View } from 'react-native';
import { IconCircleCheck } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { UserObject } from '../record/UserModels';
import { ProfileSpacer } from './ProfileSpacer';
import { SectionTitle } from './SectionTitle';

/** What a member has confirmed about themselves. */
export function ProfileVerification({ userData }: { userData: UserObject }) {
  return (
    <View>
      <SectionTitle title={Language('acc_approve_status')} />
      <View style={styles.boxes}>
        {userData.ProfileVerifications.map(({ id, status, icon }) => (
          <View key={id} testID={`profile_verification_${id}`} style={styles.box}>
            {icon}
            {status && (
              <View testID={`profile_verification_${id}_verified_badge`} style={styles.badge}>
                <IconCircleCheck size={VVStyle.responsiveSize(18)} />
              </View>
            )}
          </View>
        ))}
      </View>
      <ProfileSpacer />
    </View>
  );
}

/**
 * The badge is taken out of the layout, so a box keeps its size with or without it. Of its 18
 * units about 10 stick out at the top and right; the gap of 15 between boxes keeps it off the next
 * one. Its radius of 9 is half the icon's size, which makes the white ground behind the check mark
 * round.
 */
const styles = StyleSheet.create({
  boxes: {
    flexDirection: 'row',
    gap: VVStyle.responsiveSize(15),
    marginHorizontal: VVStyle.responsiveSize(16),
    paddingTop: VVStyle.responsiveSize(4),
  },
  box: {
    width: VVStyle.responsiveSize(50),
    height: VVStyle.responsiveSize(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.VVStroke1,
    borderRadius: VVStyle.responsiveSize(8),
  },
  badge: {
    position: 'absolute',
    top: -VVStyle.responsiveSize(10),
    right: -VVStyle.responsiveSize(10),
    borderRadius: VVStyle.responsiveSize(9),
    backgroundColor: Colors.White,
  },
});
