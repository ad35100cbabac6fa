/*
 * Holds the drawings of hobbies, character features and ways of life, and finds the one for a
 * profile's key. Hobbies are found directly by their key. The other two take two steps, from the
 * key to an icon's name and from that name to the drawing.
 */
import { characterDrawings, lifeStyleDrawings } from './drawings/features';
import { hobbyDrawings } from './drawings/hobbies';
import { drawnTable, type FactDrawing, factTable } from './factTable';

export const HobbiesIcons = drawnTable(hobbyDrawings);
export const CharacterIcons = drawnTable(characterDrawings);
export const LifeStyleIcons = drawnTable(lifeStyleDrawings);

/**
 * The entry type ties each name to an existing drawing, so a misspelt one fails to compile.
 */
const CharacterFeatureIconNames = factTable<keyof typeof characterDrawings, string>({
  life_types_friendly: 'IconPerson',
  life_types_energetic: 'IconLightning',
  life_types_ambitious: 'IconCorsair',
  life_types_introvert: 'IconScience',
  life_types_patient: 'IconCheck',
  life_types_adventurous: 'IconCompas',
  life_types_sincere: 'IconHeart',
  life_types_fragile: 'IconBrokenHeart',
  life_types_cheerful: 'IconSmiley',
  life_types_smart: 'IconWand',
});

const LifeStyleIconNames = factTable<keyof typeof lifeStyleDrawings, string>({
  character_general_tight_family_relations: 'IconTwoPeople',
  character_general_organized: 'IconFolder',
  character_general_charity: 'IconHeart',
  character_general_tidy_house: 'IconHouse',
  character_general_traveler: 'IconGlobe',
  character_general_likes_children: 'IconBabyCar',
  character_general_savings: 'IconSaving',
});

/** The drawing of a "hobby_…" key; hobbies that the app doesn't know yet share one. */
export function ProfileHobbyExporter(key = ''): FactDrawing {
  // A missing key takes the same way as an unknown one.
  return HobbiesIcons[key] ?? HobbiesIcons.hobby_not_found;
}

/** The drawing of a "life_types_…" key. */
export function ProfileCharacterFeatureExporter(key: string): FactDrawing | undefined {
  // 'life_types_smart' gives 'IconWand' and then its drawing; an unknown key gives undefined.
  return CharacterIcons[CharacterFeatureIconNames[key] ?? ''];
}

/** The drawing of a "character_general_…" key. */
export function ProfilePersonalityExporter(key: string): FactDrawing | undefined {
  // 'IconHeart' is a name in both tables, so each name must be looked up in its own.
  return LifeStyleIcons[LifeStyleIconNames[key] ?? ''];
}
