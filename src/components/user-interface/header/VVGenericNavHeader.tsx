import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Language } from '@/localization/Language';
import { useSafeArea } from '@/store/useSafeArea';
import { Colors } from '../Colors';
import { IconButton, iconButtonSize } from '../IconButton';
import { textStyles } from '../textStyles';
import { VVStyle } from '../VVStyle';

type Props = {
  title?: string;
  leftButton?: ReactElement;
  rightButton?: ReactElement;
  leftButtonPress?: () => void;
  rightButtonPress?: () => void;
  /** What a screen reader calls the right button; the left one leads back. */
  rightButtonLabel?: string;
  /** The header reaches up to the window's edge, where nothing above it keeps clear of the status bar. */
  isAtEdge?: boolean;
};

const nothing = () => {};

/** A long German word gets smaller on a small phone before it is cut. */
function fittingSize(title: string) {
  const letter = 0.62;
  const fitting = Math.floor((VVStyle.deviceWidth - 2 * iconButtonSize) / (title.length * letter));
  return VVStyle.responsiveSize(Math.min(20, Math.max(15, fitting)));
}

type SlotProps = { testID: string; label: string; icon?: ReactElement; onPress?: () => void };
const Slot = ({ testID, label, icon, onPress = nothing }: SlotProps) =>
  icon ? (
    <IconButton testID={testID} label={label} onPress={onPress}>
      {icon}
    </IconButton>
  ) : (
    <View style={styles.slot} />
  );

/** A title between two buttons that the screen chooses. */
export function VVGenericNavHeader({
  title = '',
  leftButton,
  rightButton,
  leftButtonPress,
  rightButtonPress,
  rightButtonLabel = '',
  isAtEdge = true,
}: Props) {
  const { top } = useSafeArea();
  return (
    <View style={[styles.header, isAtEdge && { paddingTop: top }]}>
      <View style={styles.row}>
        <Slot
          testID="nav_header_left_button"
          label={Language('profile_return')}
          icon={leftButton}
          onPress={leftButtonPress}
        />
        <Text
          role="heading"
          numberOfLines={1}
          style={[styles.title, { fontSize: fittingSize(title) }]}
        >
          {title}
        </Text>
        <Slot
          testID="nav_header_right_button"
          label={rightButtonLabel}
          icon={rightButton}
          onPress={rightButtonPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    borderBottomWidth: 1,
    borderBottomColor: Colors.FeedBottomBorder,
    backgroundColor: Colors.White,
  },
  row: {
    height: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
  },
  slot: { width: iconButtonSize },
  title: { ...textStyles.title, flex: 1, textAlign: 'center' },
});
