import { api } from '@/api/api';
import { unknownProfile } from '@/api/examples';
import { fitted } from '@/api/fitted';
import type { DeckCandidate, ProfilePicture, ProfileRecord } from '@/api/records';
import type { UserObject } from '@/components/profile/record/UserModels';

/** A profile as the deck gets it: any block may be missing. */
export type UserDataForSwipe = DeckCandidate & {
  instagram_pictures?: ProfilePicture[] | null;
  spotify?: unknown[] | null;
  arrangement_picture_ids?: unknown;
  is_superliked?: boolean;
};

/** The next people of the deck; with `isToldByCaller` no alert tells of a failure. */
export async function GetSwipeCandidates(
  isToldByCaller = false,
  excludedIds: readonly number[] = [],
) {
  const items = await api.swipe.post.SwipeCandidates(excludedIds, isToldByCaller);
  return { items, isSuccess: true, message: '' };
}

export const SwipeACardToLeftWithPointer = (swipePointer: string) =>
  api.swipe.post.SwipeLeft(swipePointer);
export const SwipeACardToLeft = (user: UserObject) =>
  SwipeACardToLeftWithPointer(user.Pointers.swipe);

/** Likes a member; resolves with whether it is a match. */
export async function SwipeACardToRightWithPointer(swipePointer: string): Promise<boolean> {
  const answer = await api.swipe.post.SwipeRight(swipePointer);
  return Boolean(answer?.is_match);
}
export const SwipeACardToRight = (user: UserObject) =>
  SwipeACardToRightWithPointer(user.Pointers.swipe);

const neutral: ProfileRecord = fitted(unknownProfile, {});

/** Completes a candidate's record, so that the deck can show it like any profile. */
export const ConvertUserDataForSwipeToUserDataForProfile = (candidate: UserDataForSwipe) => ({
  about_detail: candidate.about_detail || neutral.about_detail,
  confirmations: candidate.confirmations || neutral.confirmations,
  harmony: candidate.harmony || neutral.harmony,
  hobbies: candidate.hobbies || [],
  interaction: candidate.interaction || neutral.interaction,
  lifestyle: candidate.lifestyle || [],
  personal_information: candidate.personal_information || neutral.personal_information,
  personality: candidate.personality || [],
  instagram_pictures: candidate.instagram_pictures || [],
  pictures: candidate.pictures || [],
  pointers: candidate.pointers || neutral.pointers,
  spotify: candidate.spotify || [],
  velvano_profile: candidate.velvano_profile,
  arrangement_picture_ids: candidate.arrangement_picture_ids,
  is_superliked: candidate.is_superliked,
  superlike_message: candidate.superlike_message,
});
