/*
 * Serves the inbox tabs and the threads, and handles sending, photos, archiving, deleting and
 * muting. Most calls on one conversation begin with partnerOf, which turns the id of the path into
 * the other member, and go on with the talk of the two. Texts and photos both pass through
 * deliver, where blocking is tested before anything is written. Archiving and deleting are kept
 * per member in the talk itself, so what one side does leaves the other side's view alone.
 */
import type {
  ConversationRow,
  PaginationAnswer,
  Thread,
  ThreadMessage,
} from '../../src/api/records';
import { type Answer, type Call, type Calls, pointerRefusal, Refusal } from '../callTable';
import { keepUpload } from '../drawing/pictures';
import { pageOf } from '../pages';
import {
  deletedPhotoText,
  findTalk,
  messagesFor,
  preview,
  readMessages,
  unreadFor,
} from '../world/conversations';
import { ageOf } from '../world/facts/answers';
import { lastActivityText, onlineStatusOf, shortDate } from '../world/facts/times';
import { inLanguage } from '../world/language';
import { write } from '../world/life/acts';
import { letReply } from '../world/life/replies';
import { isBlocked, pictureUrl, portraitUrl } from '../world/members';
import type { Conversation, Member, Message, World } from '../world/world';

/**
 * Builds one inbox row from the messages this viewer still sees, so the preview, the unread count
 * and the superlike mark ignore deleted ones.
 */
function rowOf(world: World, viewer: Member, talk: Conversation): ConversationRow | undefined {
  const other = world.members.get(talk.members.find((id) => id !== viewer.id) ?? 0);
  const messages = messagesFor(viewer, talk);
  const last = messages.at(-1);
  // There is no row when the other member is gone or the viewer has deleted everything. A deleted
  // talk therefore stays off the tabs until a new message arrives.
  if (!other || !last) return undefined;
  return {
    conversation_id: talk.id,
    receiver_user: {
      user_id: other.id,
      name: other.name,
      age: ageOf(other),
      profile_picture_url: portraitUrl(viewer, other, 140),
      profile_picture_url_retina: portraitUrl(viewer, other, 390),
      online_status: onlineStatusOf(other),
      is_muted: world.findLink('mute', viewer.id, other.id) !== undefined,
    },
    message_text_short: preview(viewer, last),
    unread_message_count: unreadFor(viewer, talk).length,
    is_superliked: messages.some(({ isSuperlike }) => isSuperlike),
    formatted_label_timestamp_for_desktop: shortDate(viewer, last.at),
    get_message_pointer: world.pointers.make('get_message', viewer.id, other.id),
    get_profile_pointer: world.pointers.make('get_profile', viewer.id, other.id),
  };
}

type Tab = (viewer: Member, talk: Conversation) => boolean;

const isArchived: Tab = ({ id }, { archivedBy }) => archivedBy.has(id);
/**
 * The keys are the paths that addMessages registers, so a new entry becomes a new call. A talk is
 * under sent only while its last message is the viewer's own; a reply takes it out again.
 */
const tabs: Record<string, Tab> = {
  'me/conversations': (viewer, talk) => !isArchived(viewer, talk),
  'me/conversations/new': (viewer, talk) =>
    !isArchived(viewer, talk) && unreadFor(viewer, talk).length > 0,
  'me/conversations/sent': (viewer, talk) =>
    !isArchived(viewer, talk) && talk.messages.at(-1)?.senderId === viewer.id,
  'me/conversations/archived': isArchived,
};

function listTab({ world, viewer, query }: Call, isShown: Tab): Answer {
  // The filter makes a new array, so the sort doesn't reorder the shared list of conversations.
  // Talks with the newest last message come first, and missing rows are dropped before paging so
  // that they take up no room on a page.
  const rows = world.conversations
    .filter((talk) => talk.members.includes(viewer.id) && isShown(viewer, talk))
    .sort((one, other) => (other.messages.at(-1)?.at ?? 0) - (one.messages.at(-1)?.at ?? 0))
    .map((talk) => rowOf(world, viewer, talk))
    .filter((row) => row !== undefined);
  const { items, pagination } = pageOf(world, viewer, rows, query);
  const data: PaginationAnswer = { pagination };
  return { data, items };
}

