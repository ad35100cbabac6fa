/*
 * Decides which card the viewer sees above the feed, and notes which cards have been shown. The
 * list of reasons is walked in order, and the first one that is due and not yet logged wins; the
 * log call adds to the set that this choice reads.
 */
import type { PopupName, ShowPopupAnswer } from '../../../src/api/records';
import type { Calls } from '../../callTable';
import { aboutDetailQuestions } from '../../world/questions/aboutDetail';
import type { Member } from '../../world/world';
import { hasPersonalityReport } from '../profile/personality';

/** Why a card above the feed is due, the most pressing reason first. */
const reasons: [name: PopupName, isDue: (member: Member) => boolean][] = [
  ['profile_picture', ({ pictures }) => pictures.length === 0],
  [
    'introduce_yourself_questions',
    ({ answers }) => {
      const given = aboutDetailQuestions.filter(({ field }) => answers[field]);
      // Due below half: of 6 questions, 2 answers make it due and 3 do not.
      return given.length < aboutDetailQuestions.length / 2;
    },
  ],
  ['personality_questions', (member) => !hasPersonalityReport(member)],
  ['phone_confirmation', ({ phone }) => phone === ''],
];

export function addPopups(calls: Calls) {
  calls.get('me/show_popup', ({ viewer }) => {
    const due = reasons.find(([name, isDue]) => !viewer.shownPopups.has(name) && isDue(viewer));
    // One that the tests ask for goes first.
    const data: ShowPopupAnswer = { popup_name: viewer.popupName || (due?.[0] ?? '') };
    return { data };
  });
  calls.post('logs/popups', ({ viewer, body }) => {
    const name = body.popup_name as PopupName;
    viewer.shownPopups.add(name);
    // Without this, a card that was asked for would come back on every call, as it goes before the
    // set of shown ones.
    if (viewer.popupName === name) viewer.popupName = '';
    return {};
  });
}
