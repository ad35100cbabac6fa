/*
 * Shows up to two tiles side by side, one for boosts and one for super likes. The app settings
 * decide which of them exist, and the inventory in the store gives the counts. The boost status
 * adds an end time: while it lies ahead, a countdown takes the place of the boost tile's band
 * text.
 */
import { StyleSheet, View } from 'react-native';
import { IconSwipeBoost } from '@/components/icons/Icons';
import { NewIconProfileSuperLike } from '@/components/icons/NewIcons';
import { ShowBoostModal } from '@/components/swipe/ShowBoostModal';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToSwipe } from '@/navigation/NavigationFunctions';
import { GetTemporaryAppSettings } from '@/store/appSettingsInForce';
import { useStore } from '@/store/store';
import { BoostCounterForAccountMenu } from './BoostCounterForAccountMenu';
import { ConsumableTile } from './ConsumableTile';

/** How many boosts and super likes the member holds, and the way to spend one. */
export function AccountMenuConsumablesAndGamification() {
  const settings = GetTemporaryAppSettings();
  // The counts are handed on as they are; the tile itself deals with zero.
  const { remaining_boosts, remaining_superlikes } = useStore(
    ({ temporaryAppState }) => temporaryAppState.userInventory,
  );
  // getTime is called on this without a check, so the store has to hold a Date here even when no
  // boost is running.
  const { expiresAt } = useStore(
    ({ temporaryAppState }) => temporaryAppState.userCurrentBoostStatus,
  );
  // Measured against the device's clock at render. An end that equals the present moment counts as
  // over. When this is false the tile gets false as its child and falls back to its usual text.
  const isBoosted = expiresAt.getTime() > Date.now();
  return (
    <View style={styles.tiles}>
      {settings.boost && (
        <ConsumableTile
          testID="account_menu_boost"
          held={remaining_boosts}
          title={Language('account_menu_consumable_boost')}
          icon={<IconSwipeBoost />}
          color="#7879F1"
          tint="#FAF6FF"
          onPress={ShowBoostModal}
        >
          {isBoosted && <BoostCounterForAccountMenu expiresAt={expiresAt} />}
        </ConsumableTile>
      )}
      {/* Super likes are spent on the card deck. */}
      {settings.superLike && settings.swipe && (
        <ConsumableTile
          testID="account_menu_superlike"
          held={remaining_superlikes}
          title={Language('account_menu_consumable_superlike')}
          icon={<NewIconProfileSuperLike size={VVStyle.responsiveSize(28)} />}
          color={Colors.SuperLikeFill}
          tint="#F4FCFC"
          onPress={NavigateToSwipe}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: VVStyle.responsiveSize(14) },
});
