import { IconError } from '@/components/icons/Icons';
import { Language } from '@/localization/Language';
import { EVVGenericButtonStyle } from '../VVGenericButton';
import { ShowGlobalModalTextAndButtons } from './ShowGlobalModalTextAndButtons';

/** An error that the member only acknowledges; `after` runs however they do it. */
export function VVShowSimpleError(text: string, after: () => void = () => {}): void {
  const acknowledge = {
    text: Language('ui_ok'),
    style: EVVGenericButtonStyle.primary,
    onPress: after,
  };
  ShowGlobalModalTextAndButtons(text, [acknowledge], <IconError />, after);
}
