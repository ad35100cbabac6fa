import { answerPlace } from '@/components/registration/questions/writtenAnswers';
import { openModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { dropDraft } from '@/member/drafts';
import { GlobalModalProfileEditQuestions } from './GlobalModalProfileEditQuestions';

/**
 * Lets the member answer one question of their profile; `refreshFunction` follows every attempt to save, and `onClosed`
 * every end but that by the function that it gives.
 */
export function ShowGlobalModalProfileEditQuestions(
  fieldName: string,
  refreshFunction?: (isSaved: boolean) => void,
  onClosed: () => void = () => {},
): () => void {
  let isOpen = true;
  /** Known once the question is there: until then a text that was kept goes on waiting. */
  let place = '';
  const end = (isByMember: boolean) => {
    // An answer may be saved after the sheet has gone, and another one stand in its place.
    if (!isOpen) return;
    isOpen = false;
    if (isByMember) dropDraft(place);
    onClosed();
  };
  const takeAway = openModal(
    Language('edit_profile'),
    () => (
      <GlobalModalProfileEditQuestions
        fieldName={fieldName}
        refreshFunction={refreshFunction}
        onAsked={(name) => {
          place = answerPlace(name);
        }}
        onClose={() => {
          end(true);
          takeAway();
        }}
      />
    ),
    true,
    end,
  );
  return () => {
    isOpen = false;
    takeAway();
  };
}
