import { isIOS } from '@/platform/platform';
import type { HeaderAndTabMode } from '@/store/slices/functions';

type ContainerParts = { tabBar: boolean; topInset: boolean; bottomInset: boolean };

export const allParts: ContainerParts = { tabBar: true, topInset: true, bottomInset: true };
export const tabBarHeight = 60;

function partsAsked(
  parts: ContainerParts,
  mode: HeaderAndTabMode,
  keepInsets: boolean,
): ContainerParts {
  switch (mode) {
    case 'showBoth':
      return allParts;
    case 'hideBoth':
      return { tabBar: false, topInset: keepInsets, bottomInset: keepInsets };
    case 'hideTop':
      return { ...parts, topInset: keepInsets, bottomInset: true };
    case 'hideBottom':
      return { tabBar: false, topInset: true, bottomInset: keepInsets };
    default:
      return parts;
  }
}

/**
 * Shows and hides what the container draws around a screen. What is asked for stands at once; what is to go
 * stays until the tab bar has slid to its place. The last mode asked for wins.
 */
export function createPartsToggle(
  show: (parts: ContainerParts) => void,
  slideTabBar: (offset: number, duration: number) => void,
) {
  let settled = allParts;
  let asked = allParts;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function settle() {
    settled = asked;
    show(asked);
  }
  return {
    toggle(mode: HeaderAndTabMode, keepInsets = true): void {
      asked = partsAsked(asked, mode, keepInsets);
      const duration = isIOS() ? 300 : 0;
      clearTimeout(timer);
      slideTabBar(asked.tabBar ? 0 : -tabBarHeight, duration);
      if (duration === 0) {
        settle();
        return;
      }
      show({
        tabBar: settled.tabBar || asked.tabBar,
        topInset: settled.topInset || asked.topInset,
        bottomInset: settled.bottomInset || asked.bottomInset,
      });
      timer = setTimeout(settle, duration);
    },
    stop: (): void => clearTimeout(timer),
  };
}
