import { ScrollView } from 'react-native';
import type * as phone from './PulledArea';

/** Browsers know no pulling. */
export const PulledArea: typeof phone.PulledArea = ({ contentContainerStyle, children }) => (
  <ScrollView contentContainerStyle={contentContainerStyle}>{children}</ScrollView>
);
