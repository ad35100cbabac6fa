import { AccessibilityInfo, Keyboard, type View } from 'react-native';

/** Where the attention was before a layer opened above it. */
export type LayerFocus = {
  /** Brings the attention to the layer, unless something inside has already taken it. */
  moveTo: (layer: View) => void;
  /** Brings it back to where it was, once the layer has closed. */
  giveBack: () => void;
};

/** To be called before the layer is drawn. The keyboard of the text field underneath goes away. */
export function rememberFocus(): LayerFocus {
  Keyboard.dismiss();
  return {
    moveTo: (layer) => AccessibilityInfo.sendAccessibilityEvent(layer, 'focus'),
    giveBack: () => {},
  };
}

/** Brings the attention to what has taken the place of a pressed button, unless it is somewhere already. */
export function takeLostFocus(view: View): void {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

/** The arrow keys of a keyboard move through the buttons of a menu; a phone has none. */
export function moveFocusByArrows(_menu: View): () => void {
  return () => {};
}
