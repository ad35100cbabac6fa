import { Colors } from '@/components/user-interface/Colors';
import { Path } from '@/platform/svg';
import { WORDMARK } from './brandMark';
import { drawIcon } from './drawing';

export const NewIconAppLogo = drawIcon(
  { size: 18, box: [125, 18], frame: [125 / 18, 1], color: Colors.BrandColor },
  ({ color }) => <Path d={WORDMARK} fill={color} />,
);
