import { showAlert } from '@/platform/screen/dialogs';
import { Language } from './Language';

/** Asks for a yes before something that can't be taken back easily. */
export const showQuestion = (
  title: string,
  message: string,
  onYes: () => void,
  onNo?: () => void,
): void =>
  showAlert({
    title,
    message,
    buttons: [
      { text: Language('acc_quit'), style: 'cancel', onPress: onNo },
      { text: Language('my_profile_dialog_button_2'), onPress: onYes },
    ],
  });
