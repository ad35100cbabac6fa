/** The blur view counts its strength in hundredths, of which the whole is about 20 units of radius. */
export const blurIntensity = (radius: number) => Math.min(100, radius * 5);
