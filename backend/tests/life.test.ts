/*
 * Runs the world directly, without a server, to show that made-up members reply, like back and
 * stay active while a signed-up member does nothing unprompted. Both get the same message, like
 * and chances to react, and then their traces are compared.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findTalk } from '../world/conversations';
import { like, write } from '../world/life/acts';
import { passTime } from '../world/life/evening';
import { letLikeBack, letReply } from '../world/life/replies';
import { newMember } from '../world/members';
import { createWorld } from '../world/seed';
import { stillness } from '../world/world';

test('made-up members act by themselves, those who have signed up never', () => {
  const due: (() => void)[] = [];
  const world = createWorld({
    ...stillness,
    // Delayed acts are collected instead of timed, so the test decides when they happen.
    later: (_seconds, happen) => void due.push(happen),
    isHere: ({ id }) => id === 1001,
  });
  const elif = world.members.get(1001);
  const mehmet = world.members.get(1002);
  assert.ok(elif && mehmet);
  const { pictures, answers } = mehmet;
  const signedUp = newMember(world, world.nextMemberId());
  // Pictures and answers are Mehmet's own, so a lack of either can't explain why this member stays
  // silent. The zero in lastActiveAt is checked again at the end.
  Object.assign(signedUp, { pictures, answers, gender: 0, registration: 'done', lastActiveAt: 0 });

  for (const other of [signedUp, mehmet]) {
    write(world, elif, other, { text: 'Merhaba!' });
    letReply(world, elif, other);
    like(world, elif, other);
    // It is one in four who likes back.
    for (let time = 0; time < 50; time += 1) letLikeBack(world, elif, other);
  }
  for (let minute = 0; minute < 1_000; minute += 1) passTime(world);
  // The loop also reaches acts that are added to the list while it runs.
  for (const happen of due) happen();
  const lastWriter = (other: typeof elif) =>
    findTalk(world, elif, other)?.messages.at(-1)?.senderId;
  // Elif wrote first to both, so her id as the last writer means that no reply came.
  assert.deepEqual([lastWriter(signedUp), lastWriter(mehmet)], [elif.id, mehmet.id]);
  assert.ok(!world.findLink('like', signedUp.id, elif.id));
  assert.ok(world.findLink('like', mehmet.id, elif.id));
  assert.equal(signedUp.lastActiveAt, 0);
});
