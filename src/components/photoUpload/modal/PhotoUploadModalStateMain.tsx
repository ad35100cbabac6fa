/*
 * Offers the places a photo can come from as a list of buttons, limited to those that suit the
 * upload destination. One fixed table drives it: rows are filtered by destination, then drawn in
 * table order. Pressing a row hands its state to stateChanger, which moves the modal on, while the
 * header's close button ends it through onClose. The component keeps no state of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  IconCircleAdd,
  IconFacebook,
  IconGallery,
  IconInstagram,
  IconPhotoUploadCamera,
} from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import {
  EVVPhotoUploadModalDestination as Destination,
  EVVPhotoUploadModalState as State,
  type StateProps,
} from './machine';
import { VVPhotoUploadModalHeader } from './VVPhotoUploadModalHeader';

/**
 * The title is a key and not the text itself, because Language looks it up at each render and not
 * when the table is built.
 */
type Source = { title: TextKey; icon: ReactNode; state: State; destinations: Destination[] };
/**
 * Both rows that use this share one array, so changing it in place would change both. A new
 * destination has to be added here by hand, or no row would be shown for it.
 */
const everywhere = [Destination.PROFILE, Destination.CHAT];

/**
 * For PROFILE all four rows pass the filter; for CHAT only gallery and camera do. The state is
 * also the React key of its button, so no two rows may share one.
 */
const sources: Source[] = [
  {
    title: 'photo_upload_modal_title_facebook',
    icon: <IconFacebook />,
    state: State.facebook,
    destinations: [Destination.PROFILE],
  },
  {
    title: 'photo_upload_modal_title_instagram',
    icon: <IconInstagram />,
    state: State.instagram,
    destinations: [Destination.PROFILE],
  },
  {
    title: 'photo_upload_modal_title_gallery',
    icon: <IconGallery />,
    state: State.gallery,
    destinations: everywhere,
  },
  {
    title: 'photo_upload_modal_title_camera',
    icon: <IconPhotoUploadCamera />,
    state: State.camera,
    destinations: everywhere,
  },
];

/** Where the photo may come from. */
export function PhotoUploadModalStateMain({
  stateChanger,
  onClose,
  uploadDestination,
}: StateProps) {
  // onClose is wrapped so that nothing from the press reaches its refresh parameter. The empty
  // payload makes the chosen source start without an error or photo left over from an earlier
  // state.
  return (
    <View style={styles.menu}>
      <VVPhotoUploadModalHeader showCloseButton onCloseButtonPress={() => onClose()} />
      {sources
        .filter(({ destinations }) => destinations.includes(uploadDestination))
        .map(({ title, icon, state }) => (
          <VVButton
            key={state}
            testID={`photo_upload_source_${state}`}
            accessibilityLabel={Language(title)}
            onPress={() => stateChanger(state, {})}
            style={styles.row}
          >
            {icon}
            <Text style={styles.title}>{Language(title)}</Text>
            <IconCircleAdd color={Colors.BrandColor} />
          </VVButton>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { width: '100%', gap: VVStyle.responsiveSize(12) },
  row: {
    minHeight: VVStyle.responsiveSize(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingVertical: VVStyle.responsiveSize(8),
    borderWidth: 1,
    borderColor: Colors.VVStroke1,
    borderRadius: VVStyle.responsiveSize(12),
  },
  title: { ...textStyles.strong, flex: 1 },
});
