import { Language, type TextKey } from '@/localization/Language';
import { showNotice } from '@/localization/showNotice';

/** Tells the member that what they asked for is done. */
export function showSuccess(text: TextKey): void {
  showNotice(Language('ui_success'), Language(text));
}
