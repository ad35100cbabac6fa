/*
 * Confines a row's layout and painting to its own box, which also cuts off what sticks out.
 */
import type * as phone from './drawnApart';

export const drawnApart = { contain: 'content' } as typeof phone.drawnApart;
