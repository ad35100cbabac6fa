// Two that act as soon as they are loaded: one starts its service, the other takes the launch link before
// anything else looks at the page's address.
import '@/platform/services/facebook';
import '@/platform/device/links';
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { api } from '@/api/api';
import { setSessionRenewal } from '@/api/services/sessionRenewal';
import { DeveloperAlwaysOnHelper } from '@/components/developer/DeveloperAlwaysOnHelper';
import { setFeaturesInside } from '@/components/developer/featuresInside';
import { ShowPrivacyPolicyPopup } from '@/components/entry/legal/ShowPrivacyPolicyPopup';
import { DialogHost } from '@/components/user-interface/dialogs/DialogHost';
import { GlobalModal } from '@/components/user-interface/modals/GlobalModal';
import { PagesLayer } from '@/components/user-interface/modals/PagesLayer';
import { CheckNotificationPermissions } from '@/member/pushPermission';
import { renewSession } from '@/member/renewSession';
import { setPrivacyPolicyOpener } from '@/navigation/deepLinks';
import { setWayClearer } from '@/navigation/fromOutside';
import { offerRoutesToTests } from '@/navigation/offerRoutesToTests';
import { navigationStands } from '@/navigation/openRoutes';
import { Router } from '@/navigation/router';
import { useSystemBack } from '@/navigation/useSystemBack';
import { attribution } from '@/platform/services/attribution';
import { growthbook } from '@/platform/services/featureFlags';
import { providedStore } from '@/store/store';
import { closeWithMember, dismissAboveScreens } from './closeWithMember';
import { followCrashReportUser } from './crashReportUser';
import { GrowthBookComponent } from './GrowthBookComponent';
import { NavigationHandlerComp } from './NavigationHandlerComp';
import { NetInfoListener } from './NetInfoListener';
import { RootProviders } from './RootProviders';

// Registered while this module loads, so the listener is in place before the effect in App calls
// growthbook.start(). A report that fails is dropped: it must neither disturb the member nor end
// as an unhandled rejection.
growthbook.setExperimentListener(({ experimentKey, variationKey }) => {
  api.log.post.TrackViewedExperiment(experimentKey, variationKey).catch(() => {});
});

// Each of these setters hands a function to a module that can then call it without importing it.
setPrivacyPolicyOpener(() => ShowPrivacyPolicyPopup());
setWayClearer(dismissAboveScreens);
// Until this has run, a call refused for an ended session finds the default in sessionRenewal,
// which rejects. It therefore stands at module level, ahead of the first render.
setSessionRenewal(renewSession);
// The import sits inside the function, so this line alone doesn't load that module; it is asked
// for when the function is called.
setFeaturesInside(() => import('./inside').then(({ forDevelopers }) => forDevelopers));

/** What every screen relies on, and the pieces that live for the whole run. */
export function App() {
  // The state lives here because two siblings share it: the developer panel reports opening and
  // closing, and PagesLayer is told that it is covered.
  const [isPanelOpen, setIsPanelOpen] = useState(false);
  useEffect(() => {
    void CheckNotificationPermissions();
    growthbook.start();
    offerRoutesToTests();
    // Both calls return the function that ends their subscription. closeWithMember also notes the
    // current member id at this moment, and closes windows once the store shows a different one.
    const stopFollowing = [followCrashReportUser(), closeWithMember()];
    return () => {
      for (const stop of stopFollowing) stop();
      attribution.stop();
    };
  }, []);
  useSystemBack();

  // DialogHost stands beside the Router and after it, so dialogs aren't part of the tree of pages
  // that PagesLayer covers.
  return (
    <Provider store={providedStore}>
      <RootProviders>
        <Router onReady={navigationStands}>
          <PagesLayer isCovered={isPanelOpen}>
            <NavigationHandlerComp />
          </PagesLayer>
          <DeveloperAlwaysOnHelper onOpenChange={setIsPanelOpen} />
          <GlobalModal />
          <GrowthBookComponent />
          <NetInfoListener />
        </Router>
        <DialogHost />
      </RootProviders>
    </Provider>
  );
}
