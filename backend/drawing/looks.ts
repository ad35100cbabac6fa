import type * as avataaars from '@dicebear/avataaars';

export type Option<Name extends keyof avataaars.Options> = Extract<
  NonNullable<avataaars.Options[Name]>,
  readonly unknown[]
>[number];

export const hairColors = {
  black: '2b2320',
  brown: '4a312c',
  chestnut: '724133',
  auburn: '8a4a2f',
  fair: 'b58143',
  grey: 'a39c95',
} as const;

export const skins = { light: 'fbd5b5', olive: 'edb98a', tan: 'dba071' } as const;

/** How a person looks on all their pictures. */
type Look = [
  hair: Option<'top'>,
  hairColor: keyof typeof hairColors,
  skin: keyof typeof skins,
  beard?: Option<'facialHair'> | '',
  glasses?: Option<'accessories'>,
];

/** From 1001 on: women and men in turn. */
export const looks: Look[] = [
  ['straight02', 'brown', 'light'],
  ['shortWaved', 'black', 'olive', 'beardLight'],
  ['bob', 'auburn', 'light'],
  ['shortFlat', 'fair', 'light', '', 'prescription02'],
  ['curvy', 'chestnut', 'olive'],
  ['theCaesarAndSidePart', 'brown', 'light'],
  ['straightAndStrand', 'chestnut', 'olive'],
  ['shortCurly', 'black', 'olive', '', 'round'],
  ['bun', 'brown', 'light'],
  ['shortRound', 'brown', 'tan', 'beardMedium'],
  ['longButNotTooLong', 'fair', 'light'],
  ['theCaesar', 'black', 'olive', 'beardLight'],
  ['hijab', 'brown', 'light'],
  ['shortFlat', 'brown', 'olive', 'beardMedium'],
  ['curly', 'black', 'tan'],
  ['shortWaved', 'chestnut', 'light', '', 'prescription01'],
  ['miaWallace', 'black', 'light'],
  ['shaggy', 'brown', 'olive'],
  ['hijab', 'brown', 'olive'],
  ['theCaesar', 'grey', 'tan', 'moustacheMagnum'],
  ['curvy', 'auburn', 'light', '', 'round'],
  ['shortRound', 'black', 'light', 'beardLight'],
  ['straight01', 'brown', 'olive'],
  ['shortCurly', 'fair', 'tan', 'beardMedium'],
  ['bob', 'chestnut', 'olive'],
  ['shortWaved', 'fair', 'light'],
  ['bob', 'grey', 'light', '', 'prescription02'],
  ['sides', 'grey', 'olive', 'beardLight'],
  ['bun', 'chestnut', 'light'],
  ['theCaesarAndSidePart', 'black', 'olive'],
  ['straight02', 'auburn', 'light', '', 'prescription01'],
  ['shortFlat', 'black', 'olive', '', 'prescription02'],
  ['straight01', 'black', 'light'],
  ['shortRound', 'black', 'tan', 'moustacheMagnum'],
  ['longButNotTooLong', 'chestnut', 'light'],
  ['shortCurly', 'chestnut', 'light', 'beardMedium'],
  ['hijab', 'brown', 'light', '', 'prescription02'],
  ['shortWaved', 'brown', 'light', 'beardLight', 'round'],
  ['curly', 'chestnut', 'olive'],
  ['shortFlat', 'brown', 'light', 'beardLight'],
  ['straightAndStrand', 'brown', 'light'],
  ['shaggy', 'chestnut', 'light'],
  ['curvy', 'black', 'olive'],
  ['theCaesar', 'brown', 'olive'],
  ['miaWallace', 'brown', 'olive', '', 'round'],
  ['sides', 'brown', 'tan', 'beardMedium'],
  ['straight02', 'black', 'light'],
  ['shortRound', 'chestnut', 'light', '', 'prescription01'],
  ['longButNotTooLong', 'black', 'light'],
  ['sides', 'grey', 'light', 'moustacheMagnum', 'prescription02'],
  ['straight01', 'fair', 'light'],
  ['shaggy', 'chestnut', 'light', 'beardLight', 'round'],
  ['hijab', 'brown', 'olive'],
  ['shortWaved', 'auburn', 'light', 'beardMedium'],
  ['bob', 'auburn', 'light', '', 'prescription01'],
  ['shortFlat', 'black', 'tan'],
  ['curly', 'auburn', 'light'],
  ['theCaesarAndSidePart', 'black', 'tan', 'beardMedium'],
  ['bun', 'grey', 'olive', '', 'round'],
  ['shortRound', 'fair', 'light', 'beardLight'],
];

const lookOf = (memberId: number) => looks[(memberId - 1001) % looks.length];

/** The number of the hair color in the profile's question, so that text and picture agree. */
export function hairColorAnswer(memberId: number): number {
  const answers = { black: 1, brown: 2, chestnut: 2, auburn: 5, fair: 3, grey: 6 };
  return answers[lookOf(memberId)?.[1] ?? 'brown'];
}

/** Who is fair has light eyes: the number of their color in the profile's question. */
export function eyeColorAnswer(memberId: number): number {
  const answers = { black: 1, brown: 1, chestnut: 2, auburn: 3, fair: 4, grey: 1 };
  return answers[lookOf(memberId)?.[1] ?? 'brown'];
}
