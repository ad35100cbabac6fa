/** The four sides of a character, in the order in which they are always shown. */
export const characterAxes = [
  {
    inHarmony: 'social_relations',
    inReport: 'socialRelations',
    title: 'harmony_character_title_1',
    leftText: 'harmony_character_title_1_left',
    rightText: 'harmony_character_title_1_right',
    color: '#F9B9B9',
  },
  {
    inHarmony: 'data_collection',
    inReport: 'informationGathering',
    title: 'harmony_character_title_2',
    leftText: 'harmony_character_title_2_left',
    rightText: 'harmony_character_title_2_right',
    color: '#F8D39D',
  },
  {
    inHarmony: 'decision_making',
    inReport: 'decisionMaking',
    title: 'harmony_character_title_3',
    leftText: 'harmony_character_title_3_left',
    rightText: 'harmony_character_title_3_right',
    color: '#D6BBF8',
  },
  {
    inHarmony: 'evaluation',
    inReport: 'evaluationStyle',
    title: 'harmony_character_title_4',
    leftText: 'harmony_character_title_4_left',
    rightText: 'harmony_character_title_4_right',
    color: '#AED1E0',
  },
] as const;
