import { Defs, LinearGradient, Stop } from '@/platform/svg';
import { gradient } from './drawing';

type Line = {
  x1: number;
  y1: number;
  x2: number;
  y2: number;
  /** Whether the line is measured in drawing units; otherwise in parts of the painted shape. */
  inDrawing?: boolean;
};

type GradientStop = readonly [color: string, offset: number, opacity?: number];

/** A straight gradient: its definition for the drawing and the paint that refers to it. */
export function linearGradient(
  iconName: string,
  { inDrawing, ...line }: Line,
  stops: readonly GradientStop[],
) {
  const { id, paint } = gradient(iconName, ...stops.map(([color]) => color));
  const definition = (
    <Defs>
      <LinearGradient
        id={id}
        {...line}
        gradientUnits={inDrawing ? 'userSpaceOnUse' : 'objectBoundingBox'}
      >
        {stops.map(([color, offset, opacity = 1]) => (
          <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
        ))}
      </LinearGradient>
    </Defs>
  );
  return { definition, paint };
}
