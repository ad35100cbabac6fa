/*
 * Draws one hobby as a small rounded tag that acts as a checkbox. It takes the same props as the
 * row option plus a keyword for the picture, so a question can use either component in the same
 * place. Whether it is chosen comes from isSelected alone; a press only calls onPress.
 */
import { cloneElement } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ProfileHobbyExporter } from '@/components/facts/features';
import { IconAdd, IconClose } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { CheckboxOptionProps } from './RegistrationCheckboxOption';

/**
 * The keyword is optional; without one ProfileHobbyExporter is asked with an empty string.
 */
type Props = CheckboxOptionProps & { iconKeyword?: string };

const iconSize = VVStyle.responsiveSize(16);

/** A hobby to choose: many fit on a page. */
export function RegistrationCheckboxOptionForHobbies({
  testID,
  onPress,
  isSelected,
  text = '',
  iconKeyword = '',
}: Props) {
  // ProfileHobbyExporter hands back a finished element, so cloneElement is what sets its size to
  // that of the icon at the other end.
  return (
    <VVButton
      testID={testID}
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      accessibilityLabel={text}
      onPress={onPress}
      style={[styles.tag, isSelected && styles.selected]}
    >
      {cloneElement(ProfileHobbyExporter(iconKeyword), { size: iconSize })}
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      {isSelected ? (
        <IconClose size={iconSize} color={Colors.BrandPink} />
      ) : (
        <IconAdd size={iconSize} color={Colors.DarkIconGrey} />
      )}
    </VVButton>
  );
}

/**
 * The border is there in both states, in the colour of the fill until the tag is chosen, so
 * choosing one does not change its size. A long text shrinks and is cut to one line, as the tag
 * may not grow wider than its parent.
 */
const styles = StyleSheet.create({
  tag: {
    maxWidth: '100%',
    height: VVStyle.responsiveSize(30),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(6),
    paddingHorizontal: VVStyle.responsiveSize(10),
    borderWidth: 1,
    borderColor: Colors.GreyFill,
    borderRadius: VVStyle.responsiveSize(15),
    backgroundColor: Colors.GreyFill,
  },
  selected: { borderColor: Colors.BrandPink, backgroundColor: '#FFFAFC' },
  text: { ...textStyles.small, flexShrink: 1 },
});
