import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  NewIconAccountMenuPage,
  NewIconAppLogo,
  NewIconBack,
  NewIconNotificationsPage,
  NewIconPreferencesPage,
  NewIconProfilePreviewPage,
  NewIconSearchPage,
  NewIconSwipePage,
} from '@/components/icons/NewIcons';
import { Language } from '@/localization/Language';
import {
  NavigateBack,
  NavigateToAccountMenu,
  NavigateToNotifications,
  NavigateToPreferencesPage,
  NavigateToProfilePreview,
  NavigateToSearch,
  NavigateToSwipe,
} from '@/navigation/NavigationFunctions';
import { useStore } from '@/store/store';
import { Colors } from '../Colors';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';

export type HeaderOptions = Partial<
  Record<
    | 'backButton'
    | 'preferencesButton'
    | 'accountMenuButton'
    | 'swipeButton'
    | 'searchButton'
    | 'notificationsButton'
    | 'profilePreview',
    boolean
  >
> & {
  /** Handed over by the screen: the header knows no feature. */
  boostIndicator?: ReactElement;
};
type Props = { title?: string; preferredOptions?: HeaderOptions };

const iconSize = VVStyle.responsiveSize(24);
/** More letters than this may need a second line between the buttons of a small phone. */
const titleLine = 26;

type ButtonProps = {
  id: string;
  label: string;
  onPress: () => void;
  /** Written before the icon. */
  text?: string;
  children: ReactNode;
};
function HeaderButton({ id, label, onPress, text, children }: ButtonProps) {
  return (
    <VVButton
      testID={id}
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.button, text !== undefined && styles.wideButton]}
    >
      {text !== undefined && (
        <Text numberOfLines={1} style={styles.buttonText}>
          {text}
        </Text>
      )}
      {children}
    </VVButton>
  );
}

/** The header that most screens draw at their top. Without a title it shows the logo. */
export function VVGenericHeaderV2({ title = '', preferredOptions: shows = {} }: Props) {
  const hasCandidates = useStore(
    ({ temporaryAppState: { counts } }) => (counts.count_swipe_candidates ?? 0) > 0,
  );
  const hasNotifications = useStore(
    ({ temporaryAppState: { counts } }) => (counts.count_unseen_notifications ?? 0) > 0,
  );
  const endsEmpty = !(
    shows.profilePreview ||
    shows.boostIndicator ||
    shows.notificationsButton ||
    shows.searchButton
  );
  return (
    <View style={styles.header}>
      {shows.backButton && (
        <HeaderButton
          id="header_back_button"
          label={Language('profile_return')}
          onPress={NavigateBack}
        >
          <NewIconBack size={iconSize} />
        </HeaderButton>
      )}
      {shows.preferencesButton && (
        <HeaderButton
          id="header_preferences_button"
          label={Language('account_menu_preferences')}
          onPress={NavigateToPreferencesPage}
        >
          <NewIconPreferencesPage size={iconSize} />
        </HeaderButton>
      )}
      {shows.accountMenuButton && (
        <HeaderButton
          id="header_account_menu_button"
          label={Language('page_title_account')}
          onPress={NavigateToAccountMenu}
        >
          <NewIconAccountMenuPage size={iconSize} />
        </HeaderButton>
      )}
      <View style={[styles.centre, title === '' ? styles.logoCentre : styles.titleCentre]}>
        {title === '' ? (
          <View testID="header_title_logo" role="heading" aria-label="Velvano">
            <NewIconAppLogo size={VVStyle.responsiveSize(18)} />
          </View>
        ) : (
          <Text
            role="heading"
            testID="header_title_text"
            numberOfLines={2}
            style={[styles.title, title.length > titleLine && styles.longTitle]}
          >
            {title}
          </Text>
        )}
      </View>
      {shows.swipeButton && (
        <HeaderButton
          id="header_swipe_button"
          label={Language('navigation_bar_explore')}
          text={Language('navigation_bar_explore')}
          onPress={NavigateToSwipe}
        >
          <NewIconSwipePage size={iconSize} indicator={hasCandidates} />
        </HeaderButton>
      )}
      {shows.searchButton && (
        <HeaderButton
          id="header_search_button"
          label={Language('page_title_search')}
          text={Language('page_title_search')}
          onPress={NavigateToSearch}
        >
          <NewIconSearchPage size={iconSize} />
        </HeaderButton>
      )}
      {shows.boostIndicator && (
        <View testID="header_boost_indicator" style={styles.button}>
          {shows.boostIndicator}
        </View>
      )}
      {shows.notificationsButton && (
        <HeaderButton
          id="header_notifications_button"
          label={Language('page_title_notifications')}
          onPress={NavigateToNotifications}
        >
          <NewIconNotificationsPage size={iconSize} indicator={hasNotifications} />
        </HeaderButton>
      )}
      {shows.profilePreview && (
        <HeaderButton
          id="header_profile_preview_button"
          label={Language('ui_shortcuts_preview')}
          onPress={NavigateToProfilePreview}
        >
          <NewIconProfilePreviewPage size={iconSize} />
        </HeaderButton>
      )}
      {endsEmpty && <View testID="header_empty_right_button_area" style={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    width: '100%',
    height: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: VVStyle.responsiveSize(6),
    backgroundColor: Colors.White,
  },
  button: {
    minWidth: VVStyle.responsiveSize(44),
    height: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  wideButton: {
    flexShrink: 1,
    gap: VVStyle.responsiveSize(6),
    paddingHorizontal: VVStyle.responsiveSize(8),
  },
  buttonText: {
    flexShrink: 1,
    fontSize: VVStyle.responsiveSize(12),
    lineHeight: VVStyle.responsiveSize(18),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontMedium,
  },
  centre: {
    alignItems: 'center',
    justifyContent: 'center',
  },
  titleCentre: { flex: 1 },
  // In a narrow window the buttons' texts are shortened, never the logo.
  logoCentre: { flexGrow: 1, flexShrink: 0 },
  title: {
    maxWidth: '100%',
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  longTitle: {
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(17),
  },
});
