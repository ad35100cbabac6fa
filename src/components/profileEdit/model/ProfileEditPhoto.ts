/*
 * Wraps one photo place so that callers can read it without checking whether a picture is there:
 * an empty place answers with fallbacks instead of undefined.
 */
import type { OwnPicture } from '@/api/records';

export enum EPictureApprovalStatus {
  approved = 'approved',
  waiting = 'waiting',
  denied = 'denied',
}

/** The places that every member has. */
export const usualSlots = 6;

/** One place for a photo in the member's own profile, filled or not. */
export class ProfileEditPhoto {
  constructor(
    readonly picture?: Partial<OwnPicture>,
    readonly index = 0,
  ) {}

  /**
   * An empty place, or a picture without an id, gives -1.
   */
  get Id(): number {
    return this.picture?.picture_id || -1;
  }

  get IsExist(): boolean {
    return this.picture !== undefined;
  }

  get Url(): string {
    return this.picture?.flex_xlarge ?? '';
  }

  get UrlFullSize(): string {
    return this.picture?.regular ?? '';
  }

  get IsProfilePicture(): boolean {
    return this.picture?.is_profile_picture ?? false;
  }

  /**
   * Places count from 0, so 5 is the last usual one and 6 the first extra.
   */
  get IsExtraPicture(): boolean {
    return this.index >= usualSlots;
  }

  get DeletePointer(): string {
    return this.picture?.delete_picture_pointer ?? '';
  }

  /**
   * An empty place counts as denied. Any text other than approved or not_approved, even a missing
   * one, counts as waiting.
   */
  get Status(): EPictureApprovalStatus {
    if (!this.picture || this.picture.approval_status_text === 'not_approved')
      return EPictureApprovalStatus.denied;
    return this.picture.approval_status_text === 'approved'
      ? EPictureApprovalStatus.approved
      : EPictureApprovalStatus.waiting;
  }
}
