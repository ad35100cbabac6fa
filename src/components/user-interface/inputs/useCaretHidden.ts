import { useStore } from '@/store/store';

/** Phones of this maker with this system version stop the app when they draw the caret. */
export const useCaretHidden = () =>
  useStore(
    ({ persisted: { deviceInfo } }) =>
      deviceInfo.getManufacturer === 'Xiaomi' && deviceInfo.getSystemVersion === '10',
  );
