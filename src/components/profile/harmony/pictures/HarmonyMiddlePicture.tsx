import { Mark } from '@/components/user-interface/pictures/Mark';
import { Circle, Svg } from '@/platform/svg';

/** Two hearts that overlap, for the middle of the harmony's radar. */
export const HarmonyMiddlePicture = () => (
  <Svg width={50} height={50} viewBox="0 0 50 50" fill="none" aria-hidden>
    <Circle cx="25" cy="25" r="24" fill="#FF427A" opacity="0.12" />
    <Circle cx="25" cy="25" r="18" fill="#FFFFFF" />
    <Mark shape="heart" x={21.5} y={24} size={17} color="#FFA9CA" turn={-10} />
    <Mark shape="heart" x={29} y={27} size={16} color="#FF427A" turn={10} />
  </Svg>
);
