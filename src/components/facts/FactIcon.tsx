import { drawIcon, stroked } from '@/components/icons/drawing';

/** The one look of all facts' drawings: a line as strong as the small texts that they stand beside. */
export const FactIcon = drawIcon<{ lines: string }>({ size: 16 }, (paint, { lines = '' }) =>
  stroked(lines, 1.75)(paint),
);
