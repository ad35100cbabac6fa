/** "Kadıköy, İstanbul" without the comma of a part that isn't known. */
export const placeLine = (location: string) => location.replace(/^, |, $/g, '');
