import { Language } from '@/localization/Language';

/** "1 visit", "3 visits". */
export const visitCount = (count: number): string =>
  `${count} ${Language(count > 1 ? 'visit_times_visit_plural' : 'visit_times_visit_singular')}`;
