/*
 * Shows an underlined link with a camera and keeps the state of the guide it opens. A press sets
 * the state to true, the modal component reacts to that, and it sets the state back through the
 * same setter when the guide is dismissed.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { IconCamera } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { ProfileEditPhotoGuideModal } from './ProfileEditPhotoGuideModal';

/** Opens the guide to good photos. */
export function PhotoGuideLink({ testID }: { testID: string }) {
  // It has to return to false after each showing: setting true on a state that is already true
  // changes nothing, and the guide wouldn't open again.
  const [isGuideVisible, setIsGuideVisible] = useState(false);
  return (
    <>
      <VVButton
        testID={testID}
        accessibilityLabel={Language('edit_photo_guide_button')}
        onPress={() => setIsGuideVisible(true)}
        style={styles.link}
      >
        <IconCamera size={VVStyle.responsiveSize(20)} color={Colors.VVText2} />
        <Text style={styles.text}>{Language('edit_photo_guide_button')}</Text>
      </VVButton>
      <ProfileEditPhotoGuideModal isVisible={isGuideVisible} setVisible={setIsGuideVisible} />
    </>
  );
}

/**
 * `alignSelf` keeps the touch area as wide as its content instead of the whole row, and
 * `minHeight` keeps it taller than the small icon and text.
 */
const styles = StyleSheet.create({
  link: {
    alignSelf: 'flex-start',
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
  },
  text: { ...textStyles.label, color: Colors.VVText2, textDecorationLine: 'underline' },
});
