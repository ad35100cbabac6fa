/*
 * Lays out the gallery as a fixed head with a search field and tabs over a scrolling page of
 * sections. Two pieces of state steer it: the typed text and the chosen section. While the trimmed
 * text is empty, the chosen section is shown alone; otherwise all sections are mounted and receive
 * the words through Searched instead of through props. The store provider encloses the page as
 * well as GlobalModal and DialogHost, so the sections and the layers they open work with the same
 * store.
 */
import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { Colors } from '@/components/user-interface/Colors';
import { DialogHost } from '@/components/user-interface/dialogs/DialogHost';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import { GlobalModal } from '@/components/user-interface/modals/GlobalModal';
import { PagesLayer } from '@/components/user-interface/modals/PagesLayer';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { providedStore } from '@/store/store';
import { AnnouncementSection } from './AnnouncementSection';
import { ButtonSection } from './ButtonSection';
import { FactSection } from './FactSection';
import { IconSection } from './IconSection';
import { InputSection } from './InputSection';
import { ListSection } from './ListSection';
import { ModalSection } from './ModalSection';
import { PictureSection } from './PictureSection';
import { QuoteSection } from './QuoteSection';
import { SelectSection } from './SelectSection';
import { StyleSection } from './StyleSection';
import { Searched } from './searched';

/**
 * Each key serves as tab label, React key and value of the section state. The order of the keys is
 * the order of the tabs and also of the sections during a search. A new section needs only an
 * entry here.
 */
const sections: Record<string, ComponentType> = {
  Buttons: ButtonSection,
  Inputs: InputSection,
  Selects: SelectSection,
  Modals: ModalSection,
  Lists: ListSection,
  Styles: StyleSection,
  Icons: IconSection,
  Facts: FactSection,
  Pictures: PictureSection,
  Quotes: QuoteSection,
  Announcements: AnnouncementSection,
};

/** Every piece that screens are made of, in every state, and every icon; searched by name or purpose. */
export function GalleryPage() {
  // Holds the text as typed. The field gets no value prop, so changing this state from elsewhere
  // would not change what stands in the field.
  const [searched, setSearched] = useState('');
  // Has to start with a key of sections; with another name no tab would be marked and the page
  // would stay empty.
  const [section, setSection] = useState('Buttons');
  // "  Lock " becomes "lock", and a text of spaces alone becomes empty, which counts as no search.
  const words = searched.trim().toLowerCase();
  // A search goes through everything.
  const shown = words === '' ? [section] : Object.keys(sections);
  // The lower ScrollView is keyed by the shown names. Changing the tab, or starting or ending a
  // search, mounts it anew, so it begins at the top and the sections lose their local state.
  // Typing on from "ic" to "ico" leaves the key unchanged, so the page is not rebuilt with each
  // letter. With taps set to "handled", a button on the page reacts to the first tap even while
  // the keyboard is up.
  return (
    <Provider store={providedStore}>
      <PagesLayer>
        <View style={styles.head}>
          <VVCustomTextInput
            style={styles.search}
            placeholder="Search pieces and icons"
            accessibilityLabel="Search pieces and icons"
            placeholderTextColor={Colors.VVText3}
            onChangeText={setSearched}
            autoCorrect={false}
            autoCapitalize="none"
          />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.tabBar}
            contentContainerStyle={styles.tabs}
          >
            {Object.keys(sections).map((name) => {
              // During a search no tab is marked, since the page then belongs to all sections.
              const isShown = words === '' && name === section;
              // Pressing a tab during a search only stores the choice; that section stands alone
              // once the field is emptied.
              return (
                <VVButton
                  key={name}
                  onPress={() => setSection(name)}
                  style={[styles.tab, isShown && styles.shownTab]}
                  accessibilityRole="tab"
                  aria-selected={isShown}
                >
                  <Text style={[styles.tabText, isShown && styles.shownTabText]}>{name}</Text>
                </VVButton>
              );
            })}
          </ScrollView>
        </View>
        <ScrollView
          key={shown.join()}
          contentContainerStyle={styles.page}
          keyboardShouldPersistTaps="handled"
        >
          <Searched value={words}>
            {shown.map((name) => {
              // The capital letter matters: JSX would take a lower-case name for a built-in tag.
              // The check that follows covers a name without an entry.
              const Section = sections[name];
              return Section && <Section key={name} />;
            })}
          </Searched>
        </ScrollView>
      </PagesLayer>
      <GlobalModal />
      <DialogHost />
    </Provider>
  );
}

/**
 * A flexGrow of 0 keeps the tab bar from taking spare height, while 1 on the page stretches its
 * background over the window when a section is short.
 */
const styles = StyleSheet.create({
  head: {
    gap: 12,
    paddingTop: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
    backgroundColor: Colors.White,
  },
  search: {
    height: 44,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 8,
    fontSize: 14,
    color: Colors.VVText1,
    backgroundColor: Colors.GreyFill,
    ...VVStyle.fontWeights.fontRegular,
  },
  tabBar: {
    flexGrow: 0,
  },
  tabs: {
    gap: 8,
    paddingHorizontal: 16,
  },
  tab: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: Colors.GreyFill,
  },
  shownTab: {
    backgroundColor: Colors.BrandColor,
  },
  tabText: {
    fontSize: 13,
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontMedium,
  },
  shownTabText: {
    color: Colors.White,
  },
  page: {
    flexGrow: 1,
    gap: 16,
    padding: 16,
    backgroundColor: Colors.BackgroundGrey,
  },
});
