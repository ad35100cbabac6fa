import { View } from 'react-native';
import type * as phone from './Splash';

/** The page shows the same picture before the app is there. Without its name it is no longer the page's. */
const picture = document.getElementById('opening');
picture?.removeAttribute('id');

function takeOver(view: View | null) {
  if (picture) (view as unknown as HTMLElement | null)?.append(picture);
}

export const Splash: typeof phone.Splash = () => <View ref={takeOver} />;
