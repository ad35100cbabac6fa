import type { PhotoUploadModalPayload } from '../modal/machine';
import { EVVPhotoUploadModalHeaderType } from '../modal/VVPhotoUploadModalHeader';

/** The header names the source that the photo came from. */
export const headerTypeOf = ({ photoType }: PhotoUploadModalPayload) =>
  EVVPhotoUploadModalHeaderType[photoType ?? 'preview'];
