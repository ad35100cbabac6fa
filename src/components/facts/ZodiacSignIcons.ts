/*
 * Builds the zodiac icons by sign key, once, on loading.
 */
import { zodiacSignDrawings } from './drawings/zodiacSigns';
import { drawnTable } from './factTable';

export const ZodiacSignIcons = drawnTable(zodiacSignDrawings);
