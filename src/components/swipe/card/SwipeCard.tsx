import { memo, useCallback, useRef } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native';
import { api } from '@/api/api';
import { toldByCaller } from '@/api/services/serviceCall';
import type { ProfileRow } from '@/components/profile/page/profileRows';
import type { UserObject } from '@/components/profile/record/UserModels';
import type { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { CardFunctions } from './CardFunctions';
import { cardRows } from './cardRows';
import { SwipePhotoArea } from './SwipePhotoArea';
import { SwipePhotoAreaSuperLikeBar } from './SwipePhotoAreaSuperLikeBar';
import { useCardActions } from './useCardActions';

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

const Section = memo(function Section({ row, user }: { row: ProfileRow; user: UserObject }) {
  return row.draw({ profile: user, refreshFunction: nothing, isFirstPictureLoaded: true });
});

/** The member of the deck whom it is about: the photos with the decisions, and below them the profile. */
export function SwipeCard({
  userObject,
  currentSwipeIndex,
  index,
  functions,
  decision,
  isTouchable,
}: Props) {
  const list = useRef<FlatList<ProfileRow>>(null);
  const reported = useRef<number[]>([]);
  const { actions, isRunning } = useCardActions({
    user: userObject,
    index,
    functions,
    decision,
    scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
  });

  function sendScrollEvent({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { UserId } = userObject;
    if (nativeEvent.contentOffset.y <= scrollThreshold || reported.current.includes(UserId)) return;
    reported.current.push(UserId);
    toldByCaller(() => api.swipe.post.SwipeScrollDown(UserId)).catch(nothing);
  }

  const renderSection = useCallback(
    ({ item }: { item: ProfileRow }) => <Section row={item} user={userObject} />,
    [userObject],
  );
  return (
    <FlatList
      // A new list builds only what is seen at first: the next person is there sooner.
      key={userObject.UserId}
      ref={list}
      testID="swipe_card"
      data={cardRows}
      keyExtractor={({ key }) => key}
      renderItem={renderSection}
      initialNumToRender={3}
      maxToRenderPerBatch={2}
      ListHeaderComponent={
        <>
          <SwipePhotoArea
            userObject={userObject}
            functions={actions}
            isRunning={isRunning}
            index={index}
            active={index === currentSwipeIndex}
          />
          <SwipePhotoAreaSuperLikeBar user={userObject} />
        </>
      }
      contentContainerStyle={!isTouchable && styles.untouchable}
      showsVerticalScrollIndicator={false}
      onScroll={sendScrollEvent}
      scrollEventThrottle={32}
    />
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
