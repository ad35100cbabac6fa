import { whenIdle } from '../device/whenIdle.web';

/**
 * Puts the fonts in force that the first words didn't wait for. Until then all weights are drawn from the one
 * that is here: a font that is known but still on its way would show the system's letters in its place.
 */
export async function loadLaterFonts(): Promise<void> {
  await whenIdle();
  const link = document.querySelector<HTMLLinkElement>('#fonts');
  if (!link || link.media === 'all') return;
  const rules = [...(link.sheet?.cssRules ?? [])].filter((rule) => rule instanceof CSSFontFaceRule);
  const loading = rules.flatMap(({ style }) => {
    const read = (name: string) => style.getPropertyValue(name);
    const isHere = read('font-weight') === '400';
    const isUsual = read('font-family') === 'Poppins' && read('font-style') !== 'italic';
    if (!isUsual || isHere) return [];
    const face = new FontFace('Poppins', read('src'), {
      weight: read('font-weight'),
      unicodeRange: read('unicode-range'),
    });
    return [face.load().then((loaded) => document.fonts.add(loaded))];
  });
  await Promise.allSettled(loading);
  link.media = 'all';
}
