/*
 * Draws the bar above a profile: the way back, the name in the centre, and a message button and a
 * menu where they apply. The state and the data at hand decide the centre: a spinner alone, a name
 * known beforehand with the spinner behind it, or the loaded name with its activity. The service
 * account is a case of its own: it counts as verified, shows no age or activity, and gets neither
 * message button nor menu. Nothing is kept here; the parent passes a new state as the page scrolls
 * or loads.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { serviceAccountId } from '@/api/serviceAccount';
import { activityOf } from '@/components/icons/activityOf';
import {
  IconActivity,
  IconBack,
  IconProfileHeaderMessage,
  IconVerified,
} from '@/components/icons/Icons';
import { NewIconFeedThreeDot } from '@/components/icons/NewIcons';
import { Colors } from '@/components/user-interface/Colors';
import { TestIDs } from '@/components/user-interface/testIdentifiers/TestIDs';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateBack } from '@/navigation/NavigationFunctions';
import { useSafeArea } from '@/store/useSafeArea';
import { openChat } from '../openChat';
import type { PrefetchedProfile } from '../photos/ProfilePhotoArea';
import { isOwnProfile } from '../record/isOwnProfile';
import type { UserObject } from '../record/UserModels';
import { hasThreeDotOptions, ProfileThreeDot } from './ProfileThreeDot';

type Props = {
  /**
   * While this is null the loaded name, the message button and the menu are left out, but the back
   * button still works.
   */
  profile: UserObject | null;
  /**
   * Handed on to the three-dot menu; does nothing if left out.
   */
  refreshFunction?: () => void;
  /** "message" once the buttons on the photo have scrolled away. */
  state?: 'normal' | 'message' | 'loading';
  /**
   * Name and age known before the profile itself; used only while the state is "loading".
   */
  prefetchedData?: PrefetchedProfile | null;
};

function Activity({ profile: { LastActivityText, OnlineStatus } }: { profile: UserObject }) {
  // May give nothing, and then the text stands without an icon.
  const status = activityOf(OnlineStatus);
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.activity}>
        {LastActivityText}
      </Text>
      {status && <IconActivity size={VVStyle.responsiveSize(12)} status={status} />}
    </View>
  );
}

/**
 * Also the width of the empty box before the name, so both sides weigh the same.
 */
const badgeSize = VVStyle.responsiveSize(16);
/**
 * One element for both loading layouts; React elements don't change, so it can be used in more
 * than one place.
 */
const spinner = <ActivityIndicator size="small" color={Colors.LightIconGrey} />;

function NameLine({
  name,
  age,
  children,
}: {
  name: string;
  /**
   * Null, 0 or an absent age leaves out the comma too. Boolean matters for 0, which would
   * otherwise be rendered as bare text outside a Text, and React Native doesn't allow that.
   */
  age?: string | number | null;
  /** Stands behind the name and leaves it in the middle. */
  children?: ReactNode;
}) {
  // The age is a Text of its own beside the name, so a long name is cut while the age stays whole.
  // A false or missing child leaves out the badge and the empty box that balances it.
  return (
    <View style={styles.line}>
      {children && <View style={styles.badge} />}
      <Text testID="profile_header_name" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {Boolean(age) && <Text style={styles.age}>{`, ${age}`}</Text>}
      {children && <View style={styles.badge}>{children}</View>}
    </View>
  );
}

/** Whose profile this is, and the ways out of it. Stays while the profile scrolls. */
export function ProfileHeader({
  profile,
  refreshFunction = () => {},
  state = 'normal',
  prefetchedData = null,
}: Props) {
  // Becomes padding of the header and not a margin, so its white background reaches up behind the
  // status bar.
  const { top } = useSafeArea();
  // Without a profile this compares undefined with the account's id and is false.
  const isService = profile?.UserId === serviceAccountId;
  const isVerified = profile?.IsVerifiedProfile || isService;
  // The last place is filled even without a menu: an empty box of a button's size balances the
  // back button and keeps the name in the middle. The message button has no such box, so the
  // centre gets narrower when it appears.
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <VVButton
        testID="header_back_button"
        accessibilityLabel={Language('profile_return')}
        onPress={NavigateBack}
        style={styles.button}
      >
        <IconBack />
      </VVButton>
      <View style={styles.centre}>
        {state === 'loading' && !prefetchedData && spinner}
        {state === 'loading' && prefetchedData && (
          <>
            <NameLine name={prefetchedData.name} age={prefetchedData.age}>
              {spinner}
            </NameLine>
            {/* The name doesn't move when the line below it comes. */}
            <Text style={styles.activity}> </Text>
          </>
        )}
        {state !== 'loading' && profile && (
          <>
            <NameLine name={profile.Name} age={isService ? null : profile.Age}>
              {isVerified && <IconVerified size={badgeSize} active />}
            </NameLine>
            {!isService && <Activity profile={profile} />}
          </>
        )}
      </View>
      {state === 'message' && profile && !isService && !isOwnProfile(profile) && (
        <VVButton
          testID="profile_header_message_button"
          accessibilityLabel={Language('my_profile_send_message')}
          onPress={() => openChat(profile)}
          style={styles.button}
        >
          <View style={styles.message}>
            <IconProfileHeaderMessage />
          </View>
        </VVButton>
      )}
      {state !== 'loading' && profile && !isService && hasThreeDotOptions(profile) ? (
        <VVButton
          testID={TestIDs.USER_ACTIONS.BUTTONS.PROFILE_THREE_DOTS}
          accessibilityLabel={Language('more_options')}
          onPress={() => ProfileThreeDot(profile, refreshFunction)}
          style={styles.button}
        >
          <NewIconFeedThreeDot />
        </VVButton>
      ) : (
        <View style={styles.button} />
      )}
    </View>
  );
}

/**
 * The negative margin of the age takes back the line's gap, so the comma follows the name
 * directly. minWidth: 0 lets the centre get narrower than its content on the web; otherwise a long
 * name would push the buttons out. The fixed line height makes the blank line shown while loading
 * as high as the activity that replaces it.
 */
const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: VVStyle.responsiveSize(6),
    // The photo follows at once.
    paddingBottom: VVStyle.responsiveSize(4),
    backgroundColor: Colors.White,
  },
  button: {
    width: VVStyle.responsiveSize(44),
    height: VVStyle.responsiveSize(44),
    alignItems: 'center',
    justifyContent: 'center',
  },
  message: { overflow: 'hidden', borderRadius: VVStyle.responsiveSize(18) },
  centre: { flex: 1, minWidth: 0, alignItems: 'center' },
  line: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(4),
  },
  badge: { width: badgeSize, alignItems: 'center' },
  name: { ...textStyles.heading, flexShrink: 1 },
  age: { ...textStyles.heading, flexShrink: 0, marginLeft: -VVStyle.responsiveSize(4) },
  activity: {
    ...textStyles.note,
    flexShrink: 1,
    lineHeight: VVStyle.responsiveSize(16),
    color: Colors.VVText3,
  },
});
