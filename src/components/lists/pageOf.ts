/** The page that a route asks for; what makes no sense opens the first one. */
export const pageOf = ({ page }: { page?: unknown } = {}): number =>
  Math.max(1, Number.parseInt(String(page), 10) || 1);
