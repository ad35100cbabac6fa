import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { Language, type TextKey } from '@/localization/Language';
import { Colors } from './Colors';
import { textStyles } from './textStyles';

/** Milliseconds after which nobody takes a wait for a short one. */
const patience = 3000;

type Props = { text: TextKey; style?: StyleProp<TextStyle> };

/** Says for what a screen waits, once it has been there for a while: show it for as long as the wait lasts. */
export function StillWaiting({ text, style }: Props) {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), patience);
    return () => clearTimeout(timer);
  }, []);
  return (
    isLong && (
      <Text role="status" testID="still_waiting" style={[styles.text, style]}>
        {Language(text)}
      </Text>
    )
  );
}

const styles = StyleSheet.create({
  text: { ...textStyles.small, textAlign: 'center', color: Colors.VVText2 },
});
