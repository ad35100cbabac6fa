import { useEffect, useState } from 'react';

/** The milliseconds until a moment, told anew each second; at most 0 once it is over. */
export function useTimeLeft(moment: Date): number {
  const end = moment.getTime();
  const [told, setTold] = useState(() => ({ end, now: Date.now() }));
  // Another moment counts from the present time, not from the one that was told last.
  if (told.end !== end) setTold({ end, now: Date.now() });
  useEffect(() => {
    const tell = () => {
      const time = Date.now();
      setTold({ end, now: time });
      if (time >= end) clearInterval(timer);
    };
    const timer = setInterval(tell, 1000);
    tell();
    return () => clearInterval(timer);
  }, [end]);
  return told.end - told.now;
}