function messageRecord(
  world: World,
  viewer: Member,
  talk: Conversation,
  message: Message,
): ThreadMessage {
  // The sender may have left while the messages remain; name and portrait are then sent as empty
  // strings.
  const sender = world.members.get(message.senderId);
  const { picture } = message;
  // The time is kept in milliseconds and sent in whole seconds, rounded down: 5,999 becomes 5.
  // Picture details are present only on messages with a picture, and a deleted picture keeps its
  // details but loses its address.
  return {
    conversation_message_id: message.id,
    conversation_id: talk.id,
    user_id: message.receiverId,
    sender_info: {
      user_id: message.senderId,
      name: sender?.name ?? '',
      profile_picture_url_retina: sender ? portraitUrl(viewer, sender, 140) : '',
    },
    timestamp: { label_unix_timestamp: Math.floor(message.at / 1_000) },
    message_text: message.text,
    is_unread: !message.isRead,
    is_superlike: message.isSuperlike,
    type: message.type,
    quote: message.quote,
    ...(picture && {
      picture_details: {
        isactive: picture.isActive ? 1 : 0,
        picture_url: picture.isActive ? pictureUrl(viewer, picture.file, 780) : '',
        message_deleted_text: inLanguage(viewer.language, deletedPhotoText),
        pictures_in_message_id: picture.id,
      },
    }),
  };
}

/** The other member by their own id or by that of the conversation with them. */
function partnerOf({ world, viewer, params }: Call): Member {
  const id = Number(params.id);
  // Conversation ids are tried first, and only among the viewer's own talks, so the id of a talk
  // between two others finds nothing here.
  const talk = world.conversations.find(
    (candidate) => candidate.id === id && candidate.members.includes(viewer.id),
  );
  // If the viewer is 3 and the id names their talk with 40, this gives member 40. If it names no
  // talk of theirs, it is taken as a member id itself.
  const partner = world.members.get(talk?.members.find((member) => member !== viewer.id) ?? id);
  // The viewer's own id is refused as well, since nobody can have a thread with themselves.
  if (partner && partner !== viewer) return partner;
  throw new Refusal([
    'Bu üye Velvano’dan ayrıldı.',
    'This member has left Velvano.',
    'Dieses Mitglied hat Velvano verlassen.',
  ]);
}

function openThread(call: Call): Answer {
  const { world, viewer } = call;
  const partner = partnerOf(call);
  // Stays undefined for two members who haven't written yet. The thread still opens, with no items
  // but with the pointer needed for a first message.
  const talk = findTalk(world, viewer, partner);
  readMessages(world, viewer, partner);
  // These pointers are made for this viewer and this partner, and sendMessage and sendPhoto check
  // them against the partner of their own path. The 'chat_photo' one leaves as
  // `show_profile_auth_code` and comes back as `auth_code`.
  const pointer = (kind: 'send_message' | 'get_profile' | 'add_favorite' | 'chat_photo') =>
    world.pointers.make(kind, viewer.id, partner.id);
  const data: Thread = {
    header_name: partner.name,
    user_data: {
      age: ageOf(partner),
      profile_picture_url_retina: portraitUrl(viewer, partner, 390),
      is_online: onlineStatusOf(partner) === 'online',
      last_activity_datetime_text: lastActivityText(viewer, partner),
    },
    pointers: {
      send_message_pointer: pointer('send_message'),
      get_profile_pointer: pointer('get_profile'),
      add_favorite_pointer: pointer('add_favorite'),
    },
    is_blocked_by_user: isBlocked(world, viewer, partner),
    is_favorite: world.findLink('favorite', viewer.id, partner.id) !== undefined,
    is_muted: world.findLink('mute', viewer.id, partner.id) !== undefined,
    show_archive_button: !talk?.archivedBy.has(viewer.id),
    show_profile_auth_code: pointer('chat_photo'),
  };
  const items = talk
    ? messagesFor(viewer, talk).map((message) => messageRecord(world, viewer, talk, message))
    : [];
  return { data, items };
}

function deliver(world: World, sender: Member, receiver: Member, content: Partial<Message>) {
  // The receiver goes first here, as in the typing call, while openThread passes the viewer first.
  // Throwing before write means that a refused message leaves no trace in the talk.
  if (isBlocked(world, receiver, sender))
    throw new Refusal([
      'Bu üyeye mesaj gönderemezsin.',
      'You can’t write to this member.',
      'Sie können diesem Mitglied nicht schreiben.',
    ]);
  write(world, sender, receiver, content);
}

