import { useCallback } from 'react';
import { View } from 'react-native';
import { useFocusEffect } from '@/navigation/router';
import { elementOf } from '@/platform/screen/elementOf.web';
import { loadLaterFonts } from '@/platform/screen/laterFonts.web';
import type * as phone from './Splash';

/** The page shows the same picture before the app is there. Without its name it is no longer the page's. */
const picture = document.getElementById('opening');
picture?.removeAttribute('id');
picture?.classList.remove('late');

function takeOver(view: View | null) {
  if (picture) elementOf(view)?.append(picture);
}

export const Splash: typeof phone.Splash = () => {
  useFocusEffect(useCallback(() => () => void loadLaterFonts(), []));
  return <View ref={takeOver} />;
};
