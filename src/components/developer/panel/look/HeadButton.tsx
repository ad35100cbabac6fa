/*
 * Draws an icon button in the size and colour that the heads of the panel's pages share.
 */
import type { ReactElement } from 'react';
import type { IconProps } from '@/components/icons/drawing';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton } from '@/components/user-interface/IconButton';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  label: string;
  /**
   * The component itself and not a finished element, because size and colour are set here.
   */
  Icon: (props: IconProps) => ReactElement;
  onPress: () => void;
};

/** An icon in the head of a page. */
export const HeadButton = ({ label, Icon, onPress }: Props) => (
  <IconButton label={label} onPress={onPress}>
    <Icon size={VVStyle.responsiveSize(22)} color={Colors.VVText1} />
  </IconButton>
);
