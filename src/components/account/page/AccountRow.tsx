/*
 * Makes the whole line one button: an optional icon, a title that takes the free width, an
 * optional extra and an arrow. It holds no state; the caller decides what a press does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconRightArrow } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { accountRowStyles } from './accountRowStyles';

type Props = {
  testID: string;
  icon?: ReactNode;
  title: string;
  /** Stands between the title and the arrow. */
  extra?: ReactNode;
  arrowColor?: string;
  /** Drawn faintly; it acts all the same. */
  isFaint?: boolean;
  onPress: () => void;
};

/** A line across the page that leads somewhere. */
export function AccountRow({
  testID,
  icon,
  title,
  extra,
  arrowColor = Colors.FeedButtonText,
  isFaint = false,
  onPress,
}: Props) {
  // Without an icon no empty box is kept, so the title starts at the left padding. `isFaint` fades
  // the title and the arrow only; icon and extra keep their full strength.
  return (
    <VVButton testID={testID} onPress={onPress} style={styles.row}>
      {icon && <View style={accountRowStyles.icon}>{icon}</View>}
      <Text numberOfLines={2} style={[styles.title, isFaint && styles.faint]}>
        {title}
      </Text>
      {extra}
      <View style={isFaint && styles.faint}>
        <IconRightArrow size={VVStyle.responsiveSize(20)} color={arrowColor} />
      </View>
    </VVButton>
  );
}

/**
 * With a short title the shared minimum height sets the size of the row; the added padding keeps
 * taller content off the edges.
 */
const styles = StyleSheet.create({
  // For a title of two lines.
  row: { ...accountRowStyles.row, paddingVertical: VVStyle.responsiveSize(10) },
  title: { ...textStyles.strong, flex: 1 },
  faint: { opacity: 0.3 },
});
