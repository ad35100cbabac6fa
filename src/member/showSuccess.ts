import { Language, type TextKey } from '@/localization/Language';
import { showAlert } from '@/platform/screen/dialogs';

/** Tells the member that what they asked for is done. */
export function showSuccess(text: TextKey): void {
  showAlert({
    title: Language('ui_success'),
    message: Language(text),
    buttons: [{ text: Language('ui_ok'), style: 'cancel' }],
  });
}
