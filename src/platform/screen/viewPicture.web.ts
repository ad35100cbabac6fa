import { domToPng } from 'modern-screenshot';
import { elementOf } from './elementOf.web';
import type * as phone from './viewPicture';

export const fontsAreHere: typeof phone.fontsAreHere = async () => {
  await document.fonts.ready;
};

/** A text that is cut after some lines loses its "…" without the display that computed styles don't tell. */
function keepCutTexts(node: Node) {
  if (!(node instanceof HTMLElement)) return;
  const lines = node.style.getPropertyValue('-webkit-line-clamp');
  if (lines !== '' && lines !== 'none') node.style.display = '-webkit-box';
}

export const takePicture: typeof phone.takePicture = (view, width, height) =>
  domToPng(elementOf(view), {
    width,
    height,
    scale: 1,
    onCloneEachNode: keepCutTexts,
  });
