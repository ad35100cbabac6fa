/*
 * Draws a row of title, value and copy icon that is one single button. A tap anywhere on it hands
 * the value, without its title, to the clipboard; nothing on screen changes, whether that succeeds
 * or not.
 */
import { StyleSheet, Text } from 'react-native';
import { IconClone } from '@/components/icons/Icons';
import { copyText } from '@/platform/device/clipboard';
import { Colors } from './Colors';
import { VVButton } from './VVButton';
import { VVStyle } from './VVStyle';

type Props = { title: string; text: string };

/** A labelled value; a tap copies the value. */
export function VVCopyToClipboard({ title, text }: Props) {
  // Copies the whole `text`, even where the row cuts it to one line.
  const copy = () => {
    // A browser may refuse the clipboard; the value stays on screen to be copied by hand.
    copyText(text).catch(() => {});
  };
  return (
    <VVButton onPress={copy} style={styles.row}>
      <Text style={styles.title} numberOfLines={1}>{`${title}:`}</Text>
      <Text style={styles.text} numberOfLines={1}>
        {text}
      </Text>
      <IconClone color={Colors.BrandColor} />
    </VVButton>
  );
}

/**
 * `flex: 1` gives the value the width that title and icon leave, which keeps the icon at the right
 * edge.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.White,
  },
  title: {
    fontSize: VVStyle.responsiveSize(14),
    color: Colors.VVText3,
    ...VVStyle.fontWeights.fontRegular,
  },
  text: {
    flex: 1,
    fontSize: VVStyle.responsiveSize(14),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontMedium,
  },
});
