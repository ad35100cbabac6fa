import { useEffect, useEffectEvent } from 'react';
import { GlobalModalProfileEditQuestions } from '@/components/questions/GlobalModalProfileEditQuestions';
import { openModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';

type Props = {
  fieldName?: string;
  isVisible?: boolean;
  setIsVisible?: (isVisible: boolean) => void;
  /** Follows every attempt to save an answer. */
  refreshProfileEdit?: (isSaved: boolean) => void;
};

const nothing = () => {};

/** The sheet that asks the question of a row. */
export function ProfileEditPanel({
  fieldName = '',
  isVisible = false,
  setIsVisible = nothing,
  refreshProfileEdit = nothing,
}: Props) {
  const hide = useEffectEvent(() => setIsVisible(false));
  const refresh = useEffectEvent(refreshProfileEdit);
  useEffect(() => {
    if (!isVisible) return;
    // A late answer to this question must not close the sheet of the next one.
    let isOpen = true;
    const close = () => {
      if (isOpen) hide();
    };
    const takeAway = openModal(
      Language('edit_profile'),
      () => (
        <GlobalModalProfileEditQuestions
          fieldName={fieldName}
          onClose={close}
          refreshFunction={(isSaved) => refresh(isSaved)}
        />
      ),
      true,
      close,
    );
    return () => {
      isOpen = false;
      takeAway();
    };
  }, [isVisible, fieldName]);
  return null;
}
