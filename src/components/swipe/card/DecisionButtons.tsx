import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconSwipeDislike, IconSwipeLike, IconSwipeUndo } from '@/components/icons/Icons';
import { NewIconProfileSuperLike } from '@/components/icons/NewIcons';
import { PhotoButton } from '@/components/profile/photos/over/PhotoButton';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import type { CardActions, Decision } from './CardFunctions';

type Props = {
  functions: CardActions;
  isRunning: (kind: Decision) => boolean;
  canUndo: boolean;
  isActive: boolean;
};

type Look = {
  kind: Decision;
  testID: string;
  label: TextKey;
  size: number;
  /** Fills the button while its request runs; the icon is white then. */
  fill: string;
  icon: (color: string | undefined) => ReactNode;
};

const looks: Look[] = [
  {
    kind: 'undo',
    testID: 'swipe_undo_button',
    label: 'swipe_undo',
    size: 50,
    fill: '#FFE9B0',
    icon: () => <IconSwipeUndo size={VVStyle.responsiveSize(28)} />,
  },
  {
    kind: 'swipeLeft',
    testID: 'swipe_left_button',
    label: 'swipe_pass',
    size: 70,
    fill: Colors.VVText3,
    icon: (color) => <IconSwipeDislike size={VVStyle.responsiveSize(36)} color={color} />,
  },
  {
    kind: 'swipeRight',
    testID: 'swipe_right_button',
    label: 'profile_like',
    size: 70,
    fill: Colors.BrandPink,
    icon: (color) => <IconSwipeLike size={VVStyle.responsiveSize(40)} color={color} />,
  },
  {
    kind: 'superLike',
    testID: 'swipe_super_like_button',
    label: 'account_menu_consumable_superlike',
    size: 50,
    fill: Colors.SuperLike,
    icon: (color) => <NewIconProfileSuperLike size={VVStyle.responsiveSize(30)} active={!!color} />,
  },
];

/** The four decisions about a card. The pressed one stays coloured until its answer is there. */
export function DecisionButtons({ functions, isRunning, canUndo, isActive }: Props) {
  return (
    <View style={[styles.row, !isActive && styles.inactive]}>
      {looks.map(({ kind, testID, label, size, fill, icon }) => {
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
  );
}

const styles = StyleSheet.create({
  row: {
    height: VVStyle.responsiveSize(70),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    pointerEvents: 'box-none',
  },
  inactive: { opacity: 0.3 },
  place: { width: VVStyle.responsiveSize(50) },
});
