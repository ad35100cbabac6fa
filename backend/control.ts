import type { FastifyInstance } from 'fastify';
import { inventoryOf } from './calls/news/counts';
import type { Backend, GivenRule } from './callTable';
import type { PointerKind } from './pointers';
import type { SentBody } from './requestBody';
import { approve, bringAbout, isDeed } from './world/life/happenings';
import type { Member, Settings, World } from './world/world';

/** Where tests and demonstrations steer the backend from; the app never calls it. */
export function addControl(server: FastifyInstance, backend: Backend, newWorld: () => World) {
  const fieldsOf = (body: unknown) => (body as SentBody | undefined)?.fields ?? {};

  server.post('/__test/reset', () => {
    backend.world = newWorld();
    backend.outcomes.clear();
    backend.rules = [];
    backend.log = [];
    backend.lastLogNumber = 0;
    return {};
  });

  server.post('/__test/rules', ({ body }) => {
    backend.rules.push({ times: 1, delay_ms: 0, ...(fieldsOf(body) as GivenRule) });
    return {};
  });

  server.get<{ Querystring: { from?: string } }>('/__test/log', ({ query }) => {
    const from = Number(query.from ?? 0);
    return backend.log.filter(({ n }) => n >= from);
  });

  server.get<{ Params: { id: string } }>('/__test/members/:id', ({ params }, reply) => {
    const member = backend.world.members.get(Number(params.id));
    return member
      ? stateOf(backend.world, member)
      : reply.code(404).send({ error: 'No such member' });
  });

  server.patch<{ Params: { id: string } }>('/__test/members/:id', ({ params, body }, reply) => {
    const member = backend.world.members.get(Number(params.id));
    if (!member) return reply.code(404).send({ error: 'No such member' });
    change(member, fieldsOf(body));
    return stateOf(backend.world, member);
  });

  server.get<{ Params: { id: string; kind: PointerKind; other: string } }>(
    '/__test/members/:id/pointers/:kind/:other',
    ({ params: { id, kind, other } }) => ({
      pointer: backend.world.pointers.make(kind, Number(id), Number(other)),
    }),
  );

  server.patch('/__test/settings', ({ body }) => {
    const { settings } = backend.world;
    const given = fieldsOf(body);
    for (const [name, key] of settingNames)
      if (name in given) Object.assign(settings, { [key]: given[name] });
    return Object.fromEntries(settingNames.map(([name, key]) => [name, settings[key]]));
  });

  server.post('/__test/events', ({ body }, reply) => {
    const { user_id, event, data } = fieldsOf(body);
    const member = backend.world.members.get(Number(user_id));
    if (!member) return reply.code(404).send({ error: 'No such member' });
    backend.publish(member.channel, String(event), data);
    return {};
  });

  // What comes about by itself under `npm start`, at once.
  server.post('/__test/happenings', ({ body }, reply) => {
    const { world } = backend;
    const { user_id, what, from_user_id, text } = fieldsOf(body);
    const member = world.members.get(Number(user_id));
    if (!member) return reply.code(404).send({ error: 'No such member' });
    if (what === 'photos_approved') for (const picture of member.pictures) approve(picture);
    else if (what === 'address_verified') member.isEmailVerified = true;
    else if (isDeed(what))
      bringAbout(world, what, member, {
        from: world.members.get(Number(from_user_id)),
        ...(typeof text === 'string' && { text }),
      });
    else return reply.code(400).send({ error: 'No such happening' });
    return {};
  });
}

const settingNames: [name: string, key: keyof Settings][] = [
  ['is_update_needed', 'isUpdateNeeded'],
  ['is_there_an_update', 'isThereAnUpdate'],
  ['store_link_or_package_name', 'storeLinkOrPackageName'],
  ['deck_batch_size', 'deckSize'],
  ['page_size', 'pageSize'],
];

/** What a PATCH may set, under the names that the app's records use, and where it is kept. */
const memberNames: [name: string, key: keyof Member][] = [
  ['name', 'name'],
  ['language', 'language'],
  ['active_ab_test', 'abTest'],
  ['popup_name', 'popupName'],
  ['is_developer', 'isDeveloper'],
  ['registration', 'registration'],
];

function stateOf(world: World, member: Member) {
  return {
    user_id: member.id,
    email: member.email,
    phone_number: member.phone,
    reset_code: member.resetCode,
    gender: member.gender,
    pusher_channel: member.channel,
    /** Somebody listens to the live channel. */
    is_here: world.isHere(member),
    ...Object.fromEntries(memberNames.map(([name, key]) => [name, member[key]])),
    inventory: inventoryOf(member),
    answers: member.answers,
    pictures: member.pictures.map(({ id, approval }) => ({
      picture_id: id,
      approval_status_text: approval,
    })),
  };
}

function change(member: Member, given: Record<string, unknown>) {
  for (const [name, key] of memberNames)
    if (name in given) Object.assign(member, { [key]: given[name] });
  const inventory = (given.inventory ?? {}) as Record<string, unknown>;
  if ('remaining_superlikes' in inventory)
    member.superlikes = Number(inventory.remaining_superlikes);
  if ('remaining_boosts' in inventory) member.boosts = Number(inventory.remaining_boosts);
  if ('remaining_boost_seconds' in inventory)
    member.boostEndsAt = Date.now() + 1_000 * Number(inventory.remaining_boost_seconds);
  if ('is_extended_boost' in inventory)
    member.isExtendedBoost = inventory.is_extended_boost === true;
  if (given.answers) Object.assign(member.answers, given.answers);
  // One status for all pictures, or a list of those that change.
  if (typeof given.pictures === 'string')
    for (const picture of member.pictures) Object.assign(picture, { approval: given.pictures });
  if (Array.isArray(given.pictures))
    for (const { picture_id, approval_status_text } of given.pictures) {
      const picture = member.pictures.find(({ id }) => id === picture_id);
      if (picture) picture.approval = approval_status_text;
    }
}
