import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** What the controls before the login have in common. */
export const entryLook = {
  height: VVStyle.responsiveSize(50),
  radius: VVStyle.responsiveSize(12),
  /** Pages are no wider than this, however wide the window. */
  column: { width: '100%', maxWidth: VVStyle.responsiveSize(400), alignSelf: 'center' },
  text: {
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(21),
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
  },
  busy: { opacity: 0.6 },
  facebookBlue: '#1877f2',
  /** The palette's green, dark enough for white and on white. */
  green: '#007E7B',
} as const;
