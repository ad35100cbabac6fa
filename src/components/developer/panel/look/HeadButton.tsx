import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { IconProps } from '@/components/icons/drawing';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  label: string;
  Icon: (props: IconProps) => ReactElement;
  onPress: () => void;
};

/** An icon in the head of a page. */
export const HeadButton = ({ label, Icon, onPress }: Props) => (
  <VVButton accessibilityLabel={label} onPress={onPress} style={styles.button}>
    <Icon size={VVStyle.responsiveSize(22)} color={Colors.VVText1} />
  </VVButton>
);

const styles = StyleSheet.create({
  button: {
    width: VVStyle.responsiveSize(44),
    height: VVStyle.responsiveSize(44),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
