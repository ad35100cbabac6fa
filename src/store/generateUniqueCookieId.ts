const randomWhole = (from: number, to: number) =>
  from + Math.floor(Math.random() * (to - from + 1));

/** The install's cookie id: the local date, "00" and thirteen random digits. */
export function generateUniqueCookieId(now = new Date()): string {
  const month = String(now.getMonth() + 1).padStart(2, '0');
  const random = `${randomWhole(1_000_000, 9_999_999)}${randomWhole(100_000, 999_999)}`;
  return `${now.getFullYear()}${month}${now.getDate()}00${random}`;
}
