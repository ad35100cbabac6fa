import type { FactDrawing, FactTable } from './factTable';
import { CharacterIcons, HobbiesIcons, LifeStyleIcons } from './features';
import { PersonalInformationIcons } from './personalInformation';
import { TextQuestionIcons } from './textQuestions';
import { ZodiacSignIcons } from './ZodiacSignIcons';

/** Every drawing of the tables by the table's name and its own, for the gallery of the kit. */
export const factIconFamilies: Record<string, FactTable<FactDrawing>> = {
  ZodiacSignIcons,
  PersonalInformationIcons,
  CharacterIcons,
  LifeStyleIcons,
  TextQuestionIcons: Object.fromEntries(TextQuestionIcons.map(({ key, icon }) => [key, icon])),
  HobbiesIcons,
};
