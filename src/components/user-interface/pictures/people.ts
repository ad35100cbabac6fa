/** How somebody in a picture looks. */
export type Look = {
  hair: keyof typeof hairs;
  /** Colour of the hair or the scarf, and of what lies in front of it. */
  hairColor: string;
  fringeColor?: string;
  skin: keyof typeof skins;
  /** Colour of the clothes. */
  top: string;
  /** A shirt's collar over the clothes. */
  collar?: string;
  hasBeard?: boolean;
  hasGlasses?: boolean;
};

/** Face, and neck with ears, and the shadow under the chin. */
export const skins = {
  rose: ['#F6C3AA', '#E9A98E', '#D68F76'],
  sand: ['#EBB18B', '#D99B73', '#C07F58'],
  olive: ['#DDA27A', '#C98B62', '#AE7049'],
} as const;

type Hair = {
  /** Behind the neck and the shoulders. */
  back?: string;
  /** Over the forehead. */
  front: string;
  /** Hides the ears. */
  coversEars?: boolean;
  isScarf?: boolean;
};

const hair = <Styles extends Record<string, Hair>>(styles: Styles): Record<keyof Styles, Hair> =>
  styles;

/** Drawn around a face whose middle is at 0, 0. */
export const hairs = hair({
  long: {
    back: 'M-35 0C-40 -33 -22 -50 2 -50 27 -50 41 -32 36 2 34 22 43 34 45 50 47 70 34 79 18 79H-20C-38 79 -49 68 -46 50 -43 34 -33 20 -35 0Z',
    front:
      'M-30 8C-35 -24 -20 -44 3 -44 26 -43 35 -24 30 6 26 -12 18 -21 7 -28 -1 -15 -17 -8 -30 8Z',
    coversEars: true,
  },
  bob: {
    back: 'M-35 -2C-39 -35 -21 -50 1 -50 24 -50 40 -35 36 0 35 14 41 24 39 36 36 46 22 44 16 42H-17C-24 44 -38 46 -40 36 -41 24 -35 14 -35 -2Z',
    front:
      'M-29 6C-33 -28 -18 -44 0 -44S34 -28 29 6C28 -6 26 -13 23 -19 9 -13 -12 -14 -23 -20 -26 -13 -28 -6 -29 6Z',
    coversEars: true,
  },
  bun: {
    back: 'M-15 -54A16 15 0 1 1 17 -54 16 15 0 1 1 -15 -54ZM-29 -4C-34 -32 -19 -47 1 -47S36 -32 30 -4Z',
    front:
      'M-29 4C-34 -27 -19 -44 2 -44 23 -44 33 -26 29 4 27 -12 20 -22 4 -28 -10 -26 -24 -16 -29 4Z',
  },
  scarf: {
    back: 'M-35 2C-39 -35 -21 -52 1 -52S40 -35 36 2C35 24 44 38 50 56 34 88 -34 88 -49 56 -43 38 -34 24 -35 2Z',
    front:
      'M-25 -10C-20 -24 -10 -30 1 -30S21 -24 25 -10C27 12 16 33 1 35 -14 33 -26 12 -25 -10ZM-31 0C-35 -30 -19 -46 1 -46S36 -30 32 0C31 22 40 40 46 54 20 66 -20 66 -45 54 -39 40 -30 22 -31 0Z',
    coversEars: true,
    isScarf: true,
  },
  short: {
    front:
      'M-30 -7C-35 -36 -21 -55 3 -55 26 -55 35 -36 30 -7 28 -16 26 -21 23 -26 9 -22 -9 -24 -19 -31 -24 -24 -27 -17 -30 -7Z',
  },
  waves: {
    front:
      'M-30 -4C-39 -15 -37 -30 -29 -36 -29 -48 -15 -56 -4 -52 6 -60 22 -56 27 -46 37 -41 39 -22 30 -4 29 -13 26 -20 22 -25 15 -21 7 -24 2 -29 -5 -21 -15 -20 -22 -23 -27 -18 -29 -12 -30 -4Z',
  },
});

/** The people of the pictures. Whoever turns up twice is the same person. */
export const people = {
  ada: { hair: 'long', hairColor: '#4B2A3C', fringeColor: '#5E364A', skin: 'rose', top: '#FF427A' },
  ece: { hair: 'bob', hairColor: '#8A4B32', fringeColor: '#A05C3E', skin: 'rose', top: '#52B3B3' },
  nur: {
    hair: 'scarf',
    hairColor: '#E9A23B',
    fringeColor: '#F6B95A',
    skin: 'sand',
    top: '#2E4A62',
  },
  ida: { hair: 'bun', hairColor: '#2F2430', fringeColor: '#45343F', skin: 'olive', top: '#F2A35E' },
  can: {
    hair: 'short',
    hairColor: '#3A2730',
    skin: 'sand',
    top: '#2E4A62',
    collar: '#FFFFFF',
    hasBeard: true,
  },
  jan: { hair: 'waves', hairColor: '#7A4A30', skin: 'rose', top: '#52B3B3', hasGlasses: true },
  ali: { hair: 'short', hairColor: '#6F6A78', skin: 'olive', top: '#FF8FA3', collar: '#FFE1EA' },
  tom: { hair: 'waves', hairColor: '#2B2028', skin: 'olive', top: '#F2A35E', hasBeard: true },
} as const satisfies Record<string, Look>;