function sendMessage(call: Call): Answer {
  const { world, viewer, body } = call;
  const partner = partnerOf(call);
  // The pointer has to lead to the same member as the path; one made for somebody else is refused.
  if (world.pointers.read('send_message', viewer.id, body.send_message_pointer) !== partner.id)
    throw pointerRefusal();
  const text = String(body.message_text ?? '');
  const quote = String(body.quote ?? '');
  // A quote may go out without a text of its own. Trimming serves just this test, and the text is
  // stored as it was typed.
  if (!text.trim() && !quote)
    throw new Refusal([
      'Önce bir mesaj yaz.',
      'Please write a message first.',
      'Bitte schreiben Sie zuerst eine Nachricht.',
    ]);
  const isSuperlike = body.is_superlike === true;
  deliver(world, viewer, partner, { text, quote, isSuperlike, type: quote ? 'quote' : 'message' });
  // Comes after deliver, so a message that was refused sets off no reply.
  letReply(world, viewer, partner);
  return {};
}

function sendPhoto(call: Call): Answer {
  const { world, viewer, query, body, files } = call;
  const partner = partnerOf(call);
  // The code has to be right in both the query and the body; one of them isn't enough. The upload
  // is kept only once both have passed.
  for (const code of [query.auth_code, body.auth_code])
    if (world.pointers.read('chat_photo', viewer.id, code) !== partner.id) throw pointerRefusal();
  const file = keepUpload(world, files);
  deliver(world, viewer, partner, {
    type: 'photo',
    picture: { id: world.nextId(), file, isActive: true },
  });
  // Published after deliver, so a blocked sender causes no event for the partner.
  world.publish(partner, 'wsm_new_picture_in_message', { sender_user_id: viewer.id });
  return {};
}

function deletePhoto(call: Call): Answer {
  const { world, viewer, params } = call;
  const partner = partnerOf(call);
  // Only the sender can delete a photo: the partner's messages don't match here and end in the
  // same refusal as a message without a picture.
  const message = findTalk(world, viewer, partner)?.messages.find(
    ({ id, senderId }) => id === Number(params.messageId) && senderId === viewer.id,
  );
  if (!message?.picture) throw pointerRefusal();
  // The message stays in the thread. With the picture inactive, messageRecord sends an empty
  // address beside the text for deleted photos.
  message.picture.isActive = false;
  world.publish(partner, 'wsm_deleted_picture_in_message', { sender_user_id: viewer.id });
  return {};
}

export function addMessages(calls: Calls) {
  // The fixed tab paths are registered before the `:id` path, whose shape 'me/conversations/new'
  // also fits.
  for (const [path, isShown] of Object.entries(tabs))
    calls.get(path, (call) => listTab(call, isShown));
  calls.get('me/conversations/:id', openThread);
  calls.post('me/conversations/:id', sendMessage);
  calls.post('me/conversations/:id/photos', sendPhoto);
  calls.delete('me/conversations/:id/photos/:messageId', deletePhoto);

  calls.put('me/conversations/:id/is_typing', (call) => {
    const { world, viewer } = call;
    const partner = partnerOf(call);
    // Typing to a member who has blocked the viewer is dropped silently, whereas a message is
    // refused with a text.
    if (!isBlocked(world, partner, viewer))
      world.publish(partner, 'wsm_user_is_typing', {
        typing_user_id: viewer.id,
        sender_user_id: viewer.id,
      });
    return {};
  });

  calls.delete('me/conversations/:id', (call) => {
    const { world, viewer, query } = call;
    const talk = findTalk(world, viewer, partnerOf(call));
    if (!talk) return {};
    // Without the flag the talk just moves to the viewer's archive. With it, the id of the last
    // message is noted as deleted: if that is 57, the viewer sees messages from 58 on. Leaving the
    // archive at the same time lets a later message show up in the normal list.
    if (query.delete_from_archive === '1') {
      talk.deletedUpTo.set(viewer.id, talk.messages.at(-1)?.id ?? 0);
      talk.archivedBy.delete(viewer.id);
    } else talk.archivedBy.add(viewer.id);
    return {};
  });
  calls.put('me/conversations/restore/:id', (call) => {
    const { world, viewer } = call;
    // Does nothing when the two have no talk or it wasn't archived.
    findTalk(world, viewer, partnerOf(call))?.archivedBy.delete(viewer.id);
    return {};
  });

  calls.post('me/mutes', ({ world, viewer, body }) => {
    const other = world.members.get(Number(body.other_user_id));
    if (!other) throw pointerRefusal();
    world.link('mute', viewer.id, other.id);
    return {};
  });
  calls.delete('me/mutes/:id', ({ world, viewer, params }) => {
    // Unlike muting, this doesn't look the member up, so a mute can be lifted even after the other
    // has left.
    world.unlink('mute', viewer.id, Number(params.id));
    return {};
  });
}
