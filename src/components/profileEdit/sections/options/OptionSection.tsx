/*
 * Shows the chosen options of one field as chips, under a heading with a button that opens the
 * question. The three areas for hobbies, character and life types differ only in the fieldName,
 * options and layout they pass in. The length of options steers everything: none gives an AddMark
 * and no chips, one or more give the edit text with an arrow and the chips below. Nothing is held
 * here, so a changed choice shows once new options are passed.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconRightArrow } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { EditAreaOption } from '../../model/UserEditObject';
import { AddMark } from '../AddMark';
import { EditSection } from '../EditSection';
import type { SectionProps } from '../SectionProps';

type Props = Pick<SectionProps, 'openEditPanelFunction'> & {
  /**
   * Goes into the testIDs, the key of the title and the call that opens the question, so a new
   * name needs a translated title too.
   */
  fieldName: 'hobbies' | 'character_general' | 'life_types';
  /**
   * Each value serves as a React key and has to be unique within the list.
   */
  options: readonly EditAreaOption[];
  /** The chips stand side by side, not each in a line of its own. */
  isWrapping?: boolean;
};

/** What the member has chosen of many, with the button that changes it. */
export function OptionSection({
  fieldName,
  options,
  isWrapping = false,
  openEditPanelFunction,
}: Props) {
  // The const assertion keeps the exact type, so Language and EditSection get one of three known
  // keys and not just a string: 'hobbies' gives profile_edit_titles_hobbies.
  const title = `profile_edit_titles_${fieldName}` as const;
  // With no options this text isn't drawn, as the AddMark takes its place, but screen readers
  // still hear it after the title.
  const action = Language(options.length > 0 ? 'ui_edit_listing_page' : 'edit_placeholder_generic');
  const button = (
    <VVButton
      testID={`profile_edit_row_${fieldName}`}
      accessibilityLabel={`${Language(title)}, ${action}`}
      onPress={() => openEditPanelFunction?.(fieldName)}
      style={styles.button}
    >
      {options.length === 0 ? (
        <AddMark />
      ) : (
        <>
          <Text style={styles.edit}>{action}</Text>
          <IconRightArrow size={VVStyle.responsiveSize(20)} color={Colors.LightIconGrey} />
        </>
      )}
    </VVButton>
  );
  // An empty list leaves out the whole view, and with it the padding above the chips.
  return (
    <EditSection testID={`profile_edit_${fieldName}_area`} title={title} action={button}>
      {options.length > 0 && (
        <View style={[styles.chips, isWrapping && styles.wrapping]}>
          {options.map(({ text, value, icon }) => (
            <View key={value} style={styles.chip}>
              {icon}
              <Text style={styles.text}>{text}</Text>
            </View>
          ))}
        </View>
      )}
    </EditSection>
  );
}

/**
 * Aligning to flex-start keeps each chip as wide as its content when they stand one below the
 * other. The maxWidth of the chip and the flexShrink of its text make a long option wrap inside
 * the chip.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(2),
  },
  edit: { ...textStyles.small, color: Colors.VVText3 },
  chips: {
    alignItems: 'flex-start',
    gap: VVStyle.responsiveSize(8),
    paddingTop: VVStyle.responsiveSize(4),
  },
  wrapping: { flexDirection: 'row', flexWrap: 'wrap' },
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(6),
    paddingHorizontal: VVStyle.responsiveSize(12),
    paddingVertical: VVStyle.responsiveSize(6),
    borderRadius: VVStyle.responsiveSize(16),
    backgroundColor: Colors.GreyFill,
  },
  text: { ...textStyles.small, flexShrink: 1, minWidth: 0 },
});
