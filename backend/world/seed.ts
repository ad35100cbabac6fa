/*
 * Builds a filled world from nothing. Members come first since all else refers to them, and
 * notices come after talks and links because they are derived from both.
 */
import { minute } from './facts/times';
import { writeWelcome } from './life/welcome';
import { finishedMembers } from './members';
import { seedLaterLinks, seedLinks } from './seeding/seedLinks';
import { seedMembers } from './seeding/seedMembers';
import { seedNotices } from './seeding/seedNotices';
import { seedPosts } from './seeding/seedPosts';
import { seedConversations, seedLongTalk } from './seeding/seedTalks';
import { now, type Surroundings, World } from './world';

/** Every seeded member logs in with it. */
export const seedPassword = 'velvano123';

export function createWorld(surroundings: Surroundings): World {
  const world = new World(surroundings);
  seedMembers(world, seedPassword);
  seedConversations(world);
  seedLongTalk(world);
  // Spreads the welcomes over nine hours, twelve days back: id 1001 leaves 2, so 290 hours ago.
  for (const member of finishedMembers(world))
    writeWelcome(world, member, now() - (12 * 24 + (member.id % 9)) * 60 * minute);
  seedLinks(world);
  seedLaterLinks(world);
  seedNotices(world);
  seedPosts(world);
  return world;
}
