/*
 * Shows a member's facts as a grid of two columns under a section title. The facts are first
 * paired into rows, the rows go through useFewAtOnce, and what it returns is drawn. Each fact sits
 * in a QuotableItem that holds its name, value and icon as the quote, so the same record feeds
 * both the screen and the message.
 */
import { StyleSheet, Text, View } from 'react-native';
import { EQuotingSource } from '@/components/chat/QuoteObject';
import type { PersonalInformationItem } from '@/components/facts/personalInformation';
import { useFewAtOnce } from '@/components/lists/useFewAtOnce';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { QuotableItem } from '../quoting/QuotableItem';
import type { UserObject } from '../record/UserModels';
import { SectionTitle } from './SectionTitle';

/**
 * An odd number of facts leaves the last row without a right side: five facts a to e give [a, b],
 * [c, d] and [e, undefined].
 */
type Row = readonly [PersonalInformationItem, PersonalInformationItem?];

/** Two facts to a row, read from left to right. */
const inRows = (items: readonly PersonalInformationItem[]) =>
  items.flatMap((item, place): Row[] => (place % 2 === 0 ? [[item, items[place + 1]]] : []));

/** The facts of a member's life; each can be asked about. */
export function ProfilePersonalInformation({ user }: { user: UserObject }) {
  // Pairing comes before the hook, so it handles whole rows and the two facts of a pair come
  // together.
  const rows = useFewAtOnce(inRows(user.PersonalInformation), 3);
  // The quote needs text, so the value is made a string there, while the cell draws it as it is.
  const cell = (item: PersonalInformationItem) => (
    <QuotableItem
      key={item.fieldName}
      user={user}
      source={EQuotingSource.profileGeneralInformation}
      item={{
        quotedTitleKeyword: item.fieldName,
        quotedText: String(item.value),
        quotedIcon: item.icon,
        quotedIconKeyword: item.iconKeyword,
      }}
      style={styles.cell}
    >
      <View style={styles.head}>
        {item.icon}
        <Text style={styles.title}>{item.title}</Text>
      </View>
      <Text style={styles.value}>{item.value}</Text>
    </QuotableItem>
  );
  // The empty cell keeps a lone fact at half the width; without it flex: 1 would stretch that fact
  // across the row. Rows take their key from the left fact, so field names must differ within a
  // profile.
  return (
    <View>
      <SectionTitle title={Language('ui_personal_information')} />
      <View style={styles.band}>
        {rows.map(([left, right]) => (
          <View key={left.fieldName} style={styles.row}>
            {cell(left)}
            {right ? cell(right) : <View style={styles.cell} />}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // What shines through between the cells are the lines.
  band: { gap: 1, backgroundColor: Colors.White },
  row: { flexDirection: 'row', gap: 1 },
  cell: {
    flex: 1,
    gap: VVStyle.responsiveSize(4),
    paddingVertical: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(16),
    backgroundColor: Colors.GreyFill,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: VVStyle.responsiveSize(8) },
  title: { ...textStyles.note, flexShrink: 1, color: Colors.VVText3 },
  value: { ...textStyles.small, ...VVStyle.fontWeights.fontMedium },
});
