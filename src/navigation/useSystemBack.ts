/** The navigation container of phones goes back by itself. */
export const useSystemBack = (): void => {};
