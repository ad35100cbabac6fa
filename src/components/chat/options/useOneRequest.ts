import { useRef, useState } from 'react';

/**
 * Lets one request run at a time: while one is on its way, further presses do nothing. `running` names it.
 * A failure has been told to the member by then.
 */
export function useOneRequest<Name extends string>() {
  const isRunning = useRef(false);
  const [running, setRunning] = useState<Name>();
  async function run(
    name: Name,
    send: () => Promise<unknown>,
    onSuccess: () => void,
    onFailure: () => void = () => {},
  ): Promise<void> {
    if (isRunning.current) return;
    isRunning.current = true;
    setRunning(name);
    const isDone = await send().then(
      () => true,
      () => false,
    );
    isRunning.current = false;
    setRunning(undefined);
    if (isDone) onSuccess();
    else onFailure();
  }
  return { running, run };
}
