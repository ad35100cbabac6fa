/** The filters' own accent, for their tabs and links. */
export const panelColor = '#de0179';
