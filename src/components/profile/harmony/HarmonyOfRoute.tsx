/*
 * Hands a harmony to a drawing function, from one of two sources. One that came with the route is
 * drawn at once; otherwise LoadedHarmony fetches it for the member named in the route.
 */
import type { ReactNode } from 'react';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { useRecord } from '@/components/lists/useRecord';
import { useRoute } from '@/navigation/router';
import type { HarmonyRoutes } from '@/navigation/routes';
import { memberOf } from '../memberOf';
import { HarmonyObject } from '../record/UserModels';
import { GetUserHarmony } from '../UserActions';

type Draw = { children: (harmony: HarmonyObject) => ReactNode };
type Member = { userId: number; getProfilePointer: string };

/**
 * A component of its own, so the loading hook isn't mounted when the route already has the
 * harmony. A missing id or pointer becomes a rejected promise and takes the same path as a failed
 * request.
 */
function LoadedHarmony({ userId, getProfilePointer, children }: Member & Draw) {
  const loaded = useRecord({ userId, getProfilePointer }, () =>
    userId && getProfilePointer
      ? GetUserHarmony(userId, getProfilePointer)
      : Promise.reject(new Error('Nobody to compare with.')),
  );
  if (loaded.phase === 'loaded') return children(loaded.answer);
  return <NotLoaded testID="harmony" of={loaded} text="error_tryagain_later" />;
}

/** Draws the harmony that the route brings along, or that of the member whom it names. */
export function HarmonyOfRoute({ children }: Draw) {
  // The check is for the class, so a plain object with the same fields isn't drawn but leads to a
  // load.
  const { params } = useRoute<keyof HarmonyRoutes>();
  return params?.harmonyData instanceof HarmonyObject ? (
    children(params.harmonyData)
  ) : (
    <LoadedHarmony {...memberOf(params)}>{children}</LoadedHarmony>
  );
}
