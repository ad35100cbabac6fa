/*
 * Shares a picture through the browser's share sheet, or downloads it where files can't be shared.
 * Under test control it stops after the request is recorded.
 */
import { askOutside, testControl } from '../services/recorder';
import type * as phone from './share';

/**
 * Browsers reject with this error when the user closes the sheet, which counts as done.
 */
const isClosed = (failure: unknown) =>
  failure instanceof DOMException && failure.name === 'AbortError';

function download(address: string, name: string) {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
}

/** Browsers that can't share a picture save it. */
export const sharePicture: typeof phone.sharePicture = async (address) => {
  askOutside('share.picture', [address], undefined);
  if (testControl()) return;
  const name = 'velvano.png';
  const picture = await (await fetch(address)).blob();
  const files = [new File([picture], name, { type: picture.type })];
  // Older browsers lack `canShare` altogether, which also leads to the download.
  if (!navigator.canShare?.({ files })) {
    download(address, name);
    return;
  }
  try {
    await navigator.share({ files });
  } catch (failure) {
    if (!isClosed(failure)) throw failure;
  }
};
