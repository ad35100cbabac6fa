/** A field of a message from outside; anything but a text can't be drawn. */
export const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');
