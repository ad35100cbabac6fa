import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { EPictureApprovalStatus, type ProfileEditPhoto } from '../model/ProfileEditPhoto';

/** Says which photo stands for the member, which one is still being checked, and the place of the others. */
export function PhotoLabel({ picture }: { picture: ProfileEditPhoto }) {
  const { Status, IsProfilePicture, IsExtraPicture, index } = picture;
  if (Status === EPictureApprovalStatus.waiting)
    return (
      <Text numberOfLines={2} style={[styles.label, styles.waiting]}>
        {Language('ui_waiting_approval')}
      </Text>
    );
  return (
    <Text numberOfLines={1} style={[styles.label, IsExtraPicture && styles.extra]}>
      {IsProfilePicture ? Language('edit_photo_main_photo') : index + 1}
    </Text>
  );
}

const margin = VVStyle.responsiveSize(4);

const styles = StyleSheet.create({
  label: {
    ...textStyles.badge,
    position: 'absolute',
    left: margin,
    bottom: margin,
    maxWidth: '92%',
    paddingHorizontal: VVStyle.responsiveSize(5),
    paddingVertical: VVStyle.responsiveSize(2),
    overflow: 'hidden',
    textAlign: 'center',
    borderRadius: VVStyle.responsiveSize(10),
    color: Colors.VVText1,
    backgroundColor: Colors.White,
  },
  waiting: { color: Colors.White, backgroundColor: '#2F6FDE' },
  extra: { color: Colors.White, backgroundColor: '#D92D37' },
});
