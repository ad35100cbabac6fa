/*
 * Shows the selection controls with sample lists and live state. The lists are built once at
 * module level; the component holds what was chosen and passes it back into the controls, so that
 * a choice can be seen to arrive. The three birthday wheels share one array of row indexes, two
 * further wheels share one month, and the two modal sheets share one job. Other samples are fixed,
 * to show a state such as disabled or selected.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionSheetPicker } from '@/components/user-interface/selects/ActionSheetPicker';
import { RegistrationRadioOption } from '@/components/user-interface/selects/RegistrationRadioOption';
import type { SelectOption } from '@/components/user-interface/selects/SelectOption';
import { ShowGlobalModalSelect } from '@/components/user-interface/selects/ShowGlobalModalSelect';
import { ShowGlobalModalSelectWithSearch } from '@/components/user-interface/selects/ShowGlobalModalSelectWithSearch';
import { VVCustomSelectBox } from '@/components/user-interface/selects/VVCustomSelectBox';
import { WheelPicker } from '@/components/user-interface/selects/WheelPicker';
import { VVGenericButton } from '@/components/user-interface/VVGenericButton';
import { GalleryPiece } from './GalleryPiece';
import { GalleryState } from './GalleryState';

/**
 * Ages 18 to 99: the last index is 81, and 81 + 18 = 99. Name and value are the same number.
 */
const ages = Array.from({ length: 82 }, (_, index) => ({ name: index + 18, value: index + 18 }));
const days = Array.from({ length: 31 }, (_, index) => String(index + 1));
/**
 * Month names come from the platform's German locale, January at index 0. The first of the month
 * is used because that day exists in all twelve; a fixed 31 would roll February over into March.
 */
const months = Array.from({ length: 12 }, (_, month) =>
  new Date(2000, month, 1).toLocaleDateString('de', { month: 'long' }),
);
/**
 * Years run backwards from 2006 at index 0 to 1927 at index 79, so a higher row means an earlier
 * year.
 */
const years = Array.from({ length: 80 }, (_, index) => String(2006 - index));
/**
 * Each value is the position in this list, from 0 for 'Ärztin' to 13 for 'Tischlerin', so
 * inserting a job renumbers those after it. One entry is very long on purpose of layout: it shows
 * how a row copes with text that is wider than usual.
 */
const jobs: SelectOption[] = [
  'Ärztin',
  'Bäcker',
  'Dachdeckerin',
  'Elektriker',
  'Fachkraft für Veranstaltungstechnik und Bühnenbeleuchtung',
  'Gärtnerin',
  'Hebamme',
  'Ingenieur',
  'Lehrerin',
  'Maler',
  'Pflegefachkraft',
  'Richterin',
  'Softwareentwickler',
  'Tischlerin',
].map((text, value) => ({ text, value }));

