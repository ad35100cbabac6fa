/*
 * Places a photo-sized box on either side of the current one, so that only a narrow strip of each
 * neighbour is visible. The boxes stand there in grey as soon as the profile is known; their
 * thumbnails follow once the first large photo is loaded, so they don't compete with it.
 */
import { StyleSheet, View } from 'react-native';
import { Photo } from '@/components/user-interface/Photo';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { Neighbour } from '../record/profileParts';
import type { UserObject } from '../record/UserModels';

type Props = { profile: UserObject | null; isFirstPictureLoaded?: boolean };

/** The photos of the members before and after this one peep in at the edges. */
export function ProfilePhotoAreaAdjacentProfiles({ profile, isFirstPictureLoaded = false }: Props) {
  if (!profile) return null;
  const { prev, next } = profile.PrevAndNextProfiles;
  // A userId of -1 means that there is no neighbour on that side, and nothing is drawn.
  const peep = ({ userId, thumbnail }: Neighbour, edge: object) =>
    userId !== -1 && (
      <View pointerEvents="none" style={[styles.photo, edge]}>
        {isFirstPictureLoaded && <Photo source={thumbnail} style={StyleSheet.absoluteFill} />}
      </View>
    );
  return (
    <>
      {peep(prev, styles.left)}
      {peep(next, styles.right)}
    </>
  );
}

/** So much of each can be seen. */
const seen = VVStyle.responsiveSize(8);

/**
 * Each box starts fully outside its edge and is pulled in by the visible strip.
 */
const styles = StyleSheet.create({
  photo: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: '100%',
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: '#f0f0f0',
  },
  left: { right: '100%', marginRight: -seen },
  right: { left: '100%', marginLeft: -seen },
});
