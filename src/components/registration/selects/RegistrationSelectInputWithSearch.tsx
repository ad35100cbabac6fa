import { ShowGlobalModalSelectWithSearch } from '@/components/user-interface/selects/ShowGlobalModalSelectWithSearch';
import { SelectField, type SelectFieldProps } from './SelectField';

/** A field that opens a list with a search. */
export const RegistrationSelectInputWithSearch = (props: SelectFieldProps) => (
  <SelectField {...props} open={ShowGlobalModalSelectWithSearch} />
);
