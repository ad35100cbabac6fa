import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { QuoteDisc } from '../QuoteDisc';

type Props = {
  colors: readonly string[];
  /** 4 units unless told otherwise. */
  ring?: number;
  icon: ReactElement | null;
  iconSize: number;
  title: string;
  text: string;
};

/** An item of a profile that is about to be quoted: its mark, what it is, and all that it says. */
export function ItemPreview({ colors, ring = 4, icon, iconSize, title, text }: Props) {
  return (
    <View style={styles.column}>
      <QuoteDisc size={70} ring={ring} colors={colors} icon={icon} iconSize={iconSize} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    marginHorizontal: VVStyle.responsiveSize(10),
  },
  title: { ...textStyles.body, textAlign: 'center', color: Colors.VVText2 },
  text: { ...textStyles.heading, textAlign: 'center' },
});
