/** An identifier for tests, made of a text that is shown. */
export const generateVariableNameFromRegularString = (text: string) =>
  `variable_${text.replace(/[^A-Za-z]/g, '')}`;
