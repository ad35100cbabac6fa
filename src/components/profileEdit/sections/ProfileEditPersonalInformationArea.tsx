/*
 * Lists the facts of a profile as rows of icon, title and either an answer or an AddMark, and
 * hands the fieldName of a pressed row to openEditPanelFunction. While showPlaceholder is set,
 * neither an answer nor an eye is drawn. Otherwise hiddenStatus decides: 'visible' gives the
 * active eye, 'hidden' the inactive one with the answer in grey, and 'notset', which also stands
 * in for a status left out, gives no eye. Of the value only the first entry is shown.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PersonalInformationIcons } from '@/components/facts/personalInformation';
import { IconHide, IconRightArrow } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { AddMark } from './AddMark';
import { EditSection } from './EditSection';
import { rowLine } from './rowLine';
import type { SectionProps } from './SectionProps';

/** The facts about the member; an eye says whether others see them. */
export const ProfileEditPersonalInformationArea = ({
  userEditObject,
  openEditPanelFunction,
}: SectionProps) => (
  <EditSection testID="profile_edit_personal_information_area" title="ui_editprofile_personal">
    {userEditObject.EditAreaPersonalInformation.map(
      ({ fieldName, title, value, showPlaceholder, hiddenStatus = 'notset' }, index) => (
        <VVButton
          key={fieldName}
          testID={`profile_edit_row_${fieldName}`}
          onPress={() => openEditPanelFunction?.(fieldName)}
          style={[styles.row, index > 0 && rowLine]}
        >
          <View style={styles.icon}>{PersonalInformationIcons[fieldName]}</View>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {showPlaceholder ? (
            <AddMark />
          ) : (
            <View style={styles.answer}>
              {hiddenStatus !== 'notset' && (
                <IconHide
                  size={VVStyle.responsiveSize(16)}
                  active={hiddenStatus === 'visible'}
                  color={Colors.LightIconGrey}
                />
              )}
              <Text
                numberOfLines={3}
                style={[styles.value, hiddenStatus === 'hidden' && styles.hidden]}
              >
                {value[0]}
              </Text>
              <IconRightArrow size={VVStyle.responsiveSize(20)} color={Colors.LightIconGrey} />
            </View>
          )}
        </VVButton>
      ),
    )}
  </EditSection>
);

/**
 * Worked out once when the module loads, so a later change of width doesn't alter the gaps. A
 * width of 349 is narrow and 350 is not; narrow rows use gaps of 8 and 3 in place of 12 and 6.
 */
const isNarrow = VVStyle.deviceWidth < 350;

/**
 * The fixed width of the icon keeps the titles in line even where a field has no icon. The title
 * grows and thereby pushes the answer to the right edge. Both answer and value need flexShrink,
 * since React Native shrinks nothing by default: without it a long value would push the arrow out
 * of the row. The height is only a minimum, so an answer of three lines can stretch it.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: VVStyle.responsiveSize(52),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(isNarrow ? 8 : 12),
  },
  icon: { width: VVStyle.responsiveSize(20) },
  // Never cut: an answer that doesn't fit beside it takes another line.
  title: {
    ...textStyles.small,
    flexGrow: 1,
    flexShrink: 0,
    color: Colors.VVText2,
  },
  answer: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(isNarrow ? 3 : 6),
  },
  value: {
    ...textStyles.small,
    ...VVStyle.fontWeights.fontMedium,
    flexShrink: 1,
    textAlign: 'right',
  },
  hidden: { color: Colors.LightIconGrey },
});
