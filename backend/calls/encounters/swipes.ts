/*
 * Answers the swiping calls and spends the viewer's boosts and super likes. Candidates come from
 * the viewer's deck; a swipe names its member by a pointer, which target reads back, and its
 * outcome is kept as like, pass and match links in the world. The swipe filter is merely stored
 * and returned here as text.
 */
import type {
  DeckCandidate,
  SwipeFilterAnswer,
  SwipeRightAnswer,
  UseSuperlikeAnswer,
} from '../../../src/api/records';
import { type Calls, pointerRefusal, Refusal } from '../../callTable';
import { deckOf, othersFor } from '../../world/deck';
import { like } from '../../world/life/acts';
import { letLikeBack } from '../../world/life/replies';
import { now } from '../../world/world';
import { superlikeNotes } from '../../world/writings/notes';
import { profileOf } from '../profile/profiles';
import { target } from './target';

export function addSwipes(calls: Calls) {
  calls.post('swipe/candidates', ({ world, viewer }) => {
    const items: DeckCandidate[] = deckOf(world, viewer)
      .slice(0, world.settings.deckSize)
      .map((member) => {
        // The link runs from the member to the viewer, so this is a super like that the viewer
        // received. The note is picked by the member's id and thus stays the same at each call:
        // with 5 notes, id 12 shows the one at index 2.
        const isSuper = world.findLink('like', member.id, viewer.id)?.isSuper;
        return {
          ...profileOf(world, viewer, member),
          superlike_message: isSuper
            ? (superlikeNotes[member.id % superlikeNotes.length] ?? '')
            : '',
        };
      });
    return { items };
  });
  calls.post('swipe/right', (call) => {
    const member = target(call, 'swipe', 'swipe_pointer');
    // The match is settled by this like alone. Whatever letLikeBack brings about afterwards is not
    // part of the answer.
    const data: SwipeRightAnswer = { is_match: like(call.world, call.viewer, member, false) };
    letLikeBack(call.world, call.viewer, member);
    return { data };
  });
  calls.post('swipe/left', (call) => {
    const { world, viewer } = call;
    const member = target(call, 'swipe', 'swipe_pointer');
    // A pass replaces the viewer's earlier like, so that the two don't stand side by side.
    world.unlink('like', viewer.id, member.id);
    world.link('pass', viewer.id, member.id);
    return {};
  });
  calls.post('swipe/undo', (call) => {
    const { world, viewer } = call;
    const { id } = target(call, 'swipe', 'swipe_pointer');
    // The call doesn't say which way the swipe went, so pass and like are both taken back. A match
    // is removed in both directions, while the other member's own like remains.
    world.unlink('pass', viewer.id, id);
    world.unlink('like', viewer.id, id);
    world.unlink('match', viewer.id, id);
    world.unlink('match', id, viewer.id);
    viewer.undoneId = id;
    return {};
  });

  calls.get('swipe/filter_temp', ({ viewer }) => {
    const data: SwipeFilterAnswer = { swipe_filter_json: viewer.swipeFilter };
    return { data };
  });
  calls.put('swipe/filter_temp', ({ viewer, body }) => {
    viewer.swipeFilter = String(body.swipe_filter_json ?? '');
    const data: SwipeFilterAnswer = { swipe_filter_json: viewer.swipeFilter };
    return { data };
  });

  calls.post('use/boost', ({ viewer }) => {
    if (viewer.boosts < 1)
      throw new Refusal([
        'Öne Çık hakkın kalmadı.',
        'You have no boosts left.',
        'Sie haben keine Boosts mehr.',
      ]);
    viewer.boosts -= 1;
    // A running boost is extended rather than replaced: with 10 minutes left the new end is 40
    // minutes away. If the last one has run out, the 30 minutes count from now.
    viewer.boostEndsAt = Math.max(viewer.boostEndsAt, now()) + 30 * 60_000;
    return {};
  });
  calls.post('use/superlike', ({ world, viewer, body }) => {
    // Here the body holds a plain id instead of a pointer, so it must belong to somebody in
    // othersFor.
    const member = othersFor(world, viewer).find(({ id }) => id === Number(body.other_user_id));
    if (!member) throw pointerRefusal();
    if (viewer.superlikes < 1)
      throw new Refusal([
        'Süper beğeni hakkın kalmadı.',
        'You have no super likes left.',
        'Sie haben keine Super Likes mehr.',
      ]);
    // Both refusals come earlier, so a call that is turned down costs no super like.
    viewer.superlikes -= 1;
    like(world, viewer, member, true);
    const data: UseSuperlikeAnswer = {
      send_message_pointer: world.pointers.make('send_message', viewer.id, member.id),
    };
    return { data };
  });
}
