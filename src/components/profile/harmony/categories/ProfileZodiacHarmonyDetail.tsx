/*
 * Shows the zodiac paragraphs of the record and supplies the small picture for each key that
 * Paragraphs asks for.
 */
import type { ComponentType } from 'react';
import { HeartArrowPicture } from '../pictures/HeartArrowPicture';
import { MagnetPicture } from '../pictures/MagnetPicture';
import { PartyPopperPicture } from '../pictures/PartyPopperPicture';
import { HarmonyCategoryPage } from './HarmonyCategoryPage';
import { Paragraphs } from './Paragraphs';

/**
 * A key not listed here yields undefined instead of an element. Being a Map, it finds only these
 * entries, where a plain object would also answer to inherited names such as 'constructor'.
 */
const pictures = new Map<string, ComponentType>([
  ['heart_arrow', HeartArrowPicture],
  ['tada', PartyPopperPicture],
  ['magnet', MagnetPicture],
]);

function pictureOf(key: string) {
  const Picture = pictures.get(key);
  return Picture && <Picture />;
}

/** What the signs of two members say about them. */
export const ProfileZodiacHarmonyDetail = () => (
  <HarmonyCategoryPage title="zodiac" type="zodiac">
    {({ ZodiacDetails }) => (
      <Paragraphs paragraphs={ZodiacDetails?.paragraphs} iconOf={pictureOf} />
    )}
  </HarmonyCategoryPage>
);
