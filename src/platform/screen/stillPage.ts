/** While a finger carries something, the page under it mustn't scroll. Phones see to that themselves. */
export const holdPageStill = (_isHeld: boolean): void => {};

/** Call it while there is something on screen that can be carried; it gives the operation that ends it. */
export const watchFingers = (): (() => void) => () => {};
