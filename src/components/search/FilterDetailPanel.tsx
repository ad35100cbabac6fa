/*
 * Shows the choice for one filter, as rows to tap or as two pickers for a range, above a bar that
 * saves or goes back. The choice itself lives in the parent: each change builds a new detail
 * object and hands it up through `onChange`. `onSave` gets no argument, so what is saved is what
 * the parent holds. Once that has succeeded the panel goes back by itself.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionSheetPicker } from '@/components/user-interface/selects/ActionSheetPicker';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import { ChoiceRow } from './ChoiceRow';
import { PanelBar } from './PanelBar';
import { PanelSection } from './PanelSection';
import { PanelTabs } from './PanelTabs';
import { afterTap, type FilterDetailObject } from './searchParameters';

type Props = {
  detail: FilterDetailObject;
  onChange: (detail: FilterDetailObject) => void;
  onBack: () => void;
  /** Rejects when the choice couldn't be saved: then it stays open. */
  onSave: () => Promise<void>;
};

/** The choice for a single filter. Another one can be opened while this one is still being saved. */
export function FilterDetailPanel({ detail, onChange: onChoice, onBack, onSave }: Props) {
  const { running, run } = useOneRequest();
  const isShown = useRef(true);
  useEffect(() => {
    // Set again although the ref starts as true: React can run cleanup and effect once more on the
    // same component, as in Strict Mode, and the ref would otherwise stay false.
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  const save = () =>
    run('save', async () => {
      // A rejection leaves the function here, so `onBack` isn't reached and the choice stays in
      // view.
      await onSave();
      // The member may have gone back and opened another filter during the save. Without this
      // check the end of the old save would close the new panel.
      if (isShown.current) onBack();
    });
  // Changes are ignored while a save runs; otherwise the panel could show a choice that differs
  // from the one being saved.
  const onChange: Props['onChange'] = (changed) => running === undefined && onChoice(changed);
  const tab = `${Language('mobile_search_filter')}: ${detail.title}`;
  return (
    <>
      <PanelTabs tabs={[{ tab: 'detail', title: tab }]} active="detail" />
      <ScrollView
        testID="search_detail_scroll_area"
        scrollEnabled={detail.kind !== 'range'}
        contentContainerStyle={styles.content}
      >
        <PanelSection title={detail.title}>
          {detail.kind === 'range' && <RangeFields detail={detail} onChange={onChange} />}
          {(detail.kind === 'many' || detail.kind === 'one') &&
            detail.answers.map(({ value, text }) => (
              <ChoiceRow
                key={value}
                text={text}
                isChosen={detail.selected.includes(value)}
                isOneOfMany={detail.kind === 'many'}
                testID={`search_answer_${value}`}
                onPress={() =>
                  onChange({ ...detail, selected: afterTap(detail.kind, detail.selected, value) })
                }
              />
            ))}
        </PanelSection>
      </ScrollView>
      <PanelBar
        testID="search_detail"
        onBack={onBack}
        action={{ title: Language('ui_ok'), isRunning: running !== undefined, onPress: save }}
      />
    </>
  );
}

/**
 * `bound` is also the name of the field in the detail that the picker reads and replaces. The
 * order here is the order on the screen.
 */
const bounds: { bound: 'min' | 'max'; title: TextKey }[] = [
  { bound: 'min', title: 'picker_title_minimum' },
  { bound: 'max', title: 'picker_title_maximum' },
];

/**
 * Each picker replaces its own bound and copies the rest: with min 18 and max 30, choosing 25 as
 * the minimum gives 25 and 30. A null from the picker changes nothing.
 */
function RangeFields({
  detail,
  onChange,
}: {
  /**
   * Narrowed to the range kind, since only there can `possible`, `min` and `max` be relied on.
   */
  detail: Extract<FilterDetailObject, { kind: 'range' }>;
  onChange: Props['onChange'];
}) {
  const options = detail.possible.map((value) => ({ name: String(value), value }));
  return (
    <View style={styles.range}>
      {bounds.map(({ bound, title }) => (
        <View key={bound} style={styles.bound}>
          <ActionSheetPicker
            options={options}
            selectedValue={detail[bound]}
            selectedTitle={Language(title)}
            testID={title}
            onChange={(value) => value !== null && onChange({ ...detail, [bound]: value })}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: VVStyle.responsiveSize(24) },
  range: {
    flexDirection: 'row',
    gap: VVStyle.responsiveSize(12),
    paddingTop: VVStyle.responsiveSize(14),
  },
  bound: { flex: 1 },
});
