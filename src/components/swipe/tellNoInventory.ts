import { GenerateQuillhavenErrorFromClientFunctions } from '@/api/QuillhavenAPISetup';
import { Language } from '@/localization/Language';

/** Says why a boost or super like can't be used now: nobody knows how many are left. */
export const tellNoInventory = (): void =>
  GenerateQuillhavenErrorFromClientFunctions(Language('generic_error_no_connection'));
