/*
 * Checks which source each answer comes from when there is a row, a chat, both or neither, and
 * what is answered when a value is missing.
 */
import { type ConversationChatState, ConversationObject } from './ConversationObject';
import { conversationRow } from './inbox/testRows';

/**
 * Row and chat differ in ids and pointers, so the expected values show which of them answered.
 */
const row = conversationRow(1002, { conversation_id: 70_001, get_profile_pointer: 'row profile' });
const chat: ConversationChatState = {
  otherUserId: 1003,
  conversationId: 1003,
  isShowArchiveButton: false,
  isMuted: true,
  isBlockByUser: true,
  otherUserName: 'Deniz',
  profilePicture: 'deniz.jpg',
  getProfilePointer: 'profile',
  getMessagePointer: 'get',
  sendMessagePointer: 'send',
};

test('a conversation answers from its row first, then from the open chat', () => {
  // The chat is blocked and has a send pointer, yet neither shows through: with a row, `IsBlocked`
  // is false and `sendMessages` is empty.
  expect(new ConversationObject(row, chat, { isArchived: true })).toMatchObject({
    IsChat: true,
    IsMessageItem: true,
    UserId: 1002,
    ConversationId: 70_001,
    IsArchived: true,
    IsBlocked: false,
    Pointers: { getProfile: 'row profile', sendMessages: '' },
  });
  // `IsArchived` is true here because the chat shows no archive button, and `IsFiltered` because
  // there is no row to say otherwise.
  expect(new ConversationObject(null, chat)).toMatchObject({
    IsChat: true,
    IsMessageItem: false,
    UserId: 1003,
    ConversationId: 1003,
    IsArchived: true,
    IsMuted: true,
    IsFiltered: true,
    IsBlocked: true,
    Name: 'Deniz',
    Pointers: { getProfile: 'profile', getMessages: 'get', sendMessages: 'send' },
  });
});

test('what is missing reads as nobody, never as undefined', () => {
  // The spread keeps the rest of the receiver, so only the id and the name are blank.
  const nobody = { receiver_user: { ...row.receiver_user, user_id: 0, name: '' } };
  expect(new ConversationObject({ ...row, ...nobody })).toMatchObject({ UserId: -1, Name: '' });
  expect(new ConversationObject(null, { ...chat, conversationId: null }).ConversationId).toBe(-1);
  expect(new ConversationObject()).toMatchObject({
    UserId: -1,
    ConversationId: -1,
    IsMuted: false,
    IsFiltered: true,
    Name: '',
    Pointers: { getProfile: '', getMessages: '', sendMessages: '' },
  });
});
