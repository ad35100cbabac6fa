import { StyleSheet } from 'react-native';
import { Photo } from '@/components/user-interface/Photo';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

type Props = {
  testID: string;
  source: string;
  /** Its place among the photos. */
  index: number;
  size: number;
  onPress: () => void;
};

/** One small square photo among others; a press shows it on the whole screen. */
export function PhotoCell({ testID, source, index, size, onPress }: Props) {
  return (
    <VVButton
      testID={testID}
      accessibilityLabel={`${Language('one_photo')} ${index + 1}`}
      onPress={onPress}
      style={[styles.cell, { width: size, height: size }]}
    >
      <Photo source={source} transition={150} style={StyleSheet.absoluteFill} />
    </VVButton>
  );
}

const styles = StyleSheet.create({
  cell: {
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: '#f0f0f0',
  },
});
