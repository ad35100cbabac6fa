/** What the server is told when the app's state changes: the screen can be seen again, or no more. */
export function screenChange(previous: string, next: string): 'visible' | 'hidden' | undefined {
  if (/inactive|background/.test(previous) && next === 'active') return 'visible';
  if (/active|foreground/.test(previous) && /^(inactive|background)$/.test(next)) return 'hidden';
  return undefined;
}
