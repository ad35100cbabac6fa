/*
 * Draws a queued dialog as a menu at the bottom edge: an optional title, a scrolling list of
 * choices and an optional cancel row. Each way out goes through `select`, which removes the dialog
 * from the queue and then reports an index, or -1 when nothing was chosen. As soon as the list and
 * the preselected choice have both been laid out, the list scrolls to bring that choice to its
 * middle.
 */
import { useEffect, useRef } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconBasicCheck } from '@/components/icons/controlIcons';
import { type ActionSheet, type QueuedDialog, removeDialog } from '@/platform/screen/dialogQueue';
import { moveFocusByArrows } from '@/platform/screen/layerFocus';
import { useSafeArea } from '@/store/useSafeArea';
import { Colors } from '../Colors';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';
import { DialogLayer, type DialogPlace } from './DialogLayer';

type Props = DialogPlace & { dialog: QueuedDialog & ActionSheet };

/**
 * Transparent and 240 below its place; handed to DialogLayer as the pose for being away.
 */
const away = { opacity: 0, translateY: 240 };

/** Choices from the bottom edge, with the way out below them. */
export function ActionSheetDialog({ dialog, ...place }: Props) {
  const { top, bottom } = useSafeArea();
  // `cancelText` left undefined draws no cancel row, while an empty string still draws one.
  const { title, options, cancelText, destructiveIndex, selectedIndex } = dialog;
  const menu = useRef<View>(null);
  // Runs once after mounting, when the ref has been filled, and hands back the result of
  // `moveFocusByArrows` as the effect's cleanup.
  useEffect(() => (menu.current ? moveFocusByArrows(menu.current) : undefined), []);
  const list = useRef<ScrollView>(null);
  // A ref and not state, because measurements must outlast a render but shouldn't cause one.
  const layouts = useRef<{ list?: LayoutRectangle; chosen?: LayoutRectangle }>({});
  // Called from two layout events, each bringing one half. Merging them makes their order
  // irrelevant: the first call only stores its half, and the scroll waits for the second. A later
  // layout of either one centres the choice again.
  const showChosen = (layout: typeof layouts.current) => {
    layouts.current = { ...layouts.current, ...layout };
    const { list: room, chosen } = layouts.current;
    if (room && chosen) {
      // Centres the choice: at y 560 and 56 high in a list 300 high, it scrolls to 560 - (300 -
      // 56) / 2 = 438.
      list.current?.scrollTo({ y: chosen.y - (room.height - chosen.height) / 2, animated: false });
    }
  };
  // Makes the handler for one index. The dialog is taken off the queue before `onSelect` runs, so
  // a callback that throws can't keep it there.
  const select = (index: number) => () => {
    removeDialog(dialog.id);
    dialog.onSelect(index);
  };
  // Without a title the menu is named by its choices, such as "Edit, Delete". The bottom padding
  // is the safe area but at least 12: an inset of 34 gives 34, and 0 gives 12.
  return (
    <DialogLayer
      {...place}
      ref={menu}
      role="menu"
      label={title || options.join(', ')}
      onDismiss={select(-1)}
      awayPose={away}
      atBottom
    >
      <View style={[styles.room, { marginTop: top, paddingBottom: Math.max(12, bottom) }]}>
        <View style={[styles.group, styles.choices]}>
          {title && <Text style={styles.title}>{title}</Text>}
          <ScrollView
            ref={list}
            onLayout={({ nativeEvent }) => showChosen({ list: nativeEvent.layout })}
            style={styles.list}
            alwaysBounceVertical={false}
          >
            {options.map((option, index) => {
              // With no `selectedIndex` this is false for every row, so there is no tick, no
              // measuring and no scrolling.
              const isChosen = index === selectedIndex;
              // Only the chosen row reports its layout. The first row gets a line above it only
              // when a title stands there.
              return (
                <VVButton
                  // biome-ignore lint/suspicious/noArrayIndexKey: two choices may read the same, and none moves
                  key={index}
                  role="menuitem"
                  // Phones know the one, browsers the other.
                  aria-selected={isChosen || undefined}
                  {...{ 'aria-current': isChosen || undefined }}
                  onPress={select(index)}
                  onLayout={
                    isChosen
                      ? ({ nativeEvent }) => showChosen({ chosen: nativeEvent.layout })
                      : undefined
                  }
                  style={[styles.choice, (index > 0 || title) && styles.separated]}
                >
                  <Text
                    style={[
                      styles.text,
                      index === destructiveIndex && styles.destructive,
                      isChosen && styles.chosen,
                    ]}
                  >
                    {option}
                  </Text>
                  {isChosen && (
                    <View style={styles.mark}>
                      <IconBasicCheck size={24} color={Colors.BrandBackgroundColor} />
                    </View>
                  )}
                </VVButton>
              );
            })}
          </ScrollView>
        </View>
        {cancelText !== undefined && (
          <VVButton role="menuitem" onPress={select(-1)} style={[styles.group, styles.choice]}>
            <Text style={[styles.text, styles.cancel]}>{cancelText}</Text>
          </VVButton>
        )}
      </View>
    </DialogLayer>
  );
}

/**
 * `room`, `choices` and `list` all have to shrink: if one didn't, a long list would push the
 * cancel row off the screen instead of scrolling. The side padding of 48 in `choice` keeps text
 * clear of the tick, which lies outside the flow and takes 16 + 24 = 40 from the right.
 */
const styles = StyleSheet.create({
  room: {
    flexShrink: 1,
    width: '100%',
    maxWidth: VVStyle.responsiveSize(560),
    gap: VVStyle.responsiveSize(8),
    paddingTop: VVStyle.responsiveSize(24),
    paddingHorizontal: VVStyle.responsiveSize(12),
  },
  group: {
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(20),
    backgroundColor: Colors.White,
  },
  choices: { flexShrink: 1 },
  list: { flexGrow: 0, flexShrink: 1 },
  title: {
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingVertical: VVStyle.responsiveSize(16),
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(18),
    color: Colors.VVText3,
    ...VVStyle.fontWeights.fontMedium,
  },
  choice: {
    minHeight: VVStyle.responsiveSize(56),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(48),
    paddingVertical: VVStyle.responsiveSize(12),
  },
  mark: {
    position: 'absolute',
    right: VVStyle.responsiveSize(16),
  },
  separated: {
    borderTopWidth: 1,
    borderTopColor: Colors.GreyStroke,
  },
  text: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(22),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontMedium,
  },
  destructive: { color: Colors.BrandBackgroundColor },
  chosen: {
    color: Colors.BrandBackgroundColor,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  cancel: {
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontSemiBold,
  },
});
