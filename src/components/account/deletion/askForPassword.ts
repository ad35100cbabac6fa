import { ShowGlobalModalTextPrompt } from '@/components/user-interface/modals/ShowGlobalModalTextPrompt';
import { Language } from '@/localization/Language';

const shortestPassword = 3;

/** The member's password, by which they confirm the deletion; nothing when they think better of it. */
export const askForPassword = () =>
  new Promise<string | undefined>((resolve) =>
    ShowGlobalModalTextPrompt(
      true,
      Language('account_delete_password_prompt_title'),
      Language('account_delete_password_prompt_description'),
      Language('account_delete_password_prompt_placeholder'),
      '',
      resolve,
      () => resolve(undefined),
      Language('account_delete_password_prompt_button'),
      shortestPassword,
    ),
  );
