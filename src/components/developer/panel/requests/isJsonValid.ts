/** Whether a request's body can be shown as a tree. */
export function isJsonValid(text: unknown): text is string {
  if (typeof text !== 'string') return false;
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}
