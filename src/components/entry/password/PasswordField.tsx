/*
 * Adds a show-or-hide button to the common entry field. The text belongs to the caller, while
 * whether it is readable is kept here and starts as hidden on each mount.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { EntryField } from '../look/EntryField';
import { entryLook } from '../look/entryLook';

type Props = ComponentProps<typeof EntryField> & {
  /**
   * When false, the button and the padding reserved for it go, but the shown-or-hidden state is
   * kept.
   */
  hasToggle?: boolean;
  toggleTestID?: string;
};

/** A field whose text is hidden until the member asks to see it. */
export function PasswordField({ hasToggle = true, toggleTestID, ...rest }: Props) {
  const [isSecure, setIsSecure] = useState(true);
  // Names what a press will do, not the present state: hidden text gives 'show_password'.
  const title = Language(isSecure ? 'show_password' : 'hide_password');
  return (
    <View>
      <EntryField {...rest} secureTextEntry={isSecure} style={hasToggle && styles.field} />
      {hasToggle && (
        <VVButton
          onPress={() => setIsSecure(!isSecure)}
          testID={toggleTestID}
          accessibilityLabel={title}
          style={styles.toggle}
        >
          <Text style={styles.title}>{title}</Text>
        </VVButton>
      )}
    </View>
  );
}

/**
 * Used for the button's width and the field's right padding alike, so that typed text ends before
 * the button lying over it.
 */
const toggleWidth = VVStyle.responsiveSize(92);

const styles = StyleSheet.create({
  field: { paddingRight: toggleWidth },
  toggle: {
    position: 'absolute',
    right: 0,
    width: toggleWidth,
    height: entryLook.height,
    paddingRight: VVStyle.responsiveSize(16),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  title: {
    fontSize: VVStyle.responsiveSize(14),
    color: Colors.BrandBackgroundColor,
    ...VVStyle.fontWeights.fontMedium,
  },
});
