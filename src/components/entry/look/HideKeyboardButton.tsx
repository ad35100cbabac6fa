/*
 * Follows Android's keyboard events in a state flag and draws a button that dismisses the keyboard
 * while the flag is set.
 */
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { isAndroid } from '@/platform/platform';
import { HideKeyboardIcon } from './entryIcons';

/** Above the keyboard while it is open. Only Android's keyboards lack such a key. */
export function HideKeyboardButton() {
  // Starts as closed, so a keyboard that is already open at mounting goes unnoticed until its next
  // event.
  const [isKeyboardOpened, setIsKeyboardOpened] = useState(false);

  useEffect(() => {
    // Elsewhere nothing subscribes, the flag stays false and the component draws nothing.
    if (!isAndroid()) return;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsKeyboardOpened(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsKeyboardOpened(false)),
    ];
    // Without this, each mount would leave two listeners behind.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  if (!isKeyboardOpened) return null;
  return (
    <VVButton
      onPress={() => Keyboard.dismiss()}
      accessibilityLabel={Language('ui_ok')}
      style={styles.button}
    >
      <HideKeyboardIcon />
    </VVButton>
  );
}

/**
 * With bottom at 0 it rests on the foot of its container, which EntryScreen fits to the room above
 * the keyboard. Having no lower border and round corners only at the top, it looks attached to the
 * keyboard.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: VVStyle.responsiveSize(20),
    bottom: 0,
    width: VVStyle.responsiveSize(42),
    height: VVStyle.responsiveSize(41),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: Colors.BorderBlackColor,
    borderTopLeftRadius: VVStyle.responsiveSize(8),
    borderTopRightRadius: VVStyle.responsiveSize(8),
  },
});
