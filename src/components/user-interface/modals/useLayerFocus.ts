import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';
import type { LayerFocus } from '@/platform/screen/layerFocus';

/** A layer takes the focus when it comes, and gives it back as soon as it leaves. */
export function useLayerFocus(
  layer: RefObject<View | null>,
  focus: LayerFocus,
  isLeaving: boolean,
) {
  useEffect(() => {
    if (isLeaving) return;
    if (layer.current) focus.moveTo(layer.current);
    return focus.giveBack;
  }, [layer, focus, isLeaving]);
}
