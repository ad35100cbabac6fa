import { StyleSheet } from 'react-native';
import { Photo } from '@/components/user-interface/Photo';
import { VVButton } from '@/components/user-interface/VVButton';
import { Language } from '@/localization/Language';
import type { ProfilePhoto } from '../record/profileParts';

type Props = {
  photo: ProfilePhoto;
  /** Its place among the photos. */
  index: number;
  testID: string;
  onPress: () => void;
  /** The photo has come, or couldn't. */
  onSettled?: () => void;
};

/** A large photo. Its small one, which the phone mostly has already, stands there until it has come. */
export function GalleryPage({
  photo: { url, thumbnail },
  index,
  testID,
  onPress,
  onSettled,
}: Props) {
  const small = thumbnail || url;
  const drawn = (source: string) => (
    <Photo
      key={source}
      source={source}
      draggable={false}
      {...(source === url && { transition: 200, onLoad: onSettled, onError: onSettled })}
      style={StyleSheet.absoluteFill}
    />
  );
  return (
    <VVButton
      testID={testID}
      accessibilityLabel={`${Language('one_photo')} ${index + 1}`}
      activeOpacity={1}
      onPress={onPress}
      style={styles.page}
    >
      {drawn(small)}
      {small !== url && drawn(url)}
    </VVButton>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: '#DDDDDD' },
});
