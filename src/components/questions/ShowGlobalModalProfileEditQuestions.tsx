import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { GlobalModalProfileEditQuestions } from './GlobalModalProfileEditQuestions';

/** Lets the member answer one question of their profile; `refreshFunction` follows every attempt to save. */
export const ShowGlobalModalProfileEditQuestions = (
  fieldName: string,
  refreshFunction?: (isSaved: boolean) => void,
): void =>
  showModal(Language('edit_profile'), (close) => (
    <GlobalModalProfileEditQuestions
      fieldName={fieldName}
      refreshFunction={refreshFunction}
      onClose={close}
    />
  ));
