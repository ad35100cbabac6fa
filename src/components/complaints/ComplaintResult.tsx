/*
 * Fills the page with the outcome of a complaint: a picture, a heading and an optional text above
 * an OK button. isDone picks the picture, heading and button style together, while onOk comes from
 * the form and decides where the button leads.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LoadFailedPicture } from '@/components/lists/LoadFailedPicture';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { SentPicture } from './SentPicture';

/**
 * An empty text is allowed and draws no Text at all; an empty one would still take up a gap of 12
 * between the items.
 */
type Props = { isDone: boolean; text: string; onOk: () => void };

/** What became of a complaint. */
export const ComplaintResult = ({ isDone, text, onOk }: Props) => (
  <View style={styles.page}>
    <View role="alert" style={styles.result}>
      {isDone ? <SentPicture /> : <LoadFailedPicture />}
      <Text style={styles.title}>{Language(isDone ? 'ui_success' : 'fav_error_text')}</Text>
      {text !== '' && <Text style={styles.text}>{text}</Text>}
    </View>
    <VVGenericButton
      title={Language('ui_ok')}
      style={isDone ? EVVGenericButtonStyle.primary : EVVGenericButtonStyle.default}
      onPress={onOk}
    />
  </View>
);

/**
 * The result's flex takes the height left over, which pushes the button to the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: VVStyle.responsiveSize(16), backgroundColor: Colors.White },
  result: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(12),
  },
  title: { ...textStyles.title, textAlign: 'center' },
  text: { ...textStyles.body, textAlign: 'center', color: Colors.VVText2 },
});
