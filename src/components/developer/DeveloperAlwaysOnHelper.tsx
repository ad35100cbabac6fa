// Two small pieces that the panel shares with the logged-in area. Loaded from here they need no file of their
// own, for which the first screen of everybody would wait.
import '@/components/user-interface/VVSwitch';
import './DevSettingsClass';
import { type ComponentType, useEffect, useState } from 'react';
import { useStore } from '@/store/store';

/** Hears whether the panel lies over the app's screens. */
type Props = { onOpenChange: (isOpen: boolean) => void };

const pauseBeforeNextTry = 5000;

/** The developer panel above every screen, on phones where a developer has switched it on; loaded only there. */
export function DeveloperAlwaysOnHelper(props: Props) {
  const isShown = useStore(({ persisted }) => persisted.developerSettings.showDevMenu === true);
  const [Panel, setPanel] = useState<ComponentType<Props>>();

  useEffect(() => {
    if (!isShown || Panel) return;
    let isWanted = true;
    let nextTry: ReturnType<typeof setTimeout> | undefined;
    const load = () =>
      import('./panel/DeveloperPanel').then(
        ({ DeveloperPanel }) => {
          if (isWanted) setPanel(() => DeveloperPanel);
        },
        () => {
          if (isWanted) nextTry = setTimeout(load, pauseBeforeNextTry);
        },
      );
    void load();
    return () => {
      isWanted = false;
      clearTimeout(nextTry);
    };
  }, [isShown, Panel]);

  return isShown && Panel ? <Panel {...props} /> : null;
}
