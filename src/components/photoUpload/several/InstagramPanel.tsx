/*
 * Lets members pick from their Instagram photos and load further pages. useInstagramPhotos
 * supplies the step and the photos, useTicked turns each photo into a cell and keeps the chosen
 * ones, and NetworkPanel draws the frame and the steps without photos.
 */
import type { InstagramPhoto } from '@/api/records';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { VVGenericButton } from '@/components/user-interface/VVGenericButton';
import { NetworkPanel } from './NetworkPanel';
import { TickGrid } from './TickGrid';
import { useInstagramPhotos } from './useInstagramPhotos';
import { useTicked } from './useTicked';

type Props = { allowed: number; onClose: (photos: readonly InstagramPhoto[]) => void };

/**
 * The same shape that FacebookPanel gives to useTicked, built from Instagram's field names.
 */
const looksOf = ({ instagram_media_id, thumbnail_url }: InstagramPhoto) => ({
  id: instagram_media_id,
  picture: thumbnail_url,
});

/** The member's Instagram photos, a page at a time. */
export function InstagramPanel({ allowed, onClose }: Props) {
  // For a further page, getPhotos gets both the next position and the photos already shown. The
  // button for it gives way to the loading indicator, so a page can't be asked for twice by
  // pressing again.
  const { shown, getPhotos, requestInstagramAccess } = useInstagramPhotos();
  const { ticked, cellOf } = useTicked(looksOf, allowed);
  return (
    <NetworkPanel
      network="instagram"
      step={shown.step}
      ticked={ticked}
      onAllow={() => void requestInstagramAccess()}
      onClose={onClose}
    >
      {shown.step === 'photos' && (
        <>
          <TickGrid cells={shown.photos.map(cellOf)} />
          {shown.isLoadingMore && <LoadingIndicatorComp />}
          {shown.next !== '' && !shown.isLoadingMore && (
            <VVGenericButton
              testID="photo_panel_more"
              title="Devamını Göster"
              onPress={() => void getPhotos(shown.next, shown.photos)}
            />
          )}
        </>
      )}
    </NetworkPanel>
  );
}
