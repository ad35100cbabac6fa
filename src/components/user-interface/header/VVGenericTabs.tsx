/*
 * Draws a horizontally scrolling row of tabs that share the strip's width equally, or take their
 * natural widths when a title doesn't fit. Layout events supply the strip's width and each tab's
 * place; from these the strip scrolls the selected tab towards its middle. The selection itself
 * comes in with the elements, and a press only calls the element's onPress.
 */
import { useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, Text, View } from 'react-native';
import { scrollByMouseAndKeys } from '@/platform/screen/desktopScrolling';
import { Colors } from '../Colors';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';
import { generateVariableNameFromRegularString } from './generateVariableNameFromRegularString';

/**
 * The title is also the React key and the key of the measured place, so it has to be unique within
 * a strip.
 */
type TabElement = {
  title: string;
  onPress: () => void;
  isSelected?: boolean;
  /** An action among the tabs: never shown as selected. */
  isButtonOnly?: boolean;
  hideMe?: boolean;
};

/** The strip of tabs under a header. The caller moves the selection. */
export function VVGenericTabs({ elements = [] }: { elements?: TabElement[] }) {
  const shown = elements.filter(({ hideMe }) => !hideMe);
  const list = useRef<ScrollView>(null);
  // Stays 0 until the first layout; until then nothing is scrolled and no share is set.
  const [width, setWidth] = useState(0);
  // Holds the width and titles for which equal shares proved too narrow, not just a flag, so that
  // a new width or title gets a fresh try.
  const [crowded, setCrowded] = useState('');
  // What scrollByMouseAndKeys returns serves as the effect's cleanup.
  useEffect(() => (list.current ? scrollByMouseAndKeys(list.current) : undefined), []);

  // A tab chosen at the strip's edge, or by a link, comes into full view.
  const places = useRef<Record<string, LayoutRectangle>>({});
  // An element that is only a button is passed over even if it is marked as selected.
  const selected = shown.find(({ isSelected, isButtonOnly }) => isSelected && !isButtonOnly)?.title;
  const showSelected = () => {
    const place = places.current[selected ?? ''];
    // Puts the tab's middle at the strip's middle: a tab at 300, 100 wide, in a strip of 360 gives
    // 300 + (100 - 360) / 2 = 170.
    if (place && width > 0) list.current?.scrollTo({ x: place.x + (place.width - width) / 2 });
  };
  useEffect(showSelected, [selected, width]);

  // Equal widths, unless a title is too long for its share: then every tab is as wide as its title needs.
  const situation = [width, ...shown.map(({ title }) => title)].join('\n');
  // Four tabs in a strip of 360 get at least 90 each. Once crowded, the share is 0 and the titles
  // alone set the widths.
  const share = crowded === situation ? 0 : width / shown.length;
  return (
    <View style={styles.strip} onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
      <ScrollView
        ref={list}
        horizontal
        role="tablist"
        testID="generic_tabs_scroll_view"
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={(content) => {
          // One unit of tolerance keeps rounded widths from counting as crowded. After the switch
          // the share is 0, so this can't set the state again and again.
          if (share > 0 && content > width + 1) setCrowded(situation);
        }}
        contentContainerStyle={styles.row}
      >
        {shown.map(({ title, onPress, isSelected, isButtonOnly }) => {
          const isActive = isSelected === true && !isButtonOnly;
          return (
            <VVButton
              key={title}
              role={isButtonOnly ? 'button' : 'tab'}
              aria-selected={isButtonOnly ? undefined : isActive}
              testID={`generic_tabs_item_${generateVariableNameFromRegularString(title)}`}
              onPress={onPress}
              onLayout={({ nativeEvent }) => {
                places.current[title] = nativeEvent.layout;
                // The effect may run before this tab has been measured, so its layout triggers the
                // scrolling once more.
                if (isActive) showSelected();
              }}
              style={[styles.tab, { minWidth: share }, isActive && styles.activeTab]}
            >
              <Text numberOfLines={1} style={[styles.title, isActive && styles.activeTitle]}>
                {title}
              </Text>
            </VVButton>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    width: '100%',
    backgroundColor: Colors.White,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GreyStroke,
  },
  row: { minWidth: '100%' },
  tab: {
    flexGrow: 1,
    flexShrink: 0,
    height: VVStyle.responsiveSize(44),
    alignItems: 'center',
    justifyContent: 'center',
    // Four German titles fit into a narrow window.
    paddingHorizontal: VVStyle.responsiveSize(9),
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  activeTab: { borderBottomColor: Colors.BrandColor },
  title: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.Black,
    ...VVStyle.fontWeights.fontMedium,
  },
  activeTitle: { color: Colors.BrandColor },
});
