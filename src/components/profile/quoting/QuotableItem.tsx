import { type Insets, View, type ViewProps } from 'react-native';
import type { EQuotingSource } from '@/components/chat/QuoteObject';
import { VVButton } from '@/components/user-interface/VVButton';
import type { QuotedItem } from '../joints';
import type { UserObject } from '../record/UserModels';
import { canQuote, quoteItem } from './quoteItem';

type Props = Pick<ViewProps, 'testID' | 'style' | 'children'> & {
  user: UserObject;
  source: EQuotingSource;
  item: QuotedItem;
  /** How far beyond its edges it takes a press. */
  hitSlop?: Insets;
};

/** Something on a profile that a press quotes in a message to its member. */
export function QuotableItem({ user, source, item, ...rest }: Props) {
  if (!canQuote(user, source)) return <View {...rest} />;
  return <VVButton {...rest} onPress={() => quoteItem(user, source, item)} />;
}
