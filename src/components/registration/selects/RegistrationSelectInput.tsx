import { ShowGlobalModalSelect } from '@/components/user-interface/selects/ShowGlobalModalSelect';
import { SelectField, type SelectFieldProps } from './SelectField';

/** A field that opens a wheel. */
export const RegistrationSelectInput = (props: SelectFieldProps) => (
  <SelectField {...props} open={ShowGlobalModalSelect} />
);
