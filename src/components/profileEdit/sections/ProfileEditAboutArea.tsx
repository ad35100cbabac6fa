/*
 * Lists the entries of EditAreaAbout as boxes that can be pressed. Each box shows the answer or,
 * while that is missing, a placeholder, and a press passes the entry's fieldName to
 * openEditPanelFunction, which opens the matching question. The component keeps no state: a
 * changed answer appears when a new userEditObject comes in. The fieldName also serves as key and
 * in the testID, so it has to be unique in the list. Of the value only the first element is drawn,
 * and an empty title leaves out its line.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconPencil } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { EditSection } from './EditSection';
import type { SectionProps } from './SectionProps';

/** The member's name, and what they say of themselves and of whom they look for. */
export const ProfileEditAboutArea = ({ userEditObject, openEditPanelFunction }: SectionProps) => (
  <EditSection testID="profile_edit_about_area" title="profile_about">
    <View style={styles.rows}>
      {userEditObject.EditAreaAbout.map(
        ({ fieldName, title, value, placeholder, showPlaceholder }) => (
          <VVButton
            key={fieldName}
            testID={`profile_edit_row_${fieldName}`}
            onPress={() => openEditPanelFunction?.(fieldName)}
            style={styles.box}
          >
            <View style={styles.texts}>
              {title !== '' && <Text style={styles.title}>{title}</Text>}
              <Text style={showPlaceholder ? styles.placeholder : styles.value}>
                {showPlaceholder ? placeholder : value[0]}
              </Text>
            </View>
            <IconPencil size={VVStyle.responsiveSize(20)} color={Colors.LightIconGrey} />
          </VVButton>
        ),
      )}
    </View>
  </EditSection>
);

/**
 * Answer and placeholder share the same small text style; italics and a paler colour alone mark
 * what has not been answered.
 */
const styles = StyleSheet.create({
  rows: { gap: VVStyle.responsiveSize(12) },
  box: {
    flexDirection: 'row',
    gap: VVStyle.responsiveSize(12),
    padding: VVStyle.responsiveSize(16),
    borderWidth: 1,
    borderColor: Colors.GreyStroke,
    borderRadius: VVStyle.responsiveSize(12),
  },
  texts: { flex: 1, gap: VVStyle.responsiveSize(4) },
  title: { ...textStyles.note, color: Colors.VVText3 },
  value: textStyles.small,
  placeholder: { ...textStyles.small, fontStyle: 'italic', color: Colors.VVText3 },
});