/** Everything that chooses from a list. */
export function SelectSection() {
  const [age, setAge] = useState<number | null>(30);
  // The empty string stands for no choice here, whereas the age above uses null.
  const [boxAge, setBoxAge] = useState<number | ''>('');
  const [job, setJob] = useState<SelectOption>();
  // Row indexes for day, month and year, not the values themselves: [14, 5, 20] reads as 15, June
  // and 1986. The startIndex of each birthday wheel repeats its number as a literal, so both
  // places have to change together.
  const [birthday, setBirthday] = useState([14, 5, 20]);
  const [month, setMonth] = useState(5);
  // Makes the settle handler for one column. with() returns a changed copy, so React gets a new
  // array and renders again: turn(1)(0) turns [14, 5, 20] into [14, 0, 20], and the line below the
  // wheels then reads January.
  const turn = (column: number) => (row: number) => setBirthday(birthday.with(column, row));
  // The free and the locked month wheel both take their startIndex from month, so settling the
  // first one or pressing the December button, which sets 11, hands a new index to both. The wheel
  // without rows covers the empty list. Each sheet is opened with the job of the current render
  // and reports through setJob, so a choice made in one is what the other opens with; until then
  // the text says 'nothing'.
  return (
    <>
      <GalleryPiece
        name="ActionSheetPicker"
        file="selects/ActionSheetPicker.tsx"
        use="A select field over the system's action sheet."
      >
        <GalleryState name="chosen">
          <ActionSheetPicker
            options={ages}
            selectedValue={age}
            selectedTitle="Mindestalter"
            placeholder="Mindestalter"
            onChange={setAge}
            canCancel
          />
        </GalleryState>
        <GalleryState name="nothing chosen">
          <ActionSheetPicker options={ages} placeholder="Bitte wählen" />
        </GalleryState>
        <GalleryState name="disabled (disableIt)">
          <ActionSheetPicker options={ages} selectedValue={18} selectedTitle="Alter" disableIt />
        </GalleryState>
      </GalleryPiece>
      <GalleryPiece
        name="VVCustomSelectBox"
        file="selects/VVCustomSelectBox.tsx"
        use="A lighter select field with a label that rises."
      >
        <VVCustomSelectBox
          options={ages}
          selectedValue={boxAge}
          placeholder="Alter"
          onChange={({ value }) => setBoxAge(value)}
        />
        <VVCustomSelectBox options={ages} selectedValue={42} placeholder="Alter" />
      </GalleryPiece>
      <GalleryPiece
        name="WheelPicker"
        file="selects/WheelPicker.tsx"
        use="A wheel: swipe, drag, click a row or use the arrow keys. Stands on white."
      >
        <View style={styles.wheels}>
          <View style={styles.day}>
            <WheelPicker rows={days} startIndex={14} onSettle={turn(0)} accessibilityLabel="Tag" />
          </View>
          <View style={styles.month}>
            <WheelPicker
              rows={months}
              startIndex={5}
              onSettle={turn(1)}
              accessibilityLabel="Monat"
            />
          </View>
          <View style={styles.year}>
            <WheelPicker
              rows={years}
              startIndex={20}
              onSettle={turn(2)}
              accessibilityLabel="Jahr"
            />
          </View>
        </View>
        <GalleryState
          name={`settled on ${[days, months, years].map((rows, column) => rows[birthday[column] ?? 0]).join(' ')}`}
        >
          {null}
        </GalleryState>
        <GalleryState name="follows its value; locked; without rows">
          <View style={styles.wheels}>
            <View style={styles.month}>
              <WheelPicker
                rows={months}
                startIndex={month}
                onSettle={setMonth}
                visibleRest={1}
                accessibilityLabel="Lieblingsmonat"
              />
            </View>
            <View style={styles.month}>
              <WheelPicker
                rows={months}
                startIndex={month}
                isLocked
                visibleRest={1}
                accessibilityLabel="Festgelegter Monat"
              />
            </View>
            <View style={styles.day}>
              <WheelPicker rows={[]} visibleRest={1} accessibilityLabel="Ohne Zeilen" />
            </View>
          </View>
          <VVGenericButton title="December" onPress={() => setMonth(11)} />
        </GalleryState>
      </GalleryPiece>
      <GalleryPiece
        name="ShowGlobalModalSelect, ShowGlobalModalSelectWithSearch"
        file="selects/"
        use={`Sheets that choose one option, by wheel or from a searchable list. Chosen: ${job?.text ?? 'nothing'}.`}
      >
        <VVGenericButton
          title="Wheel"
          onPress={() => ShowGlobalModalSelect(jobs, job, 'Beruf', setJob, 3)}
        />
        <VVGenericButton
          title="Searchable list"
          onPress={() => ShowGlobalModalSelectWithSearch(jobs, job, 'Beruf', setJob)}
        />
      </GalleryPiece>
      <GalleryPiece
        name="RegistrationRadioOption"
        file="selects/RegistrationRadioOption.tsx"
        use="One choice of several."
      >
        <RegistrationRadioOption text="Ich möchte Kinder" isSelected onPress={() => {}} />
        <RegistrationRadioOption
          text="Das möchte ich gemeinsam mit meiner zukünftigen Partnerin oder meinem Partner entscheiden"
          isSelected={false}
          onPress={() => {}}
        />
      </GalleryPiece>
    </>
  );
}

/**
 * The columns share the width by weight. In a row 376 wide, two gaps of 8 leave 360, which day,
 * month and year split 2 : 4 : 3 into 80, 160 and 120.
 */
const styles = StyleSheet.create({
  wheels: {
    flexDirection: 'row',
    gap: 8,
  },
  day: {
    flex: 2,
  },
  month: {
    flex: 4,
  },
  year: {
    flex: 3,
  },
});
