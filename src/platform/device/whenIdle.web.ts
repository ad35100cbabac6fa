/** Resolves when the page has nothing else to do. Safari knows no idle time. */
export const whenIdle = () =>
  new Promise<unknown>((resolve) => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(resolve, { timeout: 2000 });
    else setTimeout(resolve, 500);
  });
