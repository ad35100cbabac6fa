import * as StoreReview from 'expo-store-review';

/** Asks for a rating inside the app; the system decides whether it shows its question. Fails where it has none. */
export async function askForReview(): Promise<void> {
  if (!(await StoreReview.isAvailableAsync())) throw new Error('No review inside the app');
  await StoreReview.requestReview();
}
