/*
 * Offers two buttons side by side, one that opens the chat and one that sends a superlike. Both
 * paths can end in the same write function: the first button calls it directly, the second calls
 * it when the member is already superliked and otherwise hands it to the superlike modal. On the
 * viewer's own profile no buttons appear and only the spacer remains.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SendAnalyticalEvent } from '@/analytics/AnalyticsSenders';
import { NewIconProfileMessage, NewIconProfileSuperLike } from '@/components/icons/NewIcons';
import { EGlobalModalSuperlikeStates } from '@/components/swipe/superlike/EGlobalModalSuperlikeStates';
import { ShowSuperlikeModal } from '@/components/swipe/superlike/ShowSuperlikeModal';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useMarked } from '@/member/marks';
import { openChat } from '../openChat';
import { isOwnProfile } from '../record/isOwnProfile';
import type { UserObject } from '../record/UserModels';
import { ProfileSpacer } from './ProfileSpacer';

type ButtonProps = {
  testID: string;
  label: string;
  icon: ReactNode;
  color: string;
  onPress: () => void;
};

/**
 * The colour comes after the shared style in the list, so it's the one thing besides icon and
 * label that sets the two buttons apart.
 */
function WideButton({ testID, label, icon, color, onPress }: ButtonProps) {
  return (
    <VVButton testID={testID} onPress={onPress} style={[styles.button, { backgroundColor: color }]}>
      {icon}
      <Text numberOfLines={2} style={styles.label}>
        {label}
      </Text>
    </VVButton>
  );
}

/** The two ways to begin with a member, below what they say about themselves at a glance. */
export function ProfileSendMessageButton({ user }: { user: UserObject }) {
  // Either source is enough: the mark found under this member's id or the flag on the record. The
  // hook has to stay above the early return, because React needs the same hooks in the same order
  // at each render.
  const isSuperliked = useMarked('superliked', user.UserId, false) || user.IsSuperLike;
  if (isOwnProfile(user)) return <ProfileSpacer />;
  // The second button reaches this too, so a chat opened by way of a superlike is also counted as
  // a click on sending a message.
  function write() {
    SendAnalyticalEvent.profile_send_message_click();
    openChat(user);
  }
  // Someone already superliked isn't offered the modal again; the press goes straight to the chat.
  // Otherwise the modal starts in its loading state and receives write as its callback.
  function superLike() {
    if (isSuperliked) write();
    else ShowSuperlikeModal(user, EGlobalModalSuperlikeStates.LOADING, write);
  }
  return (
    <View>
      <View style={styles.row}>
        <WideButton
          testID="profile_send_message_button"
          label={Language('my_profile_send_message')}
          icon={<NewIconProfileMessage size={VVStyle.responsiveSize(20)} color={Colors.White} />}
          color={Colors.BrandPink}
          onPress={write}
        />
        <WideButton
          testID="profile_send_super_like_button"
          label={Language('account_menu_consumable_superlike')}
          icon={<NewIconProfileSuperLike size={VVStyle.responsiveSize(24)} active />}
          color={Colors.SuperLike}
          onPress={superLike}
        />
      </View>
      <ProfileSpacer />
    </View>
  );
}

/**
 * Equal flex with minWidth: 0 gives both buttons the same width however long their labels are; the
 * label shrinks beside the icon instead of pushing it out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: VVStyle.responsiveSize(12),
    marginTop: VVStyle.responsiveSize(16),
    marginHorizontal: VVStyle.responsiveSize(16),
  },
  button: {
    flex: 1,
    minWidth: 0,
    height: VVStyle.responsiveSize(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(6),
    paddingHorizontal: VVStyle.responsiveSize(6),
    borderRadius: VVStyle.responsiveSize(12),
  },
  label: {
    ...textStyles.label,
    flexShrink: 1,
    // Both stand on one line in every language.
    fontSize: VVStyle.responsiveSize(13),
    color: Colors.White,
  },
});
