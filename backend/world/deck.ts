import { ageOf } from './facts/answers';
import { kilometresBetween } from './facts/places';
import { finishedMembers, isShown } from './members';
import { type Link, type Member, readList, type World } from './world';

/** Whom the viewer may meet: finished members of the other gender whom they don't block. */
export function othersFor(world: World, viewer: Member): Member[] {
  return finishedMembers(world).filter(
    (other) => other.gender !== viewer.gender && isShown(world, viewer, other.id),
  );
}

const isUndecided = (world: World, viewer: Member, id: number) =>
  (['like', 'pass', 'notInterested'] as const).every(
    (kind) => !world.findLink(kind, viewer.id, id),
  );

type FilterEntry = {
  field_name?: string;
  min_value?: number;
  max_value?: number;
  /** Kilometres; -1 = any distance. */
  value?: number;
};

/**
 * The cards still to come: whom the filter lets through and the viewer hasn't decided about. An undone card
 * comes first, then who super-liked the viewer.
 */
export function deckOf(world: World, viewer: Member): Member[] {
  const entries = readList(viewer.swipeFilter) as FilterEntry[];
  const age = entries.findLast(({ field_name }) => field_name === 'age');
  const distance = entries.findLast(({ field_name }) => field_name === 'distance')?.value ?? -1;
  const cityOf = ({ answers }: Member) => Number(answers.city_id);
  const rank = ({ id }: Member) => {
    if (id === viewer.undoneId) return 0;
    return world.findLink('like', id, viewer.id)?.isSuper ? 1 : 2;
  };
  return othersFor(world, viewer)
    .filter((member) => {
      const years = ageOf(member);
      const isOfAge = years >= (age?.min_value ?? 0) && years <= (age?.max_value ?? 200);
      const isNear =
        distance === -1 || kilometresBetween(cityOf(viewer), cityOf(member)) <= distance;
      return isOfAge && isNear && isUndecided(world, viewer, member.id);
    })
    .sort((one, other) => rank(one) - rank(other));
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
