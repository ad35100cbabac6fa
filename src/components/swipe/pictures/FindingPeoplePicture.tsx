import { Mark } from '@/components/user-interface/pictures/Mark';
import { Portrait } from '@/components/user-interface/pictures/Portrait';
import { people } from '@/components/user-interface/pictures/people';
import { Circle, Svg } from '@/platform/svg';

/**
 * People around the member, who stands in the middle: the place of the own photo is a circle of 80
 * units, 95 from the left and 74 from the top.
 */
export const FindingPeoplePicture = () => (
  <Svg width={267} height={234} viewBox="0 0 267 234" fill="none" aria-hidden>
    <Circle cx="135" cy="114" r="112" fill="#FFF7F9" />
    <Circle cx="135" cy="114" r="84" fill="#FFF1F6" />
    <Circle cx="135" cy="114" r="58" fill="#FFE1EA" />
    <Circle cx="135" cy="114" r="98" stroke="#FFD0DD" strokeWidth="1.5" strokeDasharray="3 7" />
    <Circle cx="135" cy="114" r="46" fill="#FFFFFF" />
    <Circle cx="135" cy="114" r="40" fill="#FFD0DD" />
    <Portrait look={people.can} x={50} y={64} radius={23} ground="#CBE7E7" lean={4} />
    <Portrait look={people.ada} x={222} y={70} radius={26} ground="#FFD9B8" lean={-5} />
    <Portrait look={people.nur} x={60} y={178} radius={25} ground="#FBC3D2" lean={5} />
    <Portrait look={people.jan} x={206} y={182} radius={21} ground="#FFD0DD" lean={-4} />
    <Mark shape="heart" x={142} y={20} size={20} color="#FF427A" turn={8} />
    <Mark shape="heart" x={28} y={122} size={12} color="#FF8FA3" turn={-12} />
    <Mark shape="heart" x={136} y={206} size={14} color="#FF8FA3" turn={-8} />
    <Mark shape="sparkle" x={242} y={128} size={18} color="#F2A35E" />
    <Mark shape="sparkle" x={94} y={32} size={12} color="#52B3B3" />
  </Svg>
);
