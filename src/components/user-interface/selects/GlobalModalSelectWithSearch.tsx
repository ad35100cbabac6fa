/*
 * Lists the options as radio rows under a search field and hands the chosen one to answer from the
 * button at the foot. Two states stay apart: searched decides which rows show, chosen which option
 * will be reported, so a filter that hides the choice doesn't drop it. A press on a row only sets
 * chosen, and closing the sheet calls answer without an option. The list opens two rows above the
 * choice, at row 3 for a choice at index 5, but not before row 0.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconMagnifier } from '@/components/icons/Icons';
import { Language } from '@/localization/Language';
import { Colors } from '../Colors';
import { VVCustomTextInput } from '../inputs/VVCustomTextInput';
import { EVVGenericButtonStyle, VVGenericButton } from '../VVGenericButton';
import { VVStyle } from '../VVStyle';
import { RegistrationRadioOption } from './RegistrationRadioOption';
import type { SelectModalProps, SelectOption } from './SelectOption';
import { SelectSheet } from './SelectSheet';
import { useSelectAnswer } from './useSelectAnswer';

/** Letter case and the dots of the Turkish i make no difference: keyboards of other languages lack them. */
const folded = (text: string) => text.replace(/[İIı]/g, 'i').toLowerCase();

/**
 * Keeps the options whose text contains the search, in their given order. An empty search is
 * contained in every text and so returns the whole list. If nothing matches, the isOther options
 * are returned instead, which is an empty list if there are none.
 */
function matchingOptions(options: SelectOption[], searched: string): SelectOption[] {
  // Both sides must be folded alike: 'IMAM' and 'İmam' both become 'imam'. The letters are
  // replaced before toLowerCase, which would turn İ into an i followed by a separate combining
  // dot.
  const wanted = folded(searched);
  const found = options.filter(({ text }) => folded(text).includes(wanted));
  return found.length > 0 ? found : options.filter(({ isOther }) => isOther);
}

/** The row at the list's upper edge when it opens: the choice shows with its neighbours. */
const firstRow = (options: SelectOption[], chosen: SelectOption | null) =>
  Math.max(0, options.findLastIndex(({ value }) => value === chosen?.value) - 2);

/** A sheet with a list of choices and a search field over it. */
export function GlobalModalSelectWithSearch({
  title,
  options = [],
  selectedOption = null,
  onClose,
  refreshFunction,
}: SelectModalProps) {
  // Starts as the given option and then takes the whole option of the pressed row. Null means no
  // choice, and the button then reads ui_cancel.
  const [chosen, setChosen] = useState(selectedOption);
  const [searched, setSearched] = useState('');
  const shown = useMemo(() => matchingOptions(options, searched), [options, searched]);
  const list = useRef<FlashListRef<SelectOption>>(null);
  const answer = useSelectAnswer(refreshFunction, onClose);
  // Each new search goes back to the top, since an offset from the longer list could lie past the
  // first matches.
  const search = (text: string) => {
    setSearched(text);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };
  // extraData makes the list redraw its rows when the choice changes, which data alone wouldn't
  // show. The keys carry the index because values may repeat and 7 and "7" print alike. 'handled'
  // lets a row take its press while the keyboard is open.
  return (
    <SelectSheet title={title} onClose={() => answer()} isTall>
      <View style={styles.search}>
        <IconMagnifier size={24} />
        <VVCustomTextInput
          style={styles.input}
          placeholder={Language('register_search_occupation')}
          accessibilityLabel={Language('register_search_occupation')}
          placeholderTextColor={Colors.VVText3}
          onChangeText={search}
          autoCorrect={false}
        />
      </View>
      <FlashList
        ref={list}
        data={shown}
        extraData={chosen}
        keyExtractor={({ value }, index) => `${value} ${index}`}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <RegistrationRadioOption
              text={item.text}
              isSelected={item.value === chosen?.value}
              onPress={() => setChosen(item)}
            />
          </View>
        )}
        initialScrollIndex={firstRow(options, selectedOption)}
        maintainVisibleContentPosition={{ disabled: true }}
        style={styles.list}
        contentContainerStyle={styles.rows}
        keyboardShouldPersistTaps="handled"
        accessibilityRole="radiogroup"
      />
      <View style={styles.foot}>
        <VVGenericButton
          title={Language(chosen ? 'ui_select' : 'ui_cancel')}
          style={chosen ? EVVGenericButtonStyle.primary : EVVGenericButtonStyle.default}
          onPress={() => answer(chosen)}
        />
      </View>
    </SelectSheet>
  );
}

/**
 * The list's flex takes the height left between search and foot, so the button stays in view while
 * the rows scroll.
 */
const styles = StyleSheet.create({
  search: {
    height: VVStyle.responsiveSize(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    margin: VVStyle.responsiveSize(24),
    marginTop: VVStyle.responsiveSize(16),
    marginBottom: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(12),
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.GreyFill,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    fontSize: VVStyle.responsiveSize(14),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontRegular,
  },
  list: {
    flex: 1,
  },
  row: {
    paddingBottom: VVStyle.responsiveSize(8),
  },
  rows: {
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingBottom: VVStyle.responsiveSize(8),
  },
  foot: {
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingVertical: VVStyle.responsiveSize(16),
    borderTopWidth: 1,
    borderTopColor: Colors.VVStroke1,
  },
});
