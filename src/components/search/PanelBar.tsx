/*
 * Lays out a row with the back button and, when the caller gives an action, a second button beside
 * it. It keeps no state; both presses go straight to the caller's functions.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

/**
 * Both test identifiers grow from `testID`: `x` gives `x_back` and `x_action`.
 */
type Props = {
  testID: string;
  onBack: () => void;
  /**
   * Without an action the back button fills the row by itself. `isRunning` changes the style to
   * loading, while `onPress` is still handed to the button.
   */
  action?: { title: string; isRunning?: boolean; onPress: () => void };
};

/** The buttons at the foot of a panel: the way back, and what the panel is for. */
export const PanelBar = ({ testID, onBack, action }: Props) => (
  <View style={styles.bar}>
    <View style={styles.button}>
      <VVGenericButton
        title={Language('profile_return')}
        onPress={onBack}
        testID={`${testID}_back`}
      />
    </View>
    {action && (
      <View style={styles.button}>
        <VVGenericButton
          title={action.title}
          style={action.isRunning ? EVVGenericButtonStyle.loading : EVVGenericButtonStyle.primary}
          onPress={action.onPress}
          testID={`${testID}_action`}
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingVertical: VVStyle.responsiveSize(12),
    borderTopWidth: 1,
    borderTopColor: Colors.VVStroke1,
  },
  button: { flex: 1 },
});
