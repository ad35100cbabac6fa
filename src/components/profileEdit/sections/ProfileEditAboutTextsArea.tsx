/*
 * Lists the questions with free text as pressable rows, each showing either the written answer
 * with a pencil or a placeholder with an AddMark, as showPlaceholder decides. The rows come ready
 * made in userEditObject, so nothing is fetched or held here. A press hands the row's fieldName to
 * openEditPanelFunction, and does nothing where that function isn't given. The parts of an answer
 * are joined with nothing between them, so ['ab', 'cd'] reads abcd. The dividing line starts at
 * index 1: three rows get two lines, and the first has none above it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconPencil } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { AddMark } from './AddMark';
import { EditSection } from './EditSection';
import { rowLine } from './rowLine';
import type { SectionProps } from './SectionProps';

/** The questions that are answered in the member's own words. */
export const ProfileEditAboutTextsArea = ({
  userEditObject,
  openEditPanelFunction,
}: SectionProps) => (
  <EditSection testID="profile_edit_about_texts_area" title="edit_about_texts_area_title">
    {userEditObject.EditAreaAboutTextsArea.map(
      ({ fieldName, title, value, placeholder, showPlaceholder }, index) => (
        <VVButton
          key={fieldName}
          testID={`profile_edit_row_${fieldName}`}
          onPress={() => openEditPanelFunction?.(fieldName)}
          style={[styles.row, index > 0 && rowLine]}
        >
          <View style={styles.texts}>
            {title !== '' && <Text style={styles.title}>{title}</Text>}
            <Text style={showPlaceholder ? styles.placeholder : styles.value}>
              {showPlaceholder ? placeholder : value.join('')}
            </Text>
          </View>
          {showPlaceholder ? (
            <AddMark />
          ) : (
            <IconPencil size={VVStyle.responsiveSize(20)} color={Colors.LightIconGrey} />
          )}
        </VVButton>
      ),
    )}
  </EditSection>
);

/**
 * The texts take all the width that the mark leaves, so a long answer wraps instead of pushing the
 * pencil out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    paddingVertical: VVStyle.responsiveSize(12),
  },
  texts: { flex: 1, gap: VVStyle.responsiveSize(4) },
  title: { ...textStyles.small, ...VVStyle.fontWeights.fontMedium },
  value: { ...textStyles.small, color: Colors.VVText2 },
  placeholder: { ...textStyles.small, fontStyle: 'italic', color: Colors.VVText3 },
});
