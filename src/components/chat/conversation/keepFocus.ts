import type { ViewProps } from 'react-native';

/** For what is pressed while the member writes: on phones the keyboard stays open by itself. */
export const keepFocus: ViewProps = {};
