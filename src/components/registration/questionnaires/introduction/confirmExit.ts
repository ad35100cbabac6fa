import { Language } from '@/localization/Language';
import { NavigateToHome } from '@/navigation/NavigationFunctions';
import { showActionSheet } from '@/platform/screen/dialogs';

/** Asks before the questions are left, and says where they wait. */
export const confirmExit = () =>
  showActionSheet({
    title: `${Language('introduce_yourself_exit')}\n${Language('introduce_yourself_exit_text')}`,
    options: [Language('introduce_yourself_exit_button')],
    destructiveIndex: 0,
    cancelText: Language('acc_quit'),
    onSelect: (index) => {
      if (index === 0) NavigateToHome();
    },
  });
