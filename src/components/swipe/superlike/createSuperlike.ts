import { api } from '@/api/api';
import { QuillhavenError } from '@/api/errors';
import {
  changeDraft,
  changePending,
  draftTo,
  queueMessage,
  returnToComposer,
} from '@/components/chat/conversation/outgoing';
import { rememberedOf } from '@/components/chat/conversation/remembered';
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
  /** The note was sent and no answer came: the newest message of the thread before it, if that is known. */
  let lostNote: { sentAfter?: number } | undefined;
  let leftBefore: number | undefined;
  let sendMessagePointer: string | undefined;
  let isRunning = false;
  let isSent = false;
  let isClosed = false;
  let isFollowed = false;

  /**
   * The note stands in the chat's composer, too, until it has arrived: there it waits, whatever becomes of the
   * modal or the app.
   */
  function write(text: string) {
    if (GetUserId() === sender) {
      const draft = draftTo(user.UserId);
      const isThere = note !== '' && draft.endsWith(note);
      const others = isThere ? draft.slice(0, -note.length).replace(/\n$/, '') : draft;
      changeDraft(user.UserId, [others, text].filter(Boolean).join('\n'));
    }
    note = text;
  }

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
    const pointer = sendMessagePointer || user.Pointers.sendMessage;
    const sentAfter = rememberedOf(user.UserId).msgList?.[0]?._id;
    try {
      await api.conversations.post.MeConversations(user.UserId, text, pointer, '', {
        isSuperLike: true,
      });
    } catch (failure) {
      const hasAnswer = failure instanceof QuillhavenError && failure.payloadFromBackend !== null;
      lostNote = hasAnswer ? undefined : { sentAfter };
      throw failure;
    }
    write('');
  }

  function follow() {
    if (!isClosed || isFollowed || sendMessagePointer === undefined) return;
    isFollowed = true;
    setTimeout(() => GetUserId() === sender && onSpent(), fadeTime);
  }

  /** A note that may have arrived all the same leaves the composer once the thread shows it. */
  function returnLostNote() {
    if (!isClosed || isRunning || !lostNote || GetUserId() !== sender) return;
    const written = { text: note, isSuperLike: true, ...lostNote };
    lostNote = undefined;
    write('');
    const { _id } = queueMessage(user.UserId, written);
    changePending(user.UserId, _id, { isLost: true });
    returnToComposer(user.UserId, _id);
  }

  function end() {
    returnLostNote();
    if (isClosed && !isRunning && !isFollowed) onUnspent();
  }

  return {
    isClosed: () => isClosed,
    /** Whether the member has pressed "send". */
    isBegun: () => isRunning || leftBefore !== undefined,
    write,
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
