import { useRef, useState } from 'react';
import type { LoginCaller } from '@/store/slices/functions';

/** One request at a time: a press while one runs does nothing, however quickly it comes. */
export function useBusy() {
  const isRunning = useRef(false);
  const [isBusy, showBusy] = useState(false);
  const [caller] = useState<LoginCaller>(() => ({
    setBusy: (busy) => {
      isRunning.current = busy;
      showBusy(busy);
    },
  }));

  /** Runs what a button asks for, unless something is running. */
  const whenFree = (start: () => unknown) => {
    if (!isRunning.current) void start();
  };
  return { isBusy, caller, whenFree };
}
