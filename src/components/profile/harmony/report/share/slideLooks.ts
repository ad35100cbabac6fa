/**
 * Holds the sizes of the slides as plain numbers, not responsive ones, since the canvas is the
 * same on any phone. Two looks share the large set and differ only in their accent; the detailed
 * one has smaller measures of its own.
 */
const large = {
  margin: { paddingVertical: 42, paddingHorizontal: 120 },
  gap: 42,
  band: { padding: 42, radius: 48, gap: 36 },
  summary: { fontSize: 42, lineHeight: 60 },
  picture: 240,
  holder: 270,
  lowerBand: { padding: 24, radius: 48 },
  tags: { fontSize: 42, lineHeight: 60 },
  title: { fontSize: 45, lineHeight: 60 },
  text: { fontSize: 42, lineHeight: 60 },
  logo: 54,
};
/**
 * Taken from the large set, so a measure added there must also be given in the detailed look, or
 * it no longer compiles.
 */
export type SlideLook = typeof large & { accent: string };

/** The measures of the slides, in units of their canvas. The first one has the longest text. */
export const slideLooks = {
  detailed: {
    accent: '#FFCD70',
    margin: { paddingVertical: 30, paddingHorizontal: 90 },
    gap: 30,
    band: { padding: 30, radius: 40, gap: 36 },
    summary: { fontSize: 32, lineHeight: 45 },
    picture: 176,
    holder: 200,
    lowerBand: { padding: 20, radius: 30 },
    tags: { fontSize: 34, lineHeight: 45 },
    title: { fontSize: 36, lineHeight: 45 },
    text: { fontSize: 34, lineHeight: 45 },
    logo: 40,
  },
  axes: { ...large, accent: '#C2D8BE' },
  partner: { ...large, accent: '#D0B6FF' },
} satisfies Record<string, SlideLook>;
