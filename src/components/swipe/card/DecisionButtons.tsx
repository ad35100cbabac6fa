/*
 * Draws the row of decision buttons and, while one of their requests runs, a text above it that
 * says what is being waited for. What differs between the buttons stands in the looks table, whose
 * order is the order on screen. There is no state of its own here: what runs, what can be undone
 * and what a press does come in through the props, and the open modals from their hook.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconSwipeDislike, IconSwipeLike, IconSwipeUndo } from '@/components/icons/Icons';
import { NewIconProfileSuperLike } from '@/components/icons/NewIcons';
import { PhotoButton } from '@/components/profile/photos/over/PhotoButton';
import { Colors } from '@/components/user-interface/Colors';
import { topModal } from '@/components/user-interface/modals/modalStack';
import { useOpenModals } from '@/components/user-interface/modals/openModals';
import { StillWaiting } from '@/components/user-interface/StillWaiting';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import type { CardActions, Decision } from './CardFunctions';

type Props = {
  functions: CardActions;
  /**
   * Asked for each kind on every render; a yes colours that button and brings up its waiting text.
   */
  isRunning: (kind: Decision) => boolean;
  canUndo: boolean;
  /**
   * Only dims the row to an opacity of 0.3. The buttons keep their onPress, so this is no lock.
   */
  isActive: boolean;
};

type Look = {
  kind: Decision;
  testID: string;
  /**
   * This and the waiting text are keys, not finished texts. They are translated at render, so the
   * table can be built once at import.
   */
  label: TextKey;
  waiting: TextKey;
  size: number;
  /** Fills the button while its request runs; the icon is white then. */
  fill: string;
  /**
   * Gets white while the button is busy and undefined otherwise, which leaves the colour to the
   * icon.
   */
  icon: (color: string | undefined) => ReactNode;
};

const looks: Look[] = [
  {
    kind: 'undo',
    testID: 'swipe_undo_button',
    label: 'swipe_undo',
    waiting: 'swipe_waiting_undo',
    size: 50,
    fill: '#FFE9B0',
    // The colour is ignored, so during an undo only the fill behind this icon changes.
    icon: () => <IconSwipeUndo size={VVStyle.responsiveSize(28)} />,
  },
  {
    kind: 'swipeLeft',
    testID: 'swipe_left_button',
    label: 'swipe_pass',
    waiting: 'swipe_waiting_pass',
    size: 70,
    fill: Colors.VVText3,
    icon: (color) => <IconSwipeDislike size={VVStyle.responsiveSize(36)} color={color} />,
  },
  {
    kind: 'swipeRight',
    testID: 'swipe_right_button',
    label: 'profile_like',
    waiting: 'swipe_waiting_like',
    size: 70,
    fill: Colors.BrandPink,
    icon: (color) => <IconSwipeLike size={VVStyle.responsiveSize(40)} color={color} />,
  },
  {
    kind: 'superLike',
    testID: 'swipe_super_like_button',
    label: 'account_menu_consumable_superlike',
    waiting: 'swipe_waiting_superlike',
    size: 50,
    fill: Colors.SuperLike,
    // This icon is given a switch instead of a colour: white turns into true, undefined into
    // false.
    icon: (color) => <NewIconProfileSuperLike size={VVStyle.responsiveSize(30)} active={!!color} />,
  },
];

/** The four decisions about a card. The pressed one stays coloured until its answer is there. */
export function DecisionButtons({ functions, isRunning, canUndo, isActive }: Props) {
  // Takes the first running kind in the order of the table, or undefined when nothing runs and no
  // text is needed.
  const awaited = looks.find(({ kind }) => isRunning(kind));
  // In the super like's sheet nothing waits but the member.
  const isCovered = topModal(useOpenModals()) !== undefined;
  return (
    <>
      {awaited && !isCovered && <StillWaiting text={awaited.waiting} style={styles.waiting} />}
      <View style={[styles.row, !isActive && styles.inactive]}>
        {looks.map(({ kind, testID, label, size, fill, icon }) => {
          // An empty view of the same width, 50, stands in for the undo button. Without it the row
          // would spread three buttons instead of four, and they would move as soon as undo
          // becomes possible.
          if (kind === 'undo' && !canUndo) return <View key={kind} style={styles.place} />;
          const isBusy = isRunning(kind);
          return (
            <PhotoButton
              key={kind}
              testID={testID}
              label={Language(label)}
              size={size}
              color={isBusy ? fill : Colors.White}
              isBusy={isBusy}
              onPress={functions[kind]}
            >
              {icon(isBusy ? Colors.White : undefined)}
            </PhotoButton>
          );
        })}
      </View>
    </>
  );
}

/**
 * The row is as high as its largest buttons, 70, and the smaller ones of 50 are centred in it.
 * With box-none, touches between the buttons go to what lies beneath.
 */
const styles = StyleSheet.create({
  row: {
    height: VVStyle.responsiveSize(70),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    pointerEvents: 'box-none',
  },
  inactive: { opacity: 0.3 },
  waiting: {
    alignSelf: 'center',
    paddingHorizontal: VVStyle.responsiveSize(12),
    paddingVertical: VVStyle.responsiveSize(6),
    borderRadius: VVStyle.responsiveSize(16),
    overflow: 'hidden',
    color: Colors.White,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  place: { width: VVStyle.responsiveSize(50) },
});
