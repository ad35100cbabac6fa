export type Inside = typeof import('./inside').inside;

let loading: Promise<Inside> | undefined;

/**
 * Everything behind the login is loaded when it is first needed, so that the first screen doesn't wait for
 * it. A load that has failed can be tried again.
 */
export function loadLoggedInArea(): Promise<Inside> {
  loading ??= import('./inside').then(
    ({ inside }) => inside,
    (error) => {
      loading = undefined;
      throw error;
    },
  );
  return loading;
}
