/** The name of a font as texts ask for it. */
export const fontFamily = (name: string): string => name;
