/*
 * Shows a centred card over a blurred ground, with a title, the member's picture and a body text
 * chosen by the notification key. The key is looked up in approvalTexts, which yields language
 * keys, and these are translated on render. Tapping outside the card and pressing the button both
 * end in onClose; the card keeps no state of its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { BlurredView } from '@/components/user-interface/modals/BlurredView';
import { TapOutsideArea } from '@/components/user-interface/modals/TapOutsideArea';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { GetUserProfilePicture } from '@/store/session';
import { useStore } from '@/store/store';
import { useSafeArea } from '@/store/useSafeArea';
import { type ApprovalKey, approvalTexts } from './approvalTexts';

type Props = { notificationKey?: ApprovalKey; onClose?: () => void };

/**
 * Stands in for a missing onClose, so a press is harmless without one.
 */
const nothing = () => {};

/** A card with the member's own picture between the good news and what it means. */
export function GlobalModalPopupNotifications({
  notificationKey = 'ntf_profile_approval',
  onClose = nothing,
}: Props) {
  const { top, bottom } = useSafeArea();
  // Read through a store subscription, so a picture that changes while the card is open is
  // replaced on it.
  const picture = useStore(GetUserProfilePicture);
  // ApprovalKey is derived from this table, so a key that type-checks has both texts.
  const texts = approvalTexts[notificationKey];
  // The tap area comes before the card, which therefore lies above it and keeps its button
  // pressable. The insets are padding of the ground, so the card is centred in the usable part of
  // the screen.
  return (
    <BlurredView
      blurType="light"
      blurAmount={10}
      style={[styles.ground, { paddingTop: top, paddingBottom: bottom }]}
    >
      <TapOutsideArea onPress={onClose} />
      <View testID="approval_notice" style={styles.card}>
        <Text role="heading" style={styles.title}>
          {Language(texts.title)}
        </Text>
        <View style={styles.ring}>
          <Photo source={picture} style={styles.picture} />
        </View>
        <Text style={styles.body}>{Language(texts.body)}</Text>
        <VVGenericButton
          testID="approval_notice_ok"
          title={Language('ui_ok')}
          style={EVVGenericButtonStyle.default}
          onPress={onClose}
        />
      </View>
    </BlurredView>
  );
}

const pictureSize = VVStyle.responsiveSize(80);
const ring = VVStyle.responsiveSize(6);

/**
 * The ring's radius is half the picture plus the padding. With sizes of 80 and 6 the ring is 92
 * wide and its radius 46, exactly half, so it is a circle; change one size and the sum still
 * holds.
 */
const styles = StyleSheet.create({
  ground: {
    width: '100%',
    height: '100%',
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(16),
  },
  card: {
    alignItems: 'center',
    gap: VVStyle.responsiveSize(20),
    paddingHorizontal: VVStyle.responsiveSize(20),
    paddingVertical: VVStyle.responsiveSize(28),
    borderRadius: VVStyle.responsiveSize(16),
    backgroundColor: Colors.White,
  },
  title: { ...textStyles.title, textAlign: 'center' },
  ring: {
    padding: ring,
    borderRadius: pictureSize / 2 + ring,
    backgroundColor: '#FFB140',
    boxShadow: '0 4px 16px rgba(40, 41, 47, 0.2)',
  },
  picture: { width: pictureSize, height: pictureSize, borderRadius: pictureSize / 2 },
  body: { ...textStyles.body, textAlign: 'center', color: Colors.VVText2 },
});
