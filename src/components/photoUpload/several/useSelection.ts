import { useRef, useState } from 'react';
import { pickSeveral } from './pickSeveral';
import { addImageToSelection, type ChosenPhoto, fromDevice } from './selection';
import { showUploadLimit } from './showUploadLimit';

type Source = ChosenPhoto['type'];

/** The photos that are to go up, and the source from which more are being chosen. */
export function useSelection() {
  const [selection, setSelection] = useState<readonly ChosenPhoto[]>([]);
  const [openSource, setOpenSource] = useState<Source>();
  const latest = useRef(selection);
  latest.current = selection;

  /** Large photos take their time: by then another source may be open. */
  function add(source: Source, photos: ChosenPhoto[]) {
    setOpenSource((open) => (open === source ? undefined : open));
    const { selection: next, isOverLimit } = addImageToSelection(latest.current, photos);
    setSelection(next);
    if (isOverLimit) showUploadLimit();
  }
  async function chooseSource(source: Source) {
    setOpenSource(source);
    if (source === 'gallery' || source === 'camera')
      add(source, fromDevice(source, await pickSeveral(source)));
  }
  return { selection, setSelection, openSource, chooseSource, add };
}
