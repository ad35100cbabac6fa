/*
 * Loads the service account's record and draws it as a page of contact cards. The record's phase
 * decides the page: a failure replaces the scrolling part with a message and a retry, and
 * otherwise the logo stands there while the contact links wait for the record. The header, the
 * retry and the first load all rest on the same record, and the scroll position feeds the header's
 * state.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { serviceAccountId } from '@/api/serviceAccount';
import { IconDoubleQuote, IconPremiumLogo } from '@/components/icons/Icons';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { useRecord } from '@/components/lists/useRecord';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { PostLoginDataChange } from '@/member/postLogin';
import { useRoute } from '@/navigation/router';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { useSafeArea } from '@/store/useSafeArea';
import { ProfileHeader } from '../head/ProfileHeader';
import { memberOf } from '../memberOf';
import { BottomFade } from '../page/BottomFade';
import { useHeaderState } from '../page/useHeaderState';
import { ProfileInstagramGrid } from '../photos/grids/ProfileInstagramGrid';
import { GetUser } from '../UserActions';
import { ContactLink } from './ContactLink';
import { contactCard } from './contactCard';
import { ReformatPhoneNumber } from './ReformatPhoneNumber';

/** The profile of the service's own account: how members reach the people behind it. */
export function ProfileScreenForApp() {
  // Only the pointer is taken from the route. The id is fixed to the service account, whatever
  // member the route names.
  const { getProfilePointer } = memberOf(useRoute().params);
  const { bottom } = useSafeArea();
  // The account's id identifies the record, and the function beside it does the actual fetching.
  const loaded = useRecord(serviceAccountId, () => GetUser(serviceAccountId, getProfilePointer));
  const { headerState, onScroll } = useHeaderState();
  useScreenInFront('ProfileDetail', '', 'hideBoth', false);
  // The empty list ties the visit to the mounting of the screen, so neither a reload nor a scroll
  // counts as another one.
  useEffect(() => {
    void PostLoginDataChange({ actionType: 'profileVisited', actionCount: 1 });
  }, []);

  // Null until an answer is there, which also covers a failed first load. The header is given this
  // null as it is.
  const profile = loaded.answer?.user ?? null;
  // May be missing even when the profile is there. The page then shows the logo and the photo grid
  // without links.
  const contact = profile?.AppProfile;
  // Shared by the header and the retry button. The void drops the promise, so callers can't wait
  // for the reload to end.
  const refresh = () => void loaded.reload();
  // While the record loads, the header is told so and the state from scrolling is left aside. The
  // loading mark depends on the missing profile and not on the phase. Only the visible numbers are
  // reformatted: 5550000002 reads "(555) 000-0002", while its link stays tel:5550000002. The empty
  // view at the end adds the safe area to a margin of 16, so the last card can scroll clear of the
  // edge.
  return (
    <View testID="service_profile_screen" style={styles.screen}>
      <ProfileHeader
        profile={profile}
        refreshFunction={refresh}
        state={loaded.phase === 'loading' ? 'loading' : headerState}
      />
      {loaded.phase === 'failed' && (
        <LoadFailed
          testID="profile_load_failed"
          text="error_tryagain_later"
          error={loaded.error}
          onTryAgain={refresh}
        />
      )}
      {loaded.phase !== 'failed' && (
        <ScrollView onScroll={onScroll} scrollEventThrottle={16}>
          <View style={[contactCard, styles.logo]}>
            <IconPremiumLogo size={VVStyle.responsiveSize(200)} />
          </View>
          {!profile && <LoadingIndicatorComp />}
          {contact && (
            <>
              <ContactLink
                testID="service_profile_whatsapp"
                text={`WhatsApp: ${ReformatPhoneNumber(contact.whatsApp)}`}
                address={`whatsapp://send?phone=${contact.whatsApp}`}
              />
              <ContactLink
                testID="service_profile_phone"
                text={`${Language('service_phone')}: ${ReformatPhoneNumber(contact.phoneNumber)}`}
                address={`tel:${contact.phoneNumber}`}
              />
              <ContactLink
                testID="service_profile_email"
                text={`${Language('service_mail')}: ${contact.email}`}
                address={`mailto:${contact.email}`}
              />
              <View style={[contactCard, styles.about]}>
                <View style={styles.aboutHead}>
                  <IconDoubleQuote size={VVStyle.responsiveSize(18)} color={Colors.BrandPink} />
                  <Text style={styles.title}>{Language('service_about')}</Text>
                </View>
                <Text style={styles.text}>{contact.aboutYourself}</Text>
              </View>
            </>
          )}
          {profile && <ProfileInstagramGrid user={profile} />}
          <View style={{ height: bottom + VVStyle.responsiveSize(16) }} />
        </ScrollView>
      )}
      <BottomFade />
    </View>
  );
}

/**
 * These come after contactCard in the style arrays, so the about card's padding of 16 replaces the
 * card's own 12. The logo's ratio of 1 makes its card as high as it is wide.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  logo: { aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  about: { gap: VVStyle.responsiveSize(8), padding: VVStyle.responsiveSize(16) },
  aboutHead: { flexDirection: 'row', alignItems: 'center', gap: VVStyle.responsiveSize(8) },
  title: textStyles.heading,
  text: textStyles.body,
});
