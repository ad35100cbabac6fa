import { api } from '@/api/api';
import { changeDraft, draftTo } from '@/components/chat/conversation/outgoing';
import type { UserObject } from '@/components/profile/record/UserModels';
import { UseSingleSuperLike } from '@/components/profile/UserActions';
import { GetUserInventoryStatusWithPromise } from '@/member/userInventory';
import { GetUserId } from '@/store/session';
import { store } from '@/store/store';
import { tellNoInventory } from '../tellNoInventory';

/** Milliseconds in which the modal fades out: what follows it stands alone. */
const fadeTime = 500;

const superlikesLeft = () => store.getState().temporaryAppState.userInventory.remaining_superlikes;

/**
 * One super like with its note. Sending goes on where it stopped: a super like that is spent isn't spent
 * again because its note got lost. Closing the modal stops nothing; `onSpent` follows both, or `onUnspent` when
 * nothing came of it.
 */
export function createSuperlike(
  user: UserObject,
  onSpent: () => void,
  onUnspent: () => void = () => {},
) {
  const sender = GetUserId();
  let note = '';
  let leftBefore: number | undefined;
  let sendMessagePointer: string | undefined;
  let isRunning = false;
  let isSent = false;
  let isClosed = false;
  let isFollowed = false;

  /** Whether a first attempt, whose answer got lost, has spent the super like after all. */
  async function isSpentUnseen(): Promise<boolean> {
    if (leftBefore === undefined) return false;
    try {
      const { remaining_superlikes } = await GetUserInventoryStatusWithPromise();
      return remaining_superlikes < leftBefore;
    } catch (failure) {
      tellNoInventory();
      throw failure;
    }
  }

  async function spend() {
    if (await isSpentUnseen()) {
      sendMessagePointer = '';
      return;
    }
    leftBefore ??= superlikesLeft();
    ({ sendMessagePointer } = await UseSingleSuperLike(user.UserId));
  }

  async function deliver(text: string) {
    if (sendMessagePointer === undefined) await spend();
    follow();
    if (text === '') return;
    // Or it would be written in the name of whoever has logged in meanwhile.
    if (GetUserId() !== sender) return Promise.reject(false);
    const pointer = sendMessagePointer || user.Pointers.sendMessage;
    await api.conversations.post.MeConversations(user.UserId, text, pointer, '', {
      isSuperLike: true,
    });
  }

  function follow() {
    if (!isClosed || isFollowed || sendMessagePointer === undefined) return;
    isFollowed = true;
    setTimeout(() => GetUserId() === sender && onSpent(), fadeTime);
  }

  /** What was typed and not sent waits in the chat. */
  function keepNote() {
    if (!isClosed || isRunning || isSent || note === '' || GetUserId() !== sender) return;
    changeDraft(user.UserId, [draftTo(user.UserId), note].filter(Boolean).join('\n'));
    note = '';
  }

  function end() {
    keepNote();
    if (isClosed && !isRunning && !isFollowed) onUnspent();
  }

  return {
    isClosed: () => isClosed,
    /** Whether the member has pressed "send". */
    isBegun: () => isRunning || leftBefore !== undefined,
    write(text: string) {
      note = text;
    },
    /** Resolves with whether everything is sent; the member has been told of a failure. */
    async send(): Promise<boolean> {
      if (isRunning || isSent) return false;
      isRunning = true;
      isSent = await deliver(note).then(
        () => true,
        () => false,
      );
      isRunning = false;
      end();
      return isSent;
    },
    close() {
      if (isClosed) return;
      isClosed = true;
      follow();
      end();
    },
  };
}

export type Superlike = ReturnType<typeof createSuperlike>;
