/*
 * Draws a circle filled with a gradient between two colours and centres an icon in it, if there is
 * one. It keeps no state and takes both from its caller.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = { icon?: ReactElement; colors: readonly [string, string] };

/** The round mark of a question, in the question's own colours. */
export function QuestionBadge({ icon, colors }: Props) {
  return (
    <LinearGradient colors={colors} style={styles.badge}>
      {icon}
    </LinearGradient>
  );
}

/**
 * The radius of 26 is half the side of 52, which makes the square a circle.
 */
const styles = StyleSheet.create({
  badge: {
    width: VVStyle.responsiveSize(52),
    height: VVStyle.responsiveSize(52),
    borderRadius: VVStyle.responsiveSize(26),
    borderWidth: VVStyle.responsiveSize(2),
    borderColor: Colors.White,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
