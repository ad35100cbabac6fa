import { View } from 'react-native';
import { BackendTriggerdPopUpsComp } from './cards/BackendTriggerdPopUpsComp';
import { FeedOverPopUpsComp } from './cards/FeedOverPopUpsComp';
import { SlidingCards } from './cards/SlidingCards';
import { ShareUpdateComp } from './composer/ShareUpdateComp';
import { HomeMatchesComp } from './suggested/HomeMatchesComp';

/** What stands above the posts and scrolls away with them. */
export const FeedHeader = () => (
  <View>
    <BackendTriggerdPopUpsComp />
    <SlidingCards />
    <FeedOverPopUpsComp />
    <HomeMatchesComp />
    <ShareUpdateComp />
  </View>
);
