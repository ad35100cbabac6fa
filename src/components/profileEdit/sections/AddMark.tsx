/*
 * Draws a placeholder text followed by a plus sign. It takes no props and handles no press, so
 * whatever contains it has to react to the touch.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { RingedPlus } from './RingedPlus';

/** Asks for an answer that isn't there yet. */
export const AddMark = () => (
  <View style={styles.mark}>
    <Text style={styles.text}>{Language('edit_placeholder_generic')}</Text>
    <RingedPlus />
  </View>
);

/**
 * The row centres both parts on one line, whatever their heights.
 */
const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: VVStyle.responsiveSize(6) },
  text: { ...textStyles.small, color: Colors.VVText3 },
});
