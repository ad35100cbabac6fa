/*
 * Ties each kind of score to its icon. The kinds come from the summary cards' own type, so a kind
 * added there fails to compile here until it has an icon.
 */
import {
  IconMatchCharacter,
  IconMatchHobby,
  IconMatchLifestyle,
  IconMatchZodiac,
} from '@/components/icons/Icons';
import type { HarmonyObject } from '../record/UserModels';

export type HarmonyCard = HarmonyObject['SummaryArray'][number];
export type HarmonyType = HarmonyCard['type'];

export const harmonyIcons = {
  zodiac: IconMatchZodiac,
  hobby: IconMatchHobby,
  character: IconMatchCharacter,
  lifestyle: IconMatchLifestyle,
} satisfies Record<HarmonyType, unknown>;
