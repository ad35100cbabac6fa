import { Language } from '@/localization/Language';
import { InformationBox } from '../page/InformationBox';

/** Who helps where the page can't: without an old address or number there is no new one to send. */
export const SupportContact = () => (
  <InformationBox texts={[Language('account_delete_intro_text_2')]} />
);
