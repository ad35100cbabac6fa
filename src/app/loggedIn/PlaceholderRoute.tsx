/*
 * Draws a header, an icon and a waiting text for whichever route it is mounted at. The route's
 * name picks the look, and also becomes the current route identifier when the screen gets the
 * focus, so one component can serve many routes.
 */
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  NewIconHelpPage,
  NewIconLikesPage,
  NewIconMessagesPage,
  NewIconNotificationsPage,
  NewIconProfilePreviewPage,
} from '@/components/icons/NewIcons';
import { Colors } from '@/components/user-interface/Colors';
import {
  type HeaderOptions,
  VVGenericHeaderV2,
} from '@/components/user-interface/header/VVGenericHeaderV2';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import {
  NavigationHeaderAndFooterStatusChange,
  SetCurrentRouteIdentifier,
} from '@/navigation/NavigationFunctions';
import { useFocusEffect, useHasWayBack, useRoute } from '@/navigation/router';
import type { AppSettings } from '@/store/appSettings';
import { GetTemporaryAppSettings } from '@/store/appSettingsInForce';

type Look = {
  /**
   * The type is taken from one of the icons, so another one fits only if it accepts the same
   * props.
   */
  Icon: typeof NewIconHelpPage;
  title?: TextKey;
  /**
   * A function and not a fixed object, because the header may depend on settings that are known
   * only at render.
   */
  headerOptions?: (settings: AppSettings) => HeaderOptions;
};

/**
 * The keys are route names. They are plain strings to the compiler, so a misspelled one isn't
 * noticed: that route just gets the usual look.
 */
const looks: Record<string, Look> = {
  Notifications: { Icon: NewIconNotificationsPage, title: 'page_title_notifications' },
  User: { Icon: NewIconProfilePreviewPage },
  GiveFeedback: { Icon: NewIconMessagesPage },
  PersonalityReport: { Icon: NewIconProfilePreviewPage, title: 'ui_character_analysis' },
  HelpCenter: { Icon: NewIconHelpPage, title: 'ios_help_page_title' },
};
const usualLook: Look = { Icon: NewIconLikesPage };

/** Stands at every route whose own screen is still on its way. */
export function PlaceholderRoute() {
  const { name } = useRoute();
  const hasWayBack = useHasWayBack();
  const settings = GetTemporaryAppSettings();
  // A name without an entry, such as Visits, gets the likes icon and no title.
  const { Icon, title, headerOptions } = looks[name] ?? usualLook;
  useFocusEffect(
    useCallback(() => {
      // Runs at each focus and not just at the first mount, so that coming back from another
      // screen sets both again. The callback changes only with the name, which keeps a plain
      // render from repeating it.
      SetCurrentRouteIdentifier(name, '');
      NavigationHeaderAndFooterStatusChange('showBoth');
    }, [name]),
  );
  // The look's own header options are spread last, so they win over the back button set here.
  // Without a title Language isn't asked.
  return (
    <View testID={`placeholder_${name}`} style={styles.screen}>
      <VVGenericHeaderV2
        title={title && Language(title)}
        preferredOptions={{ backButton: hasWayBack, ...headerOptions?.(settings) }}
      />
      <View style={styles.content}>
        <View style={styles.icon}>
          <Icon size={VVStyle.responsiveSize(40)} color={Colors.BrandColor} />
        </View>
        <Text style={styles.text}>{Language('swipe_loading_title')}</Text>
      </View>
    </View>
  );
}

/**
 * The icon's radius of 48 is half its side of 96, which makes its background a circle.
 */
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
});
