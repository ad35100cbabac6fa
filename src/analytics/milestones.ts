/*
 * Turns what a member does into milestones. For messages, photos and visits, the action is first
 * noted in `AnalyticsInstance`, and the event is sent only if that note was the first of its kind
 * on this installation. Login, the start of registration and sign-up are sent on each call.
 */
import { GetUserId } from '@/store/session';
import { SendEvent } from './AnalyticsSenders';
import { AnalyticsInstance } from './firstEvents';
import { AdjustSetPushToken } from './trackerSettings';

export function loginIsCompleted({ userId = 0 }: { autoLogin: boolean; userId?: number }): void {
  SendEvent.login(userId);
  // Called for its mark; the answer isn't needed here.
  AnalyticsInstance.checkFirstLogin(true);
}

/**
 * An id of 0 counts as none and is replaced by the id in the session.
 */
export const registrationStarted = (userId = 0) =>
  SendEvent.registrationStart(userId || GetUserId());

export const signUpCompleted = () => SendEvent.signUp(GetUserId());

export function messageSent({
  receiverUserId,
  isPhoto = false,
}: {
  receiverUserId: number;
  isPhoto?: boolean;
}): void {
  // Noting and asking are one step, so this must run once for each message, including those that
  // can't be the first. Writing to a second receiver is no first message.
  const { isFirstMessage } = AnalyticsInstance.putNewMessageEntry(receiverUserId, isPhoto);
  if (isFirstMessage) SendEvent.firstMessageSent();
}

export function photoUploaded({ countOfPhotos = 1 }: { countOfPhotos?: number } = {}): void {
  const { isFirstPhotoUpload } = AnalyticsInstance.putPhotoUploadEntry(countOfPhotos);
  if (isFirstPhotoUpload) SendEvent.firstPhotoUpload();
}

export function profileVisited({
  visitedUserId,
  isListClick = true,
}: {
  visitedUserId: number;
  isListClick?: boolean;
}): void {
  const { isFirstVisit } = AnalyticsInstance.putNewVisitEntry(visitedUserId, isListClick);
  if (isFirstVisit) SendEvent.firstProfileVisit();
}

export const PushNotificationTokenIsAvailable = (token: string) => AdjustSetPushToken(token);
