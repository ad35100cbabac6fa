/*
 * Frames the settings screens with a title, a close button and a tab bar, and shows the content of
 * one tab at a time. The chosen tab is the only state held here; the contents take no props and
 * get their values for themselves. Closing does not shut the panel but goes back to the request
 * list.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconClose } from '@/components/icons/controlIcons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { HeadButton } from '../look/HeadButton';
import { PanelPage } from '../look/PanelPage';
import type { PanelViewProps } from '../panelView';
import { DeveloperSettingsAppSettingsSelector } from './DeveloperSettingsAppSettingsSelector';
import { DeveloperSettingsMain } from './DeveloperSettingsMain';

/**
 * To add a tab, add an entry: the bar, the Tab type and the content shown all come from this
 * object, and the order of its keys is the order on the screen.
 */
const tabs = {
  main: { title: 'Main', Content: DeveloperSettingsMain },
  appSettingsSelector: { title: 'App Settings', Content: DeveloperSettingsAppSettingsSelector },
};
type Tab = keyof typeof tabs;

/** What a developer can set; each control keeps its value at once. */
export function DeveloperSettings({
  insets,
  changeDeveloperHelperType,
}: Pick<PanelViewProps, 'insets' | 'changeDeveloperHelperType'>) {
  // The choice lives only as long as this component is mounted, so the settings open on the main
  // tab each time.
  const [selected, setSelected] = useState<Tab>('main');
  // The capital letter matters: JSX would take a lower-case name for a built-in element. Changing
  // the tab swaps the component type, so React unmounts the old content and any state inside it is
  // lost.
  const { Content } = tabs[selected];
  return (
    <PanelPage
      title="Developer Settings"
      insets={insets}
      buttons={
        <HeadButton
          label="Close settings"
          Icon={IconClose}
          onPress={() => changeDeveloperHelperType('serviceRequests')}
        />
      }
    >
      <View role="tablist" style={styles.tabs}>
        {(Object.keys(tabs) as Tab[]).map((tab) => (
          <VVButton
            key={tab}
            onPress={() => setSelected(tab)}
            accessibilityRole="tab"
            aria-selected={tab === selected}
            style={[styles.tab, tab === selected && styles.selected]}
          >
            <Text style={textStyles.label}>{tabs[tab].title}</Text>
          </VVButton>
        ))}
      </View>
      <Content />
    </PanelPage>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    padding: VVStyle.responsiveSize(4),
    backgroundColor: Colors.GreyFill,
  },
  tab: {
    flex: 1,
    minHeight: VVStyle.responsiveSize(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: VVStyle.responsiveSize(6),
  },
  selected: { backgroundColor: Colors.White },
});
