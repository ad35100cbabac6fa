/*
 * Shows the tree of DeveloperFunctionsMenu one level at a time. The only state is the path of keys
 * that were pressed, and the level on screen is worked out from it on every render. Pressing a
 * group makes the path longer, Back makes it shorter, and pressing an entry with a trigger hands
 * its name to triggerFunction, which tells the outcome itself.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconBack, IconClose } from '@/components/icons/controlIcons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { HeadButton } from '../look/HeadButton';
import { PanelButton } from '../look/PanelButton';
import { PanelPage } from '../look/PanelPage';
import type { PanelViewProps } from '../panelView';
import { DeveloperFunctionsMenu, type MenuItem, usualColor } from './DeveloperFunctionsMenu';
import { triggerFunction } from './developerFunctions';

/** Brings the phone into states for which one would have to wait, and runs functions on demand. */
export function DeveloperFunctions({
  setModalVisibility,
  insets,
  changeDeveloperHelperType,
}: PanelViewProps) {
  // Keys from the root downwards, such as ['appLaunch']; empty at the top level, where no Back
  // button is drawn.
  const [activeAction, setActiveAction] = useState<string[]>([]);
  // Wraps the menu in an item, so that the root can be walked and drawn like any other level. Its
  // empty title leaves the bar blank.
  const top: MenuItem = { title: '', actions: DeveloperFunctionsMenu };
  // Walks down one key at a time: ['rateUs'] goes from top to the item titled "Rate Us". A key
  // that is not found leaves the walk where it is, so there is always a level to draw.
  const level = activeAction.reduce((item, key) => item.actions?.[key] ?? item, top);

  const press = (key: string, { actions, trigger }: MenuItem) => {
    // A group wins over a trigger, and an entry with neither does nothing. The promise can be
    // dropped, as a function that fails is caught and told inside triggerFunction.
    if (actions) setActiveAction([...activeAction, key]);
    else if (trigger) void triggerFunction(trigger);
  };
  return (
    <PanelPage
      title="Developer Functions"
      insets={insets}
      buttons={
        <HeadButton
          label="Close panel"
          Icon={IconClose}
          onPress={() => setModalVisibility(false)}
        />
      }
    >
      <View style={styles.bar}>
        <View style={styles.side}>
          {activeAction.length > 0 && (
            <HeadButton
              label="Back"
              Icon={IconBack}
              onPress={() => setActiveAction(activeAction.slice(0, -1))}
            />
          )}
        </View>
        <Text style={styles.title}>{level.title}</Text>
        <View style={styles.side} />
      </View>
      <ScrollView contentContainerStyle={styles.items}>
        {Object.entries(level.actions ?? {}).map(([key, item]) =>
          item.title === 'separator' ? (
            <View key={key} style={styles.separator} />
          ) : (
            <PanelButton
              key={key}
              title={item.title}
              color={item.color ?? usualColor}
              onPress={() => press(key, item)}
            />
          ),
        )}
      </ScrollView>
      <View style={styles.foot}>
        <PanelButton
          title="Service Requests"
          onPress={() => changeDeveloperHelperType('serviceRequests')}
        />
      </View>
    </PanelPage>
  );
}

/**
 * Both sides of the bar have the same fixed width, with or without the Back button, so the title
 * stays in the middle.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: VVStyle.responsiveSize(6),
  },
  side: { width: VVStyle.responsiveSize(44), height: VVStyle.responsiveSize(44) },
  title: { ...textStyles.strong, flex: 1, textAlign: 'center' },
  items: {
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingBottom: VVStyle.responsiveSize(16),
  },
  separator: { height: 1, backgroundColor: Colors.BorderBlackColor },
  foot: { flexDirection: 'row', padding: VVStyle.responsiveSize(16) },
});
