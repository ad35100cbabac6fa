/*
 * Puts one suggested member on a scrollable card: the photo area, the super like bar and the
 * profile sections. useCardActions turns the deck's functions and its shared request into what the
 * buttons do, and useCardPlace notes the scroll position and finds it again. The component can
 * stay mounted from one member to the next; the key on the ScrollView renews only what is inside,
 * so the refs here may outlive a card and are compared by UserId.
 */
import { useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
} from 'react-native';
import { api } from '@/api/api';
import { toldByCaller } from '@/api/services/serviceCall';
import { ProfileSections } from '@/components/profile/page/ProfileSections';
import type { UserObject } from '@/components/profile/record/UserModels';
import type { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { CardFunctions } from './CardFunctions';
import { cardRows } from './cardRows';
import { SwipePhotoArea } from './SwipePhotoArea';
import { SwipePhotoAreaSuperLikeBar } from './SwipePhotoAreaSuperLikeBar';
import { useCardActions } from './useCardActions';
import { useCardPlace } from './useCardPlace';

type Props = {
  userObject: UserObject;
  currentSwipeIndex: number;
  index: number;
  functions: CardFunctions;
  decision: ReturnType<typeof useOneRequest>;
  /** The second tap of a double tap was meant for the card before. */
  isTouchable: boolean;
};

/** So far down, somebody has begun to read. */
const scrollThreshold = 0.3 * VVStyle.deviceHeight;
const nothing = () => {};

/** The member of the deck whom it is about: the photos with the decisions, and below them the profile. */
export function SwipeCard({
  userObject,
  currentSwipeIndex,
  index,
  functions,
  decision,
  isTouchable,
}: Props) {
  const list = useRef<ScrollView>(null);
  // A remembered place is looked up only when the component mounts. For a later member findAgain
  // meets another UserId, or no place at all, and leaves the card at the top.
  const place = useCardPlace(userObject.UserId, list);
  // The members already reported. It is a ref because adding one must not cause a render.
  const reported = useRef<number[]>([]);
  const { actions, isRunning } = useCardActions({
    user: userObject,
    index,
    functions,
    decision,
    // The list may be gone by the time an answer arrives, hence the optional call.
    scrollToTop: () => list.current?.scrollTo({ y: 0, animated: false }),
  });

  // The place is noted before the early return, so it is also kept for positions that are not
  // reported. With a device height of 800 the threshold is 240: y = 240 sends nothing, y = 241
  // sends one report for this member.
  function sendScrollEvent({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    place.note(nativeEvent);
    const { UserId } = userObject;
    if (nativeEvent.contentOffset.y <= scrollThreshold || reported.current.includes(UserId)) return;
    // Added before the request is sent, so further scroll events can't send it twice. A failed
    // report is therefore not repeated either.
    reported.current.push(UserId);
    toldByCaller(() => api.swipe.post.SwipeScrollDown(UserId)).catch(nothing);
  }

  return (
    <ScrollView
      // The next person begins anew, at the top.
      key={userObject.UserId}
      ref={list}
      testID="swipe_card"
      contentContainerStyle={!isTouchable && styles.untouchable}
      showsVerticalScrollIndicator={false}
      onScroll={sendScrollEvent}
      onContentSizeChange={place.findAgain}
      scrollEventThrottle={32}
    >
      <SwipePhotoArea
        userObject={userObject}
        functions={actions}
        isRunning={isRunning}
        index={index}
        active={index === currentSwipeIndex}
      />
      <SwipePhotoAreaSuperLikeBar user={userObject} />
      <ProfileSections rows={cardRows} profile={userObject} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
