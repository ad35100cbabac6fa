/** What stands behind a name: ", 34", or nothing when the age isn't known. */
export const ageText = (age?: string | number | null) =>
  age && Number(age) !== 0 ? `, ${age}` : '';
