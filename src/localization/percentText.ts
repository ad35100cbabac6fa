import { GetUserLanguage } from '@/store/session';

/** "%76", as the member's language writes it. */
export function percentText(value: number | string): string {
  switch (GetUserLanguage()) {
    case 'english':
      return `${value}%`;
    case 'german':
      // The blank is one that never ends a line.
      return `${value}\u00a0%`;
    default:
      return `%${value}`;
  }
}
