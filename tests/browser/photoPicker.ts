import type { Page } from 'playwright-core';

/** A photo as a phone takes it, wider than high. */
export async function realPhoto(page: Page) {
  const drawing = await page.context().newPage();
  await drawing.setViewportSize({ width: 1600, height: 1200 });
  await drawing.setContent('<body style="background:linear-gradient(160deg,#8ecae6,#fb8500)">');
  const buffer = await drawing.screenshot({ type: 'jpeg' });
  await drawing.close();
  return { name: 'ada.jpg', mimeType: 'image/jpeg', buffer };
}

/** Chooses a photo in the upload card that stands open, up to its preview. */
export async function pickFromGallery(page: Page) {
  const photo = await realPhoto(page);
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('photo_upload_source_gallery').click();
  await (await chooser).setFiles(photo);
  await page.getByTestId('photo_crop_choose').click();
  await page.getByTestId('photo_upload_preview').waitFor();
}
