/*
 * Turns the props of a component into a global modal: it draws nothing itself, but opens the
 * questions when it becomes visible.
 */
import { useEffect, useEffectEvent } from 'react';
import { ShowGlobalModalProfileEditQuestions } from '@/components/questions/ShowGlobalModalProfileEditQuestions';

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
  // Effect events see the newest callbacks without being dependencies. Otherwise an inline
  // callback from the parent would run the effect again on each render.
  const hide = useEffectEvent(() => setIsVisible(false));
  const refresh = useEffectEvent(refreshProfileEdit);
  useEffect(() => {
    if (!isVisible) return;
    // What the call returns becomes the effect's cleanup, run when the field or visibility changes
    // or the panel unmounts.
    return ShowGlobalModalProfileEditQuestions(
      fieldName,
      (isSaved) => refresh(isSaved),
      () => hide(),
    );
  }, [isVisible, fieldName]);
  return null;
}
