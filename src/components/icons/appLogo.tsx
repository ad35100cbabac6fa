/*
 * Draws the wordmark, which a screen may recolour, and a round picture whose colours are fixed.
 */
import { Colors } from '@/components/user-interface/Colors';
import { Circle, Path } from '@/platform/svg';
import { BRAND_MARK, WORDMARK } from './brandMark';
import { drawIcon } from './drawing';

/**
 * The frame is 18 × 125 / 18 = 125 wide and 18 high, so drawing units aren't scaled.
 */
export const NewIconAppLogo = drawIcon(
  { size: 18, box: [125, 18], frame: [125 / 18, 1], color: Colors.BrandColor },
  ({ color }) => <Path d={WORDMARK} fill={color} />,
);

/** The app's icon as a round picture. */
export const IconApp = drawIcon({ size: 44, box: [100, 100] }, () => (
  <>
    <Circle cx={50} cy={50} r={50} fill={Colors.BrandColor} />
    <Path
      transform="translate(50 54) scale(0.62) translate(-50 -51)"
      d={BRAND_MARK}
      fill={Colors.White}
    />
  </>
));
