import { api } from '@/api/api';
import { QuillhavenError } from '@/api/errors';
import { changePending, returnToComposer } from '@/components/chat/conversation/outgoing';
import { rememberedOf } from '@/components/chat/conversation/remembered';
import { createSheetNote } from '@/components/chat/conversation/sheetNote';
import type { UserObject } from '@/components/profile/record/UserModels';
import { UseSingleSuperLike } from '@/components/profile/UserActions';
import { markLater } from '@/member/marks';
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
  const sheetNote = createSheetNote(user.UserId, `superlike ${user.UserId}`);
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
    const mark = markLater();
    if (await isSpentUnseen()) sendMessagePointer = '';
    else {
      leftBefore ??= superlikesLeft();
      ({ sendMessagePointer } = await UseSingleSuperLike(user.UserId));
    }
    mark('superliked', user.UserId, true);
  }

  /** From the press on the note stands in the chat as a message on its way, so that nobody sends it from there. */
  function queueNote() {
    if (note === '') return undefined;
    const sentAfter = rememberedOf(user.UserId).msgList?.[0]?._id;
    return sheetNote.queue({ text: note, isSuperLike: true, sentAfter })._id;
  }

  async function sendNote(id: number, text: string) {
    const pointer = sendMessagePointer || user.Pointers.sendMessage;
    changePending(user.UserId, id, { hasLeft: true });
    await api.conversations.post.MeConversations(user.UserId, text, pointer, '', {
      isSuperLike: true,
    });
    changePending(user.UserId, id, { isPending: false });
  }

  async function deliver() {
    const text = note;
    const id = queueNote();
    try {
      if (sendMessagePointer === undefined) await spend();
      follow();
      if (id === undefined) return;
      // Or it would be written in the name of whoever has logged in meanwhile.
      if (GetUserId() !== sender) return Promise.reject(false);
      await sendNote(id, text);
    } catch (failure) {
      if (id !== undefined && GetUserId() === sender) {
        // Without an answer it may have arrived: then it leaves the composer once the thread shows it.
        const isLost =
          sendMessagePointer !== undefined &&
          failure instanceof QuillhavenError &&
          failure.payloadFromBackend === null;
        changePending(user.UserId, id, { isLost });
        returnToComposer(user.UserId, id);
        if (!isLost && !isClosed) sheetNote.write(text);
      }
      throw failure;
    }
  }

  function follow() {
    if (!isClosed || isFollowed || sendMessagePointer === undefined) return;
    isFollowed = true;
    setTimeout(() => GetUserId() === sender && onSpent(), fadeTime);
  }

  function end() {
    if (isClosed && !isRunning && !isFollowed) onUnspent();
  }

  return {
    isClosed: () => isClosed,
    /** Whether the member has pressed "send". */
    isBegun: () => isRunning || leftBefore !== undefined,
    /** What the field begins with: typed before, when something else took the sheet away. */
    restore(): string {
      note = sheetNote.text();
      return note;
    },
    write(text: string) {
      sheetNote.write(text);
      note = text;
    },
    /** Resolves with whether everything is sent; the member has been told of a failure. */
    async send(): Promise<boolean> {
      if (isRunning || isSent) return false;
      isRunning = true;
      isSent = await deliver().then(
        () => true,
        () => false,
      );
      isRunning = false;
      end();
      return isSent;
    },
    close(isByMember = true) {
      if (isClosed) return;
      isClosed = true;
      // One that no field has shown still waits.
      if (isByMember && note !== '') sheetNote.drop();
      follow();
      end();
    },
  };
}

export type Superlike = ReturnType<typeof createSuperlike>;
