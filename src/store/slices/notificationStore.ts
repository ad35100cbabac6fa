/*
 * Holds one flag for the iOS notification permission, which is true until an action says
 * otherwise.
 */
import type { Reducer } from 'redux';
import type { Action } from '../actions';

export const notificationStore: Reducer<{ iOSNotificationPermission: boolean }, Action> = (
  state = { iOSNotificationPermission: true },
  action,
) =>
  action.type === 'ChangePermissionForIOSNotifications'
    ? { iOSNotificationPermission: action.object }
    : state;
