/*
 * Notes the wish for a rating; a `throws` answer rejects the promise.
 */
import { askOutside } from './recorder';
import type * as phone from './storeReview';

export const askForReview: typeof phone.askForReview = async () =>
  askOutside('storeReview.ask', [], undefined);
