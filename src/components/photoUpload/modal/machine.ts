import type { FacebookAlbum, InstagramPhoto } from '@/api/records';
import type { WasDone } from '@/api/services/onceOnly';
import type { PickedPhoto } from '@/platform/device/photoPicker';

export enum EVVPhotoUploadModalState {
  main = 'main',
  facebook = 'facebook',
  facebookAuthNever = 'facebookAuthNever',
  facebookAuthExpired = 'facebookAuthExpired',
  facebookAuthFailed = 'facebookAuthFailed',
  facebookAlbum = 'facebookAlbum',
  facebookPhoto = 'facebookPhoto',
  instagram = 'instagram',
  instagramAuthNever = 'instagramAuthNever',
  instagramAuthExpired = 'instagramAuthExpired',
  instagramAuthFailed = 'instagramAuthFailed',
  instagramPhoto = 'instagramPhoto',
  camera = 'camera',
  cameraError = 'cameraError',
  gallery = 'gallery',
  galleryError = 'galleryError',
  preview = 'preview',
  error = 'error',
}

/** Where the photo goes: into the member's profile, or into a conversation. */
export enum EVVPhotoUploadModalDestination {
  PROFILE = 'profile',
  CHAT = 'chat',
}

/** What one state hands to the next. Nothing else is kept between them. */
export type PhotoUploadModalPayload = {
  photoType?: 'facebook' | 'instagram' | 'gallery' | 'camera';
  photoUrl?: string;
  /** Only photos of this device have one. */
  photoFile?: PickedPhoto;
  albumId?: string;
  albumList?: FacebookAlbum[];
  albumName?: string;
  photoList?: InstagramPhoto[];
  /** The server's answer to what failed, or a reason in its form. */
  error?: { error_detail_message?: string } | null;
  permissionDenied?: boolean;
};

/**
 * Called before a photo is sent: waits until it is known which were there, and gives what finds out later whether
 * the photo has arrived.
 */
export type PhotoWatch = () => Promise<WasDone>;

export type PhotoUploadExtraPayload = {
  receiverUserId?: number;
  authCode?: string;
  /** Called as soon as a photo is chosen. */
  watchPhotos?: () => PhotoWatch;
};

export type StateChanger = (
  state: EVVPhotoUploadModalState,
  customPayload?: PhotoUploadModalPayload,
) => void;

/** What every state's screen gets. */
export type StateProps = {
  stateChanger: StateChanger;
  customPayload: PhotoUploadModalPayload;
  onClose: (refresh?: boolean) => void;
  uploadDestination: EVVPhotoUploadModalDestination;
  extraPayload: PhotoUploadExtraPayload;
};
