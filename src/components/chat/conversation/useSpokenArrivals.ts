import { useEffect, useRef } from 'react';
import { Language } from '@/localization/Language';
import { announce } from '@/platform/screen/announce';
import { GetUserId } from '@/store/session';
import type { ChatBubbleMessage } from './messages';

/** A screen reader says what the other member writes while their chat is open. Newest first. */
export function useSpokenArrivals([newest]: readonly ChatBubbleMessage[]): void {
  const last = useRef(newest?._id);
  useEffect(() => {
    const isArrival = last.current !== undefined && newest && newest._id !== last.current;
    last.current = newest?._id;
    if (isArrival && newest.user._id !== GetUserId())
      announce(`${newest.user.name}: ${newest.text || Language('one_photo')}`);
  }, [newest]);
}
