/*
 * Draws a child with a balloon from plain shapes instead of the shared Person. SVG paints in
 * order, so the sequence matters: the body comes first, the head covers the upper end of the neck
 * and the inner edges of the ears, and hair and face lie on top.
 */
import { Circle, Path } from '@/platform/svg';
import { SamplePhoto, type SampleProps } from './SamplePhoto';

/**
 * Shared by eyes and mouth. The mouth sets its own stroke after the spread, so it changes the
 * colour but keeps the width and round ends.
 */
const line = { stroke: '#4B2A3C', strokeWidth: 3, strokeLinecap: 'round' } as const;

/** A small child with a balloon. */
export const ChildPhoto = (props: SampleProps) => (
  <SamplePhoto {...props} ground="#EAE6F0">
    <Path d="M128 66C132 90 122 108 124 140" stroke="#B9AFC6" strokeWidth="2.5" />
    <Path
      d="M128 18C142 18 150 29 150 41 150 54 139 64 128 66 117 64 106 54 106 41 106 29 114 18 128 18Z"
      fill="#FF8FA3"
    />
    <Path d="M28 160C28 134 44 122 70 122S112 134 112 160Z" fill="#52B3B3" />
    <Path d="M60 110H80V124C80 130 60 130 60 124Z" fill="#E9A98E" />
    <Circle cx="32" cy="84" r="8" fill="#E9A98E" />
    <Circle cx="108" cy="84" r="8" fill="#E9A98E" />
    <Path
      d="M34 78C34 54 50 42 70 42S106 54 106 78C106 104 90 118 70 118S34 104 34 78Z"
      fill="#F6C3AA"
    />
    <Path
      d="M33 80C26 48 48 34 66 34 62 28 66 22 74 22 71 28 76 32 80 35 100 38 112 56 107 80 103 68 96 60 88 57 78 64 64 60 60 54 50 58 38 66 33 80Z"
      fill="#A0663C"
    />
    <Path d="M50 82q5 5 11 0M79 82q5 5 11 0" {...line} />
    <Path d="M61 97q9 8 18 0" {...line} stroke="#C2475E" />
    <Circle cx="47" cy="94" r="7" fill="#FF8FA3" opacity="0.5" />
    <Circle cx="93" cy="94" r="7" fill="#FF8FA3" opacity="0.5" />
  </SamplePhoto>
);
