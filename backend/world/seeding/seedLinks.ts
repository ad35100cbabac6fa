/*
 * Fills the world with links between members, in two rounds. The first gives the first members
 * visits, winks, favorites, likes and suggestions, and then derives matches from mutual likes. The
 * second ties them to the later members and must follow, since its older dates are meant to stand
 * behind the first round.
 */
import { minute } from '../facts/times';
import { type LinkKind, type Member, now, type World } from '../world';
import { dice } from './dice';
import { firstMembers, laterMembers } from './seedMembers';

const hour = 60 * minute;

export function seedLinks(world: World) {
  const members = firstMembers(world);
  const roll = dice(11);
  const shares: [kind: LinkKind, share: number][] = [
    ['visit', 9],
    ['wink', 4],
    ['favorite', 4],
    ['like', 6],
  ];
  for (const to of members) {
    const others = members.filter(({ gender }) => gender !== to.gender);
    for (const [kind, share] of shares) {
      const start = roll(others.length);
      for (let index = 0; index < share; index += 1) {
        // Steps of 5 spread the picks over the list: with 12 others and start 3 they are 3, 8, 1,
        // 6. Should a pick come up twice, link replaces the earlier entry.
        const from = others[(start + index * 5) % others.length];
        if (!from) continue;
        // Index 0 makes the first product zero, so the first link is always less than an hour old.
        const age = index * (2 + roll(10)) * hour + roll(55) * minute;
        world.link(kind, from.id, to.id, {
          at: now() - age,
          isSeen: index > 1,
          count: 1 + roll(3),
          isSuper: kind === 'like' && index === 1,
        });
      }
    }
    const year = Number(to.answers.birthday_year);
    others
      .filter(({ answers }) => Math.abs(Number(answers.birthday_year) - year) < 9)
      .slice(0, 14)
      .forEach((other, index) => {
        const at = now() - (index + 1) * 5 * hour;
        world.link('suggestion', to.id, other.id, { at, isSeen: index > 2 });
      });
  }
  // Who liked each other is a match.
  for (const one of members)
    for (const { from } of world.linksTo('like', one.id))
      if (one.id < from && world.findLink('like', one.id, from)) {
        // The id comparison lets each pair through once; both directions then share one time but
        // are seen separately.
        const at = now() - roll(90) * hour;
        world.link('match', one.id, from, { at, isSeen: roll(2) === 0 });
        world.link('match', from, one.id, { at, isSeen: roll(2) === 0 });
      }
}

/**
 * What lies between the first members and the later ones: some are blocked or not of interest, and the rest have
 * shown theirs long enough ago to stand behind everybody else.
 */
export function seedLaterLinks(world: World) {
  const later = laterMembers(world);
  for (const member of firstMembers(world)) {
    const [visitor = 0, admirer = 0, ...rest] = later
      .filter(({ gender }) => gender !== member.gender)
      .map(({ id }) => id);
    const turn = member.id % rest.length;
    // The list is appended again so that the four picks can wrap around: with 7 people and turn 5
    // they are 5, 6, 0 and 1.
    const [blocked = 0, dull = 0, duller = 0, dear = 0] = [...rest.slice(turn), ...rest];
    // The first round reaches back less than four days, so 9 days and more sort behind it.
    const since = (days: number) => ({ at: now() - days * 24 * hour, isSeen: true });
    world.link('block', member.id, blocked, since(20));
    world.link('notInterested', member.id, dull, since(16));
    world.link('notInterested', member.id, duller, since(18));
    world.link('visit', visitor, member.id, since(9));
    world.link('wink', visitor, member.id, since(9));
    world.link('like', admirer, member.id, since(10));
    world.link('visit', member.id, dear, since(11));
    world.link('favorite', member.id, dear, since(11));
  }
  for (const member of later) {
    const year = Number(member.answers.birthday_year);
    firstMembers(world)
      .filter(({ gender }) => gender !== member.gender)
      .sort((one, other) => {
        const apart = ({ answers }: Member) => Math.abs(Number(answers.birthday_year) - year);
        return apart(one) - apart(other);
      })
      .slice(0, 12)
      .forEach(({ id }, index) => {
        const at = now() - (index + 2) * 7 * hour;
        world.link('suggestion', member.id, id, { at, isSeen: index > 2 });
        // May replace the 11-day-old visit to the same member from above; link then counts it as
        // the second.
        if (index % 3 === 0) world.link('visit', id, member.id, { at, isSeen: index > 0 });
        if (index % 5 === 0) world.link('like', id, member.id, { at, isSeen: index > 0 });
      });
  }
}
