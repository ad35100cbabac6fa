/*
 * Checks that the browser's upload helper makes a real file from a picked record without changing
 * its bytes, and that it fails with the status when the address gives no file.
 */
import { fileUpload } from './fileUpload.web';

const photo = { uri: 'blob:photo', name: 'çay.jpg', type: 'image/jpeg' };

test('in a browser a picked file travels as its bytes, under its name and type', async () => {
  const fetched = jest.spyOn(globalThis, 'fetch');
  // 255 and 128 aren't valid UTF-8 here, so reading the file as text would change them.
  const bytes = Uint8Array.from([0, 255, 13, 10, 128]);
  fetched.mockResolvedValueOnce({ ok: true, blob: async () => new Blob([bytes]) } as Response);
  const file = (await fileUpload(photo)) as File;
  expect([file.name, file.type]).toEqual(['çay.jpg', 'image/jpeg']);
  expect(new Uint8Array(await file.arrayBuffer())).toEqual(bytes);

  fetched.mockResolvedValueOnce({ ok: false, status: 404 } as Response);
  await expect(fileUpload(photo)).rejects.toThrow('404');
});
