const questionNames = new Map([
  ['location', 'district_id'],
  ['zodiac', 'birthday_day'],
]);

/** The question that changes a row of the profile: the sign follows from the birthday. */
export const changeFrontendFieldNameToBackendFieldName = (fieldName: string): string =>
  questionNames.get(fieldName) ?? fieldName;
