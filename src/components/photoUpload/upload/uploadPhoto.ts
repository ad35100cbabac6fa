import { api } from '@/api/api';
import { toldByCaller } from '@/api/services/serviceCall';
import type { LocalFile } from '@/platform/device/fileUpload';
import type { PickedPhoto } from '@/platform/device/photoPicker';
import {
  EVVPhotoUploadModalDestination as Destination,
  type PhotoUploadExtraPayload,
  type PhotoUploadModalPayload,
  type PhotoWatch,
} from '../modal/machine';

/** The last part of the path, which has none where the address ends in a slash. */
function nameOf(uri: string): string {
  try {
    return new URL(uri).pathname.split('/').pop() || 'photo.jpg';
  } catch {
    return uri.split('/').pop() || 'photo.jpg';
  }
}

/** A picked photo as the form for the server takes it. */
export function fileOf({ path, sourceURL, mime }: PickedPhoto): LocalFile {
  const uri = path || sourceURL || '';
  return { uri, name: nameOf(uri), type: mime };
}

const ownPhotoIds = async () => {
  const { data } = await toldByCaller(api.profile.get.Me);
  return data.pictures.map(({ picture_id }) => picture_id);
};

/** Reads the profile's photos, a second time if need be, and says later whether one has come. */
export function watchOwnPhotos(): PhotoWatch {
  const before = ownPhotoIds();
  before.catch(() => {});
  return async () => {
    // The photo may get through all the same.
    const known = await before.catch(ownPhotoIds).catch(() => undefined);
    return async () => {
      if (!known) throw new Error('Nobody knows which photos were there.');
      return (await ownPhotoIds()).some((id) => !known.includes(id));
    };
  };
}

type Upload = {
  photo: PhotoUploadModalPayload;
  destination: Destination;
  extraPayload: PhotoUploadExtraPayload;
  watch: PhotoWatch;
};

/** Sends the photo where it belongs. Those of other networks are fetched by the server itself. */
export async function uploadPhoto({ photo, destination, extraPayload, watch }: Upload) {
  const wasDone = await watch();
  const { photoType, photoUrl = '', photoFile } = photo;
  if (photoType === 'facebook' || photoType === 'instagram')
    return api.pictures.post.MePhotosUrl(photoUrl, photoType, wasDone);
  const file = fileOf(photoFile ?? { path: photoUrl, mime: 'image/jpeg' });
  if (destination !== Destination.CHAT) return api.pictures.post.MePhotos(file, wasDone);
  const { receiverUserId, authCode } = extraPayload;
  const { MeConversationsReceiverUserIdPhotos } = api.conversations.post;
  return MeConversationsReceiverUserIdPhotos(receiverUserId, file, authCode, wasDone);
}
