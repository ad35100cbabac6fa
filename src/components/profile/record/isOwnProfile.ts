import { GetUserId } from '@/store/session';
import type { UserObject } from './UserModels';

/** Nobody likes, quotes or writes to themselves. */
export const isOwnProfile = ({ UserId }: UserObject): boolean => UserId === GetUserId();
