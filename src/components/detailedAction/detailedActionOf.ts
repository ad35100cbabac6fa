import type { Complained } from '@/components/complaints/complaint';
import type { FoundParams } from '@/navigation/routes';

/** Links and pushes bring numbers as texts. */
const wholeNumber = (value: unknown) => Number.parseInt(String(value), 10) || 0;
const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** The page that the route asks for, and whom it is about. */
export function detailedActionOf(params: FoundParams<'DetailedAction'> = {}) {
  const { action, content } = params;
  const given = (typeof content === 'object' && content) || {};
  const { userId, userPhoto, userName, feedItemId } = given as Record<string, unknown>;
  const about: Complained = {
    userId: wholeNumber(userId),
    userPhoto: textOf(userPhoto),
    userName: textOf(userName),
    feedItemId: wholeNumber(feedItemId),
  };
  return { action: textOf(action) ?? '', about };
}
