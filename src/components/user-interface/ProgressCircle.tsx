import { View } from 'react-native';
import { Circle, Svg } from '@/platform/svg';

type Props = {
  size?: number;
  thickness?: number;
  /** From 0 to 1; what lies below, such as a missing score, draws an empty ring. */
  progress?: number;
  color?: string;
};

/** A ring drawn clockwise from the top over a part of its circumference. */
export function ProgressCircle({
  size = 44,
  thickness = 4,
  progress = 0.15,
  color = 'green',
}: Props) {
  const radius = size / 2 - thickness / 2;
  const circumference = 2 * Math.PI * radius;
  const drawn = Math.min(1, progress);
  return (
    <View
      style={{
        width: size,
        height: size,
        alignSelf: 'center',
        alignItems: 'center',
        justifyContent: 'center',
        transform: [{ rotate: '-90deg' }],
      }}
    >
      <Svg width={size} height={size}>
        {drawn > 0 && (
          <Circle
            cx={size / 2}
            cy={size / 2}
            r={radius}
            fill="none"
            stroke={color}
            strokeWidth={thickness}
            strokeDasharray={[circumference, circumference]}
            strokeDashoffset={circumference * (1 - drawn)}
          />
        )}
      </Svg>
    </View>
  );
}
