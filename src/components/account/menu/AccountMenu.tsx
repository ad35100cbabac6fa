/*
 * Lays out the member's hub as a top bar that stays in place over a scrolling column: avatar,
 * tiles, rows, then the product name and version. The avatar, the tiles and the rows fetch their
 * own data, so nothing is passed down to them. What is settled here is the frame: the space at the
 * top, the back button and the footer.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconBack } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateBack } from '@/navigation/NavigationFunctions';
import { useHasWayBack } from '@/navigation/router';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { useStore } from '@/store/store';
import { useSafeArea } from '@/store/useSafeArea';
import { AccountMenuAvatar } from './AccountMenuAvatar';
import { AccountMenuButtonsList } from './AccountMenuButtonsList';
import { AccountMenuConsumablesAndGamification } from './AccountMenuConsumablesAndGamification';

/** The member's own hub: who they are, what they hold, and the way to every area. */
export function AccountMenu() {
  // Goes in as padding on the screen's own view, so the bar starts below the unsafe area while the
  // white background still fills it.
  const { top } = useSafeArea();
  // A stored value in spite of its name, so it is selected and not called.
  const version = useStore(({ persisted }) => persisted.deviceInfo.getVersion);
  // It is the first screen when the one that stood there has been switched off.
  const hasWayBack = useHasWayBack();
  // Called for its effect alone. As a hook it has to run on each render, so it stays above the
  // return and outside any condition.
  useScreenInFront('AccountMenu', '', 'hideTop', false);

  // The top bar is rendered even when there is no back button. Its fixed height keeps the content
  // below in the same place in both cases.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.topBar}>
        {hasWayBack && (
          <VVButton
            testID="account_menu_back_button"
            accessibilityLabel={Language('profile_return')}
            onPress={NavigateBack}
            style={styles.back}
          >
            <IconBack size={VVStyle.responsiveSize(24)} />
          </VVButton>
        )}
      </View>
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={styles.band}>
          <AccountMenuAvatar />
          <AccountMenuConsumablesAndGamification />
        </View>
        <AccountMenuButtonsList />
        <View style={styles.footer}>
          <Text style={styles.product}>Velvano</Text>
          <Text style={styles.product}>{`v${version}`}</Text>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The back button's box is 44 before scaling, as tall as the bar, around an icon of 24, so the
 * area to press is larger than the picture.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  topBar: {
    height: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: VVStyle.responsiveSize(6),
  },
  back: {
    width: VVStyle.responsiveSize(44),
    height: VVStyle.responsiveSize(44),
    alignItems: 'center',
    justifyContent: 'center',
  },
  band: {
    paddingHorizontal: VVStyle.responsiveSize(16),
    gap: VVStyle.responsiveSize(24),
    marginBottom: VVStyle.responsiveSize(12),
  },
  footer: { alignItems: 'center', paddingVertical: VVStyle.responsiveSize(24) },
  product: { ...textStyles.note, color: Colors.VVText3, textAlign: 'center' },
});
