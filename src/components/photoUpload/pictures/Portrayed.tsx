import type { ReactNode } from 'react';
import { Circle, Path } from '@/platform/svg';
import { SamplePhoto, type SampleProps } from './SamplePhoto';

/** A portrait outdoors, in the evening sun. */
export const Portrayed = ({ children, ...size }: SampleProps & { children: ReactNode }) => (
  <SamplePhoto {...size} ground="#FFEFE2">
    <Circle cx="112" cy="54" r="34" fill="#FFD9B8" />
    <Path d="M0 112C30 92 56 100 84 108S136 100 160 90V160H0Z" fill="#FBC3D2" />
    <Path d="M14 124C8 96 14 72 30 56 38 82 32 108 20 126Z" fill="#52B3B3" />
    <Path d="M12 126C-4 112 -10 96 -8 80 8 90 18 106 20 126Z" fill="#8FCBCC" />
    <Path d="M150 128C144 104 150 86 164 74V128Z" fill="#52B3B3" />
    {children}
  </SamplePhoto>
);
