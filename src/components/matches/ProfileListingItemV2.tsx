/*
 * Draws a member with a picture, a name line and a button that takes an earlier decision back.
 * Pressing the member opens the profile; pressing the button looks up the action for the listing
 * type and hands it to act, which asks first, then calls the server, sets the mark and refreshes
 * the list. Unlike ProfileListingItem it has no long press, online dot or badges.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconPersonApprove } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { MemberPicture } from './MemberPicture';
import { NameLine } from './NameLine';
import { listedMember, openProfile } from './openMember';
import { EmptyIProfileListContent, type ProfileListContent } from './ProfileListContent';
import { act, approveAction, type RefreshList } from './rowActions';

type Props = {
  content?: ProfileListContent;
  /** "blocked" and "notinterested" can be taken back. */
  listingType?: string;
  /**
   * Not called when the question is refused or the server call fails.
   */
  refreshList?: RefreshList;
  /** Follows the press that opens the profile. */
  clickFunction?: () => void;
};

const nothing = () => {};

/** A member who was set aside, with the button that takes it back. */
export const ProfileListingItemV2 = memo(function ProfileListingItemV2({
  content = EmptyIProfileListContent,
  listingType = 'profile',
  refreshList = nothing,
  clickFunction = nothing,
}: Props) {
  const { user_id, profile } = content;
  // The request in progress is also read here, to report the button as busy to assistive
  // technology.
  const { running, run } = useOneRequest();
  // Undefined for a type other than the two named above, "profile" included; a press on the button
  // then does nothing.
  const approve = approveAction(listingType);
  const goToProfile = () => {
    openProfile(listedMember(content));
    clickFunction();
  };
  const takeBack = () => {
    // The key holds the user id, for example "approve 7" for member 7. The wait for an answer to
    // the question is part of the running request.
    if (approve) run(`approve ${user_id}`, () => act(approve, content, refreshList));
  };
  // Heard, not seen: it becomes the accessibility label together with the name, because the button
  // shows only an icon.
  const actionText = Language(
    listingType === 'blocked' ? 'three_dot_conversation_unblock' : 'ui_take_back_match',
  );
  // Both buttons stand side by side in the row, so neither press reaches the other.
  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <VVButton testID="listing_item_button" onPress={goToProfile} style={styles.member}>
          <MemberPicture
            url={profile.thumbnail_url_retina}
            userId={user_id}
            size={VVStyle.responsiveSize(58)}
          />
          <View style={styles.name}>
            <NameLine name={profile.name} age={profile.age} />
          </View>
        </VVButton>
        <VVButton
          testID="listing_approve_button"
          accessibilityLabel={`${actionText}, ${profile.name}`}
          aria-busy={running !== undefined}
          onPress={takeBack}
          style={styles.approve}
        >
          <IconPersonApprove size={VVStyle.responsiveSize(28)} color={Colors.VVText4} />
        </VVButton>
      </View>
      <View style={styles.line} />
    </View>
  );
});

/**
 * The icon of 28 leaves 8 on each side as extra room for the finger.
 */
const buttonSize = VVStyle.responsiveSize(44);

/**
 * No height is fixed: the row grows with its tallest part plus 12 above and below. The separator
 * is a view of its own because a border would run the full width instead of 80%.
 */
const styles = StyleSheet.create({
  item: { width: '100%', backgroundColor: Colors.White },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    paddingRight: VVStyle.responsiveSize(12),
  },
  member: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(14),
    paddingVertical: VVStyle.responsiveSize(12),
    paddingLeft: VVStyle.responsiveSize(16),
    userSelect: 'none',
  },
  name: { flex: 1 },
  approve: {
    width: buttonSize,
    height: buttonSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: { width: '80%', height: 1, alignSelf: 'center', backgroundColor: Colors.VVStroke1 },
});
