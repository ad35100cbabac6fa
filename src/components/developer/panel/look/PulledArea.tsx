/*
 * Puts a ScrollView under pull-to-refresh: the caller owns the spinner flag, and the remaining
 * props, children among them, go to the ScrollView as they are.
 */
import type { ReactNode } from 'react';
import { RefreshControl, ScrollView, type StyleProp, type ViewStyle } from 'react-native';

type Props = {
  isRefreshing: boolean;
  onRefresh: () => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Scrolls, and loads again when it is pulled down. */
export const PulledArea = ({ isRefreshing, onRefresh, ...rest }: Props) => (
  <ScrollView
    refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
    {...rest}
  />
);
