import { isBlocked, serviceAccountId } from './members';
import type { Link, Member, World } from './world';

/** Whom the viewer may meet: finished members of the other gender whom they don't block. */
export function othersFor(world: World, viewer: Member): Member[] {
  return [...world.members.values()].filter(
    (other) =>
      other.id !== viewer.id &&
      other.id !== serviceAccountId &&
      other.registration === 'done' &&
      other.gender !== viewer.gender &&
      !isBlocked(world, viewer, other),
  );
}

const isUndecided = (world: World, viewer: Member, id: number) =>
  !world.findLink('like', viewer.id, id) && !world.findLink('pass', viewer.id, id);

/** The cards still to come: nobody whom the viewer has decided about. */
export function deckOf(world: World, viewer: Member): Member[] {
  return othersFor(world, viewer).filter(({ id }) => isUndecided(world, viewer, id));
}

/** The likes that the viewer has not answered yet. */
export function waitingLikes(world: World, viewer: Member): Link[] {
  return world.linksTo('like', viewer.id).filter(({ from }) => {
    const member = world.members.get(from);
    return member && !isBlocked(world, viewer, member) && isUndecided(world, viewer, from);
  });
}
