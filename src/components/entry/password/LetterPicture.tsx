/*
 * Draws an envelope with a round badge on its lower right corner. `isSent` alone chooses the
 * badge's colour and the sign on it; the envelope stays the same.
 */
import { Colors } from '@/components/user-interface/Colors';
import { SmallPicture } from '@/components/user-interface/pictures/SmallPicture';
import { Circle, Path, Rect } from '@/platform/svg';

/** A letter with a key on it, or with a tick once it is on its way. */
export function LetterPicture({ isSent }: { isSent: boolean }) {
  // Later shapes cover earlier ones, so the order matters: sheet, body, flap, badge, sign. The
  // badge spans x 81 to 115 (98 ± 17) and so reaches past the envelope's edge at 108.
  return (
    <SmallPicture>
      <Rect x="24" y="32" width="84" height="58" rx="9" fill="#FFFFFF" />
      <Path
        d="M24 41L60.5 66.5a9.5 9.5 0 0 0 11 0L108 41V81a9 9 0 0 1-9 9H33a9 9 0 0 1-9-9Z"
        fill="#FFE1EA"
      />
      <Path
        d="M33 32h66a9 9 0 0 1 9 9L71.5 66.5a9.5 9.5 0 0 1-11 0L24 41a9 9 0 0 1 9-9Z"
        fill="#FFFFFF"
        stroke="#FFD0DD"
        strokeWidth="1.5"
      />
      <Circle
        cx="98"
        cy="86"
        r="17"
        fill={isSent ? Colors.SuperLikeGreen : Colors.BrandColor}
        stroke="#FFFFFF"
        strokeWidth="3"
      />
      {isSent ? (
        <Path
          d="M90.5 86.5l5.2 5.2 10-10.5"
          stroke="#FFFFFF"
          strokeWidth="3"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ) : (
        <Path
          d="M95 89.5a4.3 4.3 0 1 1 .01 0M98.2 83.5l7 0M103 83.5v4"
          stroke="#FFFFFF"
          strokeWidth="2.6"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </SmallPicture>
  );
}
