/*
 * Draws a bare figure whose lower part is hidden by a checkerboard of 16-unit squares. The board
 * has to come after the person, since SVG paints later shapes on top.
 */
import { Person } from '@/components/user-interface/pictures/Person';
import { people, skins } from '@/components/user-interface/pictures/people';
import { Path } from '@/platform/svg';
import { SamplePhoto, type SampleProps } from './SamplePhoto';

/**
 * A copy, so the shared look of people.tom keeps its own top elsewhere.
 */
const look = { ...people.tom, top: skins.olive[1] };

/** Somebody without clothes, made unrecognisable where it matters. */
export const BareSkinPhoto = (props: SampleProps) => (
  <SamplePhoto {...props} ground="#EAE6F0">
    <Person look={look} x={80} y={52} scale={0.78} />
    <Path d="M16 112H144V160H16Z" fill="#D6CFDF" />
    <Path
      d="M16 112H32V128H16ZM48 112H64V128H48ZM80 112H96V128H80ZM112 112H128V128H112ZM32 128H48V144H32ZM64 128H80V144H64ZM96 128H112V144H96ZM128 128H144V144H128ZM16 144H32V160H16ZM48 144H64V160H48ZM80 144H96V160H80ZM112 144H128V160H112Z"
      fill="#B9AFC6"
    />
  </SamplePhoto>
);
