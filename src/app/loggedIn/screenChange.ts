const isAway = (state: string) => state === 'inactive' || state === 'background';

/** What the server is told when the app's state changes: the screen can be seen again, or no more. */
export function screenChange(previous: string, next: string): 'visible' | 'hidden' | undefined {
  if (isAway(previous) && next === 'active') return 'visible';
  if ((previous === 'active' || previous === 'inactive') && isAway(next)) return 'hidden';
  return undefined;
}
