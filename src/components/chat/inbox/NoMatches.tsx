/*
 * Draws one row with two texts and a boost button. Pressing the button calls ShowBoostModal in its
 * LOADING state and hands it a callback that navigates to the swipe page. PreviousMatchesComponent
 * renders this row when the list of matches is empty.
 */
import { StyleSheet, Text, View } from 'react-native';
import { EGlobalModalBoostStates, ShowBoostModal } from '@/components/swipe/ShowBoostModal';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToSwipe } from '@/navigation/NavigationFunctions';

/** Stands in the matches' place while there are none, and offers a boost. */
export function NoMatches() {
  // The notice takes all the width that the button leaves, so a long translation wraps inside its
  // own column instead of pushing the button off the row.
  return (
    <View style={styles.line}>
      <View style={styles.notice}>
        <Text testID="messages_match_area_empty_list_text_1" style={styles.noticeTitle}>
          {Language('swipe_messages_empty_list_text_1')}
        </Text>
        <Text testID="messages_match_area_empty_list_text_2" style={styles.noticeText}>
          {Language('swipe_messages_empty_list_text_2')}
        </Text>
      </View>
      <VVButton
        testID="messages_match_area_empty_list_swipe_button"
        onPress={() => ShowBoostModal(EGlobalModalBoostStates.LOADING, () => NavigateToSwipe())}
        style={styles.boost}
      >
        <Text style={styles.boostText}>{Language('payment_purchase_type_boost')}</Text>
      </VVButton>
    </View>
  );
}

/**
 * Has to stand above the styles, which read it as soon as the module loads. The component above
 * may use the styles already, because it reads them only when it renders.
 */
const padding = VVStyle.responsiveSize(16);

/**
 * The button's radius of 18 is half its height of 36, which gives it fully round ends; change the
 * two together.
 */
const styles = StyleSheet.create({
  line: {
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: padding,
  },
  notice: { flex: 1, paddingVertical: VVStyle.responsiveSize(8) },
  noticeTitle: textStyles.label,
  noticeText: { ...textStyles.note, color: Colors.VVText2 },
  boost: {
    height: VVStyle.responsiveSize(36),
    justifyContent: 'center',
    paddingHorizontal: padding,
    borderRadius: VVStyle.responsiveSize(18),
    backgroundColor: '#7A5AFF',
  },
  boostText: {
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.White,
    ...VVStyle.fontWeights.fontSemiBold,
  },
});
