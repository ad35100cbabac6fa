/*
 * Draws the top row of the upload screen: a back button, the title and a help button. Back is left
 * to the owner, because its meaning depends on whether a run is going on, while help calls
 * showPhotoHelp directly and needs nothing from the screen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { NewIconBack, NewIconHelpPage } from '@/components/icons/NewIcons';
import { IconButton } from '@/components/user-interface/IconButton';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { showPhotoHelp } from './showPhotoHelp';

/** The way back, and the way to what members should know about photos. */
export const PhotoUploadHeader = ({ title, onBack }: { title: string; onBack: () => void }) => (
  <View style={styles.header}>
    <IconButton
      testID="photo_upload_screen_back"
      label={Language('profile_return')}
      onPress={onBack}
    >
      <NewIconBack />
    </IconButton>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <IconButton
      testID="photo_upload_help"
      label={Language('photo_upload_help_modal_title')}
      onPress={showPhotoHelp}
    >
      <NewIconHelpPage />
    </IconButton>
  </View>
);

/**
 * The title's flex of 1 takes the width between the two buttons, pushing them to the edges.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: VVStyle.responsiveSize(6),
  },
  title: { ...textStyles.heading, flex: 1, textAlign: 'center' },
});
