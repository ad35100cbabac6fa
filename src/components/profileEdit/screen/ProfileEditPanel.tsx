import { useEffect, useEffectEvent } from 'react';
import { ShowGlobalModalProfileEditQuestions } from '@/components/questions/ShowGlobalModalProfileEditQuestions';

type Props = {
  fieldName?: string;
  isVisible?: boolean;
  setIsVisible?: (isVisible: boolean) => void;
  /** Follows a saved answer. */
  refreshProfileEdit?: () => void;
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
    return ShowGlobalModalProfileEditQuestions(
      fieldName,
      () => refresh(),
      () => hide(),
    );
  }, [isVisible, fieldName]);
  return null;
}
