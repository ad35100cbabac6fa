import { api } from '@/api/api';
import type { WasDone } from '@/api/services/onceOnly';
import { toldByCaller } from '@/api/services/serviceCall';
import type { LocalFile } from '@/platform/device/fileUpload';
import type { PickedPhoto } from '@/platform/device/photoPicker';
import {
  EVVPhotoUploadModalDestination as Destination,
  type PhotoUploadExtraPayload,
  type PhotoUploadModalPayload,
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

/** Remembers the profile's photos; what it gives says later whether one has come. */
export function watchOwnPhotos(): WasDone {
  const before = ownPhotoIds();
  before.catch(() => {});
  return async () => {
    const known = await before;
    return (await ownPhotoIds()).some((id) => !known.includes(id));
  };
}

type Upload = {
  photo: PhotoUploadModalPayload;
  destination: Destination;
  extraPayload: PhotoUploadExtraPayload;
  wasDone: WasDone;
};

/** Sends the photo where it belongs. Those of other networks are fetched by the server itself. */
export function uploadPhoto({ photo, destination, extraPayload, wasDone }: Upload): Promise<true> {
  const { photoType, photoUrl = '', photoFile } = photo;
  if (photoType === 'facebook' || photoType === 'instagram')
    return api.pictures.post.MePhotosUrl(photoUrl, photoType, wasDone);
  const file = fileOf(photoFile ?? { path: photoUrl, mime: 'image/jpeg' });
  if (destination !== Destination.CHAT) return api.pictures.post.MePhotos(file, wasDone);
  const { receiverUserId, authCode } = extraPayload;
  const { MeConversationsReceiverUserIdPhotos } = api.conversations.post;
  return MeConversationsReceiverUserIdPhotos(receiverUserId, file, authCode, wasDone);
}
