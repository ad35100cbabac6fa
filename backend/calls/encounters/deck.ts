import { finishedMembers, isShown } from '../../world/members';
import type { Link, Member, World } from '../../world/world';

/** Whom the viewer may meet: finished members of the other gender whom they don't block. */
export function othersFor(world: World, viewer: Member): Member[] {
  return finishedMembers(world).filter(
    (other) => other.gender !== viewer.gender && isShown(world, viewer, other.id),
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
  return world
    .linksTo('like', viewer.id)
    .filter(({ from }) => isShown(world, viewer, from) && isUndecided(world, viewer, from));
}

/** Two who like each other are a match. */
export function matchIfMutual(world: World, one: number, other: number): boolean {
  const isMatch = Boolean(world.findLink('like', one, other) && world.findLink('like', other, one));
  if (isMatch && !world.findLink('match', one, other)) {
    world.link('match', one, other);
    world.link('match', other, one);
  }
  return isMatch;
}
