/*
 * Opens the chat with a member, passing along both record pointers.
 */
import { NavigateToChat } from '@/navigation/NavigationFunctions';
import type { UserObject } from './record/UserModels';

export const openChat = ({ UserId, Pointers }: UserObject) =>
  NavigateToChat(UserId, Pointers.getMessages, Pointers.getProfile);
