/*
 * Lets members pick photos from their Facebook albums. The step from useFacebookPhotos decides
 * what is shown: this component draws albums and photos, NetworkPanel the remaining steps. Opening
 * an album calls getPhotos with its id.
 */
import type { FacebookPhoto } from '@/api/records';
import { AlbumList } from './AlbumList';
import { NetworkPanel } from './NetworkPanel';
import { TickGrid } from './TickGrid';
import { useFacebookPhotos } from './useFacebookPhotos';
import { useTicked } from './useTicked';

type Props = { allowed: number; onClose: (photos: readonly FacebookPhoto[]) => void };

/**
 * Gives useTicked the id and thumbnail under common names, so that the hook needs no knowledge of
 * Facebook's fields.
 */
const looksOf = ({ facebook_photo_id, image_thumbnail_url }: FacebookPhoto) => ({
  id: facebook_photo_id,
  picture: image_thumbnail_url,
});

/** The member's Facebook albums, and the photos of the one that they open. */
export function FacebookPanel({ allowed, onClose }: Props) {
  const { shown, getPhotos, requestFacebookAccess } = useFacebookPhotos();
  // Called here and not inside the photos step, because TickGrid is removed when the step changes
  // while the footer still needs ticked.
  const { ticked, cellOf } = useTicked(looksOf, allowed);
  return (
    <NetworkPanel
      network="facebook"
      step={shown.step}
      ticked={ticked}
      onAllow={() => void requestFacebookAccess()}
      onClose={onClose}
    >
      {shown.step === 'albums' && (
        <AlbumList albums={shown.albums} onOpen={(albumId) => void getPhotos(albumId)} />
      )}
      {shown.step === 'photos' && <TickGrid cells={shown.photos.map(cellOf)} />}
    </NetworkPanel>
  );
}
