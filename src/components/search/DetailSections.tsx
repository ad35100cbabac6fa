/*
 * Lists the filters by category, a section for each category and a row for each filter in it. A
 * press hands the whole variable to `onOpen`, from which the panel for that filter is filled. The
 * text of the present choice comes with the variable, so a row changes only when new categories
 * are passed in.
 */
import { StyleSheet, Text } from 'react-native';
import type { FilterCategory, FilterVariable } from '@/api/records';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { PanelSection } from './PanelSection';
import { panelColor } from './panelColor';
import { panelRow } from './panelRow';

type Props = { categories: FilterCategory[]; onOpen: (variable: FilterVariable) => void };

/**
 * Both names must match: a variable called handicapped in another category is still shown. The
 * category keeps its heading even if nothing else is in it.
 */
const isHidden = (category: string, variable: string) =>
  category === 'life_information' && variable === 'handicapped';

/** The filters that open for a choice, each with what is chosen now. */
export const DetailSections = ({ categories, onOpen }: Props) =>
  categories.map(({ category_name, category_name_text, variables }) => (
    <PanelSection key={category_name} title={category_name_text}>
      {variables
        .filter(({ variable_name }) => !isHidden(category_name, variable_name))
        .map((variable) => (
          <VVButton
            key={variable.variable_name}
            testID={`${category_name}-${variable.variable_name}`}
            onPress={() => onOpen(variable)}
            style={styles.row}
          >
            <Text style={styles.label}>{variable.variable_name_text}</Text>
            <Text numberOfLines={1} style={styles.snippet}>
              {variable.preselected_snippet}
            </Text>
          </VVButton>
        ))}
    </PanelSection>
  ));

/**
 * Label and snippet both shrink when space is short, but the snippet keeps at least 35%: in a row
 * with 300 to share, a long label leaves it 105.
 */
const styles = StyleSheet.create({
  row: { ...panelRow, justifyContent: 'space-between' },
  label: { ...textStyles.small, flexShrink: 1, color: Colors.VVText1 },
  snippet: {
    ...textStyles.small,
    flexShrink: 1,
    minWidth: '35%',
    textAlign: 'right',
    color: panelColor,
    textDecorationLine: 'underline',
  },
});
