/** An alert never gets an empty text. */
export function stringCastForAlertBox(value: unknown): string {
  if (value === '') return ' ';
  return typeof value === 'string' ? value : (JSON.stringify(value) ?? ' ');
}
