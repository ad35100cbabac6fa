import { Language } from '@/localization/Language';
import { EPictureApprovalStatus, type ProfileEditPhoto } from '../model/ProfileEditPhoto';

/** What sets a photo apart: it stands for the member, or is still being checked. Nothing for all others. */
export function standingOf({ Status, IsProfilePicture }: ProfileEditPhoto): string | undefined {
  if (Status === EPictureApprovalStatus.waiting) return Language('ui_waiting_approval');
  return IsProfilePicture ? Language('edit_photo_main_photo') : undefined;
}
