import type { Insets } from 'react-native';

const smallestTarget = 44;

/** How far a press area has to reach beyond its drawing to be as large as a fingertip. */
export function touchMargin(width: unknown, height: unknown): Insets | undefined {
  const missing = (length: unknown) =>
    typeof length === 'number' ? Math.max(0, (smallestTarget - length) / 2) : 0;
  const [x, y] = [missing(width), missing(height)];
  return x || y ? { left: x, right: x, top: y, bottom: y } : undefined;
}
