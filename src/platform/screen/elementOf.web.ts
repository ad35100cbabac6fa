/** In a browser React Native's views are the page's own elements; their types don't say so. */
export const elementOf = <View extends object | null | undefined>(view: View) =>
  view as unknown as HTMLElement | Extract<View, null | undefined>;
