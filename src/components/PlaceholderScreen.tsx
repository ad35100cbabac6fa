/*
 * Shows a simple page with a header, an icon in the middle and, if asked for, a logout button. On
 * gaining focus it tells the navigation which route is current and asks for both header and
 * footer. The rest is drawn from the props alone, so one component can serve several routes. The
 * logout button opens `LogoutPopup`, which asks before anything happens.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LogoutPopup } from '@/components/account/LogoutPopup';
import { Colors } from '@/components/user-interface/Colors';
import {
  type HeaderOptions,
  VVGenericHeaderV2,
} from '@/components/user-interface/header/VVGenericHeaderV2';
import { VVGenericButton } from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import {
  NavigationHeaderAndFooterStatusChange,
  SetCurrentRouteIdentifier,
} from '@/navigation/NavigationFunctions';
import { GetUserLanguage } from '@/store/session';

/**
 * `name` has two uses: it is reported as the current route, and it is the ending of the screen's
 * testID, so "Chat" gives "placeholder_Chat".
 */
type Props = {
  /** The route's name. */
  name: string;
  title?: string;
  icon: ReactNode;
  headerOptions?: HeaderOptions;
  offersLogout?: boolean;
};

/** Stands in for a page that is on its way. */
export function PlaceholderScreen({
  name,
  title = '',
  icon,
  headerOptions = {},
  offersLogout = false,
}: Props) {
  const navigation = useNavigation();
  // Runs on every focus and not just on mount, because a screen can stay mounted while another one
  // covers it. `useCallback` is needed: a new function at each render would run the effect again
  // while the screen has focus.
  useFocusEffect(
    useCallback(() => {
      SetCurrentRouteIdentifier(name, '');
      NavigationHeaderAndFooterStatusChange('showBoth');
    }, [name]),
  );
  // `headerOptions` is spread after `backButton`, so a caller's own `backButton` wins over what
  // `canGoBack()` says.
  return (
    <View testID={`placeholder_${name}`} style={styles.screen}>
      <VVGenericHeaderV2
        title={title}
        preferredOptions={{ backButton: navigation.canGoBack(), ...headerOptions }}
      />
      <View style={styles.content}>
        <View style={styles.icon}>{icon}</View>
        {/* The only text that says so is a Turkish one. */}
        {GetUserLanguage() === 'turkish' && (
          <Text style={styles.text}>{Language('swipe_loading_title')}</Text>
        )}
        {offersLogout && (
          <View style={styles.logout}>
            <VVGenericButton
              testID="placeholder_logout"
              title={Language('ui_logout')}
              onPress={() => LogoutPopup()}
            />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(20),
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingBottom: VVStyle.responsiveSize(44),
  },
  icon: {
    width: VVStyle.responsiveSize(96),
    height: VVStyle.responsiveSize(96),
    borderRadius: VVStyle.responsiveSize(48),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.PinkFill,
  },
  text: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontMedium,
  },
  logout: { alignSelf: 'stretch', marginTop: VVStyle.responsiveSize(12) },
});
