/*
 * Draws one radio row for each entry of `searchOrders`, in the order of that table, and marks the
 * one equal to `searchOrder`. A tap hands the order to the caller, which sorts and closes.
 */
import { StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { ChoiceRow } from './ChoiceRow';
import { type SearchOrder, searchOrders } from './searchOrders';

/**
 * `onChoose` is also called for a tap on the order already chosen.
 */
type Props = { searchOrder: SearchOrder; onChoose: (order: SearchOrder) => void };

/** The orders in which found members can stand. */
export const SortOrders = ({ searchOrder, onChoose }: Props) => (
  <View role="radiogroup" style={styles.rows}>
    {searchOrders.map(({ order, label, testID }) => (
      <ChoiceRow
        key={order}
        text={Language(label)}
        isChosen={order === searchOrder}
        testID={testID}
        onPress={() => onChoose(order)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: {
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingBottom: VVStyle.responsiveSize(20),
  },
});
