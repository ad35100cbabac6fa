import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { openLink } from '@/platform/device/links';
import { contactCard } from './contactCard';

type Props = { testID: string; text: string; address: string };

/** One way to reach the service, in the app that it belongs to. */
export function ContactLink({ testID, text, address }: Props) {
  // A phone without such an app shows nothing.
  const open = () => void openLink(address).catch(() => {});
  return (
    <VVButton
      testID={testID}
      accessibilityRole="link"
      onPress={open}
      style={[contactCard, styles.link]}
    >
      <Text style={styles.text}>{text}</Text>
    </VVButton>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: VVStyle.responsiveSize(52), justifyContent: 'center' },
  text: { ...textStyles.strong, textAlign: 'center', color: Colors.BrandPink },
});
