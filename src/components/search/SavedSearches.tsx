/*
 * Lists saved searches, each with a button that runs it and one that deletes it. The list starts
 * from the records passed in and is then kept here. Running hands the stored criteria to the
 * caller, while deleting asks the server first and then drops the row.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { api } from '@/api/api';
import type { SearchRecord } from '@/api/records';
import { IconDelete } from '@/components/icons/Icons';
import { useHasMoved } from '@/components/lists/useHasMoved';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

type Props = { records: SearchRecord[]; onRun: (criteria: string) => void };

/** The member's saved searches, to run or to delete. */
export function SavedSearches({ records, onRun }: Props) {
  // `records` counts for the first render only; later changes of the prop don't reach this state,
  // and deleted rows are not reported to the caller.
  const [savedSearches, setSavedSearches] = useState(records);
  const { run } = useOneRequest();
  // The joined ids are a fingerprint of the rows: deleting 5 from 3, 5 and 8 turns "3,5,8" into
  // "3,8". While the hook reports a move the list takes no touches, since a tap meant for one row
  // could land on the row that slid into its place.
  const hasMoved = useHasMoved(savedSearches.map((record) => record.search_record_id).join());

  const deleteSavedSearches = (id: number) =>
    run(`delete ${id}`, async () => {
      // When this request fails the next line isn't reached, so the row stays in the list.
      await api.search.delete.SearchRecordsRecordId(id);
      // Filtering the current state, not the list of the render in which the tap happened, keeps
      // two overlapping deletions from bringing back each other's row.
      setSavedSearches((current) => current.filter((record) => record.search_record_id !== id));
    });

  // The empty notice also appears once the last row has been deleted, because it looks at the
  // state and not at the prop.
  return (
    <View style={[styles.list, hasMoved && styles.untouchable]}>
      {savedSearches.length === 0 && (
        <Text testID="saved_searches_empty" style={styles.empty}>
          {Language('ui_you_dont_have_saved_search')}
        </Text>
      )}
      {savedSearches.map(({ search_record_id, search_record_name, search_criteria_string }) => (
        <View key={search_record_id} style={styles.row}>
          <VVButton
            testID="saved_search_run"
            onPress={() => onRun(search_criteria_string)}
            style={styles.name}
          >
            <Text numberOfLines={2} style={styles.text}>
              {search_record_name || '–'}
            </Text>
          </VVButton>
          <VVButton
            testID="saved_search_delete"
            accessibilityLabel={`${Language('search_delete_saved')}, ${search_record_name}`}
            onPress={() => deleteSavedSearches(search_record_id)}
            style={styles.delete}
          >
            <IconDelete size={VVStyle.responsiveSize(22)} color={Colors.VVText3} />
          </VVButton>
        </View>
      ))}
    </View>
  );
}

const buttonSize = VVStyle.responsiveSize(44);

const styles = StyleSheet.create({
  list: {
    minHeight: VVStyle.deviceHeight * 0.5,
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingBottom: VVStyle.responsiveSize(20),
  },
  untouchable: { pointerEvents: 'none' },
  empty: {
    ...textStyles.small,
    paddingVertical: VVStyle.responsiveSize(48),
    textAlign: 'center',
    color: Colors.VVText2,
  },
  row: {
    minHeight: VVStyle.responsiveSize(56),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
  },
  name: { flex: 1, minHeight: buttonSize, justifyContent: 'center' },
  text: { ...textStyles.strong, fontSize: VVStyle.responsiveSize(15) },
  delete: {
    width: buttonSize,
    height: buttonSize,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: VVStyle.responsiveSize(-10),
  },
});
