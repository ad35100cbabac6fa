import { useEffect } from 'react';
import { onSystemBack } from '@/platform/screen/systemBack';
import { router } from './router';
import type * as phone from './useSystemBack';

const isTextField = (element: Element | null) =>
  element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;

/** Goes back one screen; as on a phone, the first "back" out of a text field only leaves the field. */
function goBack(): boolean {
  const { activeElement } = document;
  if (isTextField(activeElement)) {
    (activeElement as HTMLElement).blur();
    return true;
  }
  if (!router.isReady() || !router.canGoBack()) return false;
  router.goBack();
  return true;
}

export const useSystemBack: typeof phone.useSystemBack = () =>
  useEffect(() => onSystemBack(goBack), []);
