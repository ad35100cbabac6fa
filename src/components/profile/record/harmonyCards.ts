/** The four sides of a harmony: their cards on the overview, and the page behind each. */
export const harmonyCards = [
  {
    type: 'zodiac',
    titleKey: 'zodiac',
    color: '#DAF6C1',
    navigationScreenKey: 'ZodiacHarmony',
    analyticalEvent: 'profile_detailed_review_horoscope',
  },
  {
    type: 'hobby',
    titleKey: 'profile_hobies',
    color: '#D0E8FF',
    navigationScreenKey: 'HobbyHarmony',
    analyticalEvent: 'profile_detailed_review_hobbies',
  },
  {
    type: 'character',
    titleKey: 'profile_character',
    color: '#FBDBE7',
    navigationScreenKey: 'CharacterHarmony',
    analyticalEvent: 'profile_detailed_review_character',
  },
  {
    type: 'lifestyle',
    titleKey: 'profile_life_style',
    color: '#FEDEBC',
    navigationScreenKey: 'LifeStyleHarmony',
    analyticalEvent: 'profile_detailed_review_life',
  },
] as const;
