/*
 * Draws the bar under the tiles: a button back, the number of the current page and a button
 * onward. It holds no state; a press hands the neighbour's number to `turnTo`, and the parent
 * loads that page.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { PaginationObject } from '@/components/lists/pageControl/PaginationObject';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVGenericButton } from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';

type Props = { pages: PaginationObject; turnTo: (page: number) => void };

/** Which page of the tiles is shown, and the ways to its neighbours. */
export function LikesPageBar({ pages, turnTo }: Props) {
  // No bar at all unless the answer asks for one.
  if (!pages.showPagination) return null;
  // The pointer only tells whether there is a neighbour; the number is what gets passed on.
  // Without a pointer the button is missing but its slot remains.
  const slot = (pointer: string, title: TextKey, page: number) => (
    <View style={styles.slot}>
      {pointer !== '' && (
        <VVGenericButton testID={title} title={Language(title)} onPress={() => turnTo(page)} />
      )}
    </View>
  );
  return (
    <View testID="likes_page_bar" style={styles.bar}>
      {slot(pages.previousPagePointer, 'mobile_reg_previous', pages.previousPage)}
      <View style={styles.page}>
        <Text numberOfLines={1} style={styles.text}>
          {`${Language('ui_page')} ${pages.currentPage}`}
        </Text>
      </View>
      {slot(pages.nextPagePointer, 'mobile_reg_next', pages.nextPage)}
    </View>
  );
}

/**
 * Both slots grow equally, so the page number stays in the middle on the first and last page too.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingBottom: VVStyle.responsiveSize(16),
  },
  slot: { flex: 1 },
  page: {
    height: VVStyle.responsiveSize(44),
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.GreyFill,
  },
  text: textStyles.label,
});
