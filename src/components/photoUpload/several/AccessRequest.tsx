/*
 * Explains why access to another network is needed and offers a button to allow it and one to give
 * up. It asks for no permission itself: both presses go to the caller, which runs the request or
 * closes the panel.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVGenericButton } from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';

/**
 * The sentence on screen begins with source. The Turkish ending differs by name, 'tan after
 * Facebook and 'dan after Instagram, so it can't be added to a bare name by one fixed rule.
 */
type Props = {
  /** In Turkish, with its ending. */
  source: "Facebook'tan" | "Instagram'dan";
  /**
   * Drawn on top of color, so it has to stand out against it; NetworkPanel passes a white
   * Instagram icon for this reason.
   */
  icon: ReactNode;
  /**
   * The background of the allow button. Its label is white, so a light colour would make it
   * unreadable.
   */
  color: string;
  onAllow: () => void;
  /**
   * NetworkPanel passes the same function that closes the whole panel without photos.
   */
  onQuit: () => void;
};

/** Asks the member to let the app see their photos in another network. */
export function AccessRequest({ source, icon, color, onAllow, onQuit }: Props) {
  return (
    <View style={styles.request}>
      <Text style={styles.text}>
        {`${source} fotoğraf yükleyebilmeniz için Velvano'ya erişim izni vermeniz gerekiyor.`}
      </Text>
      <Text style={styles.hint}>Aşağıdaki butona tıklayarak erişim izni verebilirsiniz.</Text>
      <VVButton
        testID="photo_panel_allow"
        accessibilityLabel="Erişim İzni Ver"
        onPress={onAllow}
        style={[styles.allow, { backgroundColor: color }]}
      >
        {icon}
        <Text style={styles.allowText}>Erişim İzni Ver</Text>
      </VVButton>
      <VVGenericButton title="Vazgeç" onPress={onQuit} />
    </View>
  );
}

const styles = StyleSheet.create({
  request: { flex: 1, justifyContent: 'center', gap: VVStyle.responsiveSize(12) },
  text: { ...textStyles.strong, textAlign: 'center' },
  hint: { ...textStyles.small, textAlign: 'center', color: Colors.VVText2 },
  allow: {
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(10),
    marginTop: VVStyle.responsiveSize(12),
    borderRadius: VVStyle.responsiveSize(8),
  },
  allowText: { ...textStyles.label, color: Colors.White },
});
