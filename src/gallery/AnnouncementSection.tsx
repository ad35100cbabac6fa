/*
 * Shows buttons that open the boost and super like announcements on demand, so that they can be
 * looked at without the situation that normally brings them up. Rendering the section opens
 * nothing; each press calls one function directly, and the section keeps no state of its own.
 */
import { ShowGlobalModalTryBoost } from '@/components/swipe/announcements/ShowGlobalModalTryBoost';
import { ShowGlobalModalTrySuperLike } from '@/components/swipe/announcements/ShowGlobalModalTrySuperLike';
import { EGlobalModalBoostStates, ShowBoostModal } from '@/components/swipe/ShowBoostModal';
import { VVGenericButton } from '@/components/user-interface/VVGenericButton';
import { GalleryPiece } from './GalleryPiece';

/** What tells members about boosts and super likes by itself. */
export function AnnouncementSection() {
  // The gift buttons differ from the others by the argument true. The arrow functions keep
  // whatever onPress may hand over from landing in that parameter.
  return (
    <>
      <GalleryPiece
        name="ShowGlobalModalTrySuperLike, ShowGlobalModalTryBoost"
        file="swipe/announcements/TryThis.tsx"
        use="Presents super likes or boosts as new, or as a gift."
      >
        <VVGenericButton title="New: super likes" onPress={() => ShowGlobalModalTrySuperLike()} />
        <VVGenericButton
          title="A gift: a super like"
          onPress={() => ShowGlobalModalTrySuperLike(true)}
        />
        <VVGenericButton title="New: boosts" onPress={() => ShowGlobalModalTryBoost()} />
        <VVGenericButton title="A gift: a boost" onPress={() => ShowGlobalModalTryBoost(true)} />
      </GalleryPiece>
      <GalleryPiece
        name="ShowBoostModal"
        file="swipe/ShowBoostModal.tsx"
        use="Starts a boost and watches it; this state congratulates on a finished one."
      >
        <VVGenericButton
          title="Finished boost"
          onPress={() => ShowBoostModal(EGlobalModalBoostStates.FINISHED)}
        />
      </GalleryPiece>
    </>
  );
}
