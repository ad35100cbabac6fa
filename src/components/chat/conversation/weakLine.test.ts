/*
 * Runs whole conversations against a pretend server behind a line that spoils many answers, and
 * checks that every text arrives once and in order. Requests go through the mocked network.send,
 * which delays each one and either passes it to serve or to one of the ways to spoil it. The map
 * of held messages is the server's truth, and the test compares it with what was written. Time is
 * faked, so nothing moves on unless pass is awaited.
 */
import { HttpError, type HttpRequest, type HttpResponse, network } from '@/api/httpClient';
import type { Thread } from '@/api/records';
import * as dialogs from '@/platform/screen/dialogs';
import { secureStorage } from '@/platform/storage/secureStorage';
import { createConversation } from './conversation';
import { changeDraft, draftTo, pendingTo } from './outgoing';
import { logIn, logOut, other, threadMessage } from './testMessages';

jest.spyOn(secureStorage, 'get').mockResolvedValue(null);
jest.spyOn(secureStorage, 'set').mockResolvedValue();
jest.spyOn(secureStorage, 'remove').mockResolvedValue();
jest.spyOn(dialogs, 'showAlert').mockImplementation();

const memberCount = 16;
const texts = [1, 2, 3, 4, 5].map((number) => `message ${number}`);
const spoiledShare = 0.3;

/** The same line for everybody who runs this. */
let seed = 7;
/**
 * The state stays from 1 to 2,147,483,646, so the result lies strictly between 0 and 1 and can
 * pick an index by rounding down. The first call gives 337,897 / 2,147,483,647, about 0.00016. The
 * sequence runs on through the cases, so a case run alone meets another line.
 */
function chance(): number {
  seed = (seed * 48_271) % 2_147_483_647;
  return seed / 2_147_483_647;
}
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const data: Partial<Thread> = {
  pointers: { send_message_pointer: 's', get_profile_pointer: 'p', add_favorite_pointer: 'f' },
  user_data: {
    age: 34,
    profile_picture_url_retina: '',
    is_online: false,
    last_activity_datetime_text: '',
  },
};

/** What the server holds, by the id of the request that brought it: copies of a request count once. */
let held = new Map<string, string>();
let sender = 0;
let lastSender = 2_000;
/**
 * A repeated request id overwrites its entry and keeps its first place in the map, so the ids
 * given to the items follow the order of first arrival. Calls other than those to a conversation
 * get an empty success.
 */
function serve({ method, url, headers, data: body }: HttpRequest): unknown {
  if (!/me\/conversations\/\d+(\?|$)/.test(url)) return { result_code: 1, data: {}, items: [] };
  if (method === 'POST') held.set(String(headers['x-uuid']), JSON.parse(String(body)).message_text);
  const sender_info = { user_id: sender, name: '', profile_picture_url_retina: '' };
  const items = [...held.values()].map((message_text, place) =>
    threadMessage(1 + place, { message_text, sender_info }),
  );
  return { result_code: 1, data, items: method === 'GET' ? items : [] };
}

/**
 * Only the first way keeps the message from the server. In the others it is held although the app
 * sees a failure, so sending it again under a new request id would show up as a duplicate.
 */
const spoil: Record<string, (request: HttpRequest) => Promise<unknown>> = {
  async 'lost on the way there'(request) {
    throw new HttpError('Network error', request);
  },
  async 'lost on the way back'(request) {
    serve(request);
    throw new HttpError('Network error', request);
  },
  async stalled(request) {
    serve(request);
    await wait(20_000);
    throw new HttpError('No answer in time', request);
  },
  garbled: async (request) => `#${JSON.stringify(serve(request)).slice(0, 40)}`,
};
const ways = Object.values(spoil);

let calls = { all: 0, spoiled: 0 };
jest.spyOn(network, 'send').mockImplementation(async (request) => {
  await wait(100 + 500 * chance());
  const isSpoiled = chance() < spoiledShare;
  calls = { all: calls.all + 1, spoiled: calls.spoiled + Number(isSpoiled) };
  const way = isSpoiled ? ways[Math.floor(chance() * ways.length)] : undefined;
  const answer = way ? await way(request) : serve(request);
  return { status: 200, data: answer, headers: {}, config: request } as HttpResponse;
});

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

/**
 * The load itself may be spoiled, so this asks again every half second until the thread is there.
 */
async function openChat() {
  const conversation = createConversation(other, 'm');
  conversation.open();
  const leave = conversation.focus();
  while (!conversation.getState().isLoaded) {
    if (conversation.getState().failed) void conversation.tryAgain();
    await pass(500);
  }
  const close = () => {
    leave();
    conversation.close();
  };
  return { ...conversation, close };
}

const isWaiting = () => pendingTo(other).some(({ isPending }) => isPending);

test.each([
  ['waits for each message', { isHasty: false, leaves: false }],
  ['writes on at once', { isHasty: true, leaves: false }],
  ['leaves the chat after each message', { isHasty: true, leaves: true }],
])(
  'on a line that spoils a third of all answers, who %s loses none, sends none twice and keeps their order',
  async (_, { isHasty, leaves }) => {
    jest.useFakeTimers();
    calls = { all: 0, spoiled: 0 };
    for (let member = 0; member < memberCount; member += 1) {
      // A delivery that outlives its case would hold up the same member's next one.
      lastSender += 1;
      sender = lastSender;
      held = new Map();
      logIn(sender);
      let chat = await openChat();
      /** What came back goes again, as a member would press. */
      const settle = async () => {
        // A message still under way may yet come back into the draft, so both have to be empty
        // before this ends.
        while (isWaiting() || draftTo(other) !== '') {
          if (draftTo(other) !== '') chat.sendTheMessageIWrote(draftTo(other));
          await pass(1_000);
        }
      };
      for (const text of texts) {
        // A message that came back is still in the draft, so the new text goes on the line below
        // it. "message 1" and "message 2" may thus arrive as one message, which is why the held
        // texts are split at line breaks before comparing.
        changeDraft(other, [draftTo(other), text].filter(Boolean).join('\n'));
        chat.sendTheMessageIWrote(draftTo(other));
        if (leaves) {
          chat.close();
          await pass(3_000 * chance());
          chat = await openChat();
        }
        if (isHasty) await pass(700);
        else await settle();
      }
      await settle();
      const arrived = [...held.values()].flatMap((text) => text.split('\n'));
      expect(arrived).toEqual(texts);
      chat.close();
      logOut();
    }
    // Without this the test could pass on a line that was hardly ever bad. The limit is a little
    // below the share of 0.3 to leave room for chance.
    expect(calls.spoiled / calls.all).toBeGreaterThan(0.25);
  },
);
