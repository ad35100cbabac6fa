import { useEffect, useState } from 'react';

/** The milliseconds until a moment, told anew each second; at most 0 once it is over. */
export function useTimeLeft(moment: Date): number {
  const end = moment.getTime();
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const tell = () => {
      const time = Date.now();
      setNow(time);
      if (time >= end) clearInterval(timer);
    };
    const timer = setInterval(tell, 1000);
    tell();
    return () => clearInterval(timer);
  }, [end]);
  return end - now;
}
