/*
 * Shows a tile each for phone, Facebook and Instagram, marked as confirmed or still open. The
 * flags are read from ConfitmationBadges on every render, and no state is kept here. An open tile
 * leads to NavigateToAccountSocialMedia, the same place for each of the three, the phone included.
 * A confirmed tile is disabled, so its press leads nowhere.
 */
import { StyleSheet, View } from 'react-native';
import { IconCircleCheck, IconFacebook, IconInstagram, IconPhone } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToAccountSocialMedia } from '@/navigation/NavigationFunctions';
import type { UserEditObject } from '../model/UserEditObject';
import { EditSection } from './EditSection';
import { RingedPlus } from './RingedPlus';

/** What vouches for the member, and what still could. */
export function ProfileEditApproveArea({ userEditObject }: { userEditObject: UserEditObject }) {
  // Each flag settles four things of its tile at once: aria-checked, disabled, the colour of the
  // icon and the mark in the corner.
  const { phone, facebook, instagram } = userEditObject.ConfitmationBadges;
  // The name makes both the key and the testID, as in profile_edit_approve_phone, so it has to
  // stay unique. The label is never drawn: it is there for screen readers, as the tile itself has
  // no text.
  const tiles = [
    { name: 'phone', label: Language('acc_phone_number'), Icon: IconPhone, isConfirmed: phone },
    { name: 'facebook', label: 'Facebook', Icon: IconFacebook, isConfirmed: facebook },
    { name: 'instagram', label: 'Instagram', Icon: IconInstagram, isConfirmed: instagram },
  ];
  // The grey is spread in for open tiles alone. A confirmed one passes no color prop at all, which
  // leaves the icon to its own colours.
  return (
    <EditSection testID="profile_edit_approve_area" title="acc_approve_status">
      <View style={styles.tiles}>
        {tiles.map(({ name, label, Icon, isConfirmed }) => (
          <VVButton
            key={name}
            testID={`profile_edit_approve_${name}`}
            accessibilityLabel={label}
            aria-checked={isConfirmed}
            disabled={isConfirmed}
            onPress={() => NavigateToAccountSocialMedia()}
            style={styles.tile}
          >
            <Icon
              size={VVStyle.responsiveSize(32)}
              {...(!isConfirmed && { color: Colors.LightIconGrey })}
            />
            <View style={styles.mark}>
              {isConfirmed ? (
                <IconCircleCheck size={VVStyle.responsiveSize(22)} color={Colors.ButtonGreen} />
              ) : (
                <RingedPlus />
              )}
            </View>
          </VVButton>
        ))}
      </View>
    </EditSection>
  );
}

/**
 * The mark lies outside the flow and hangs 8 over the top and right edges. The tile's marginTop of
 * 8 makes room for it above, and of the gap of 16 it leaves 8 before the next tile, so these sizes
 * belong together.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: VVStyle.responsiveSize(16) },
  tile: {
    width: VVStyle.responsiveSize(72),
    height: VVStyle.responsiveSize(72),
    marginTop: VVStyle.responsiveSize(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.GreyStroke,
    borderRadius: VVStyle.responsiveSize(12),
  },
  mark: {
    position: 'absolute',
    top: -VVStyle.responsiveSize(8),
    right: -VVStyle.responsiveSize(8),
  },
});
