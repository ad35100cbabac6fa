/*
 * Runs developer functions through triggerFunction and reads from the dialog queue what the
 * developer would be told. Storage and clock are replaced where a test needs a certain outcome.
 */
import { currentDialog, removeDialog } from '@/platform/screen/dialogQueue';
import { secureStorage } from '@/platform/storage/secureStorage';
import { storage } from '@/platform/storage/storage';
import { store } from '@/store/store';
import { triggerFunction } from './developerFunctions';

// The web dialogs put alerts and sheets into the queue, where the tests can find them.
jest.mock('@/platform/screen/dialogs', () => jest.requireActual('@/platform/screen/dialogs.web'));

/** Takes away what is shown, and gives its title and its message. */
function told() {
  const dialog = currentDialog();
  if (dialog?.kind !== 'alert') throw new Error('Nothing was told');
  // Taken out, so that the next call finds the next message and not this one again.
  removeDialog(dialog.id);
  return [dialog.title, dialog.message];
}

test('clearing the storage takes the tokens along, and says when it fails', async () => {
  const clearSecrets = jest.spyOn(secureStorage, 'clear').mockResolvedValue();
  // One outcome for each of the two runs below: the first succeeds, the second fails.
  jest.spyOn(storage, 'clear').mockResolvedValueOnce().mockRejectedValueOnce(new Error('Full'));
  await triggerFunction('devClearKeyValueStorage');
  expect(told()[0]).toBe('devClearKeyValueStorage(); fonksiyonu başarıyla çalıştırıldı.');
  expect(clearSecrets).toHaveBeenCalledTimes(1);
  await triggerFunction('devClearKeyValueStorage');
  expect(told()).toEqual(['HATA!', 'Full']);
});

test('the last rating moves into the past, and nowhere when the choice is cancelled', async () => {
  // A clock that stands still makes the expected time exact.
  jest.spyOn(Date, 'now').mockReturnValue(10_000_000_000);
  const choose = async (index: number) => {
    await triggerFunction('devSetLatRateUsTime');
    const dialog = currentDialog();
    if (dialog?.kind !== 'sheet') throw new Error('No sheet');
    // The sheet has to go first, since onSelect queues a notice that told() must find.
    removeDialog(dialog.id);
    dialog.onSelect(index);
    return dialog.options[index];
  };
  // Counted from 0, entry 10 of the spans is one month.
  expect(await choose(10)).toBe('1 Ay Önce');
  expect(told()).toEqual(['BAŞARILI!', 'Son Rate Us zamanı ayarlandı.']);
  // An index outside the list stands for a cancelled sheet: nothing is stored and nothing is told.
  await choose(-1);
  expect(currentDialog()).toBeUndefined();
  // A month counts as 30 days of 86,400,000 ms, which makes 2,592,000,000. The value is still that
  // of the first choice.
  expect(store.getState().persistedRate.lastRateUsTime).toBe(10_000_000_000 - 2_592_000_000);
});
