/*
 * Draws one row with a wide label in the middle and arrow buttons on either side, or nothing when
 * pageControls returns undefined. pageControls picks the arrows and whether the label can be
 * pressed; targetPage turns the pressed kind into a page number, which goes to
 * HandleNavigationForPagination with the route and tab name. No state is held here: another page
 * shows once the caller passes another paginationObject.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { HandleNavigationForPagination } from '@/navigation/NavigationFunctions';
import { DefaultPaginationObject, type PaginationObject } from './PaginationObject';
import { pageArrows } from './pageArrows';
import { type PageKind, pageControls, targetPage } from './pageControls';

type Props = {
  paginationObject?: PaginationObject;
  /** The screen's route and the tab that it shows. */
  navigationInformation?: { routeName?: string; tabName?: string };
};

/**
 * 'first' has no text here, so arrow has to rule that kind out before it looks one up; its
 * accessibility label is the page number 1 instead.
 */
const arrowTexts = { previous: 'mobile_reg_previous', next: 'mobile_reg_next' } as const;

/** The pages of a list. A press opens the same screen and tab again, with another page. */
export function PaginationComp({
  paginationObject = DefaultPaginationObject,
  navigationInformation: { routeName = '', tabName = '' } = {},
}: Props) {
  const controls = pageControls(paginationObject);
  if (!controls) return null;

  // Arrows and label share this handler. Where targetPage finds no usable number, such as a
  // nextPage of 0, the press does nothing.
  const handleNavigation = (kind: PageKind) => {
    const page = targetPage(paginationObject, kind);
    if (page !== undefined) HandleNavigationForPagination(routeName, tabName, page);
  };
  // Passed straight to map below; the kind serves as key, since it occurs at most once on a side.
  const arrow = (kind: PageKind) => {
    const Arrow = pageArrows[kind];
    return (
      <VVButton
        key={kind}
        testID={`pagination_button_${kind}_page`}
        accessibilityLabel={kind === 'first' ? '1' : Language(arrowTexts[kind])}
        onPress={() => handleNavigation(kind)}
        style={[styles.box, styles.arrow]}
      >
        <Arrow size={VVStyle.responsiveSize(24)} />
      </VVButton>
    );
  };
  // On page 3 of 5 this gives two arrows before, one after and a plain text; on page 1 there are
  // no arrows and the whole label is the button for 'next'.
  const { before, after, label } = controls;
  const { buttonText } = paginationObject;
  return (
    <View style={styles.row}>
      {before.map(arrow)}
      {label ? (
        <VVButton
          testID={`pagination_button_${label}_page_with_text`}
          onPress={() => handleNavigation(label)}
          style={[styles.box, styles.label]}
        >
          <Text numberOfLines={2} style={[styles.text, styles.action]}>
            {buttonText}
          </Text>
        </VVButton>
      ) : (
        <View style={[styles.box, styles.label]}>
          <Text testID="pagination_current_page_text" numberOfLines={2} style={styles.text}>
            {buttonText}
          </Text>
        </View>
      )}
      {after.map(arrow)}
    </View>
  );
}

/**
 * Also the width of an arrow, which makes the arrows square.
 */
const boxHeight = VVStyle.responsiveSize(40);

/**
 * The label leaves 220 units free: three arrows of 40, three gaps of 10 and twice 16 of padding
 * take 182 of them.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: VVStyle.responsiveSize(60),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(10),
    paddingHorizontal: VVStyle.responsiveSize(16),
  },
  box: {
    height: boxHeight,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.VVStroke1,
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.White,
  },
  arrow: { width: boxHeight },
  label: {
    width: VVStyle.deviceWidth - VVStyle.responsiveSize(220),
    flexShrink: 1,
    paddingHorizontal: VVStyle.responsiveSize(8),
  },
  text: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(18),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  action: { color: Colors.BrandColor },
});
