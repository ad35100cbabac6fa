import { Stack, StackScreen } from '@/navigation/router';
import { GalleryOrCameraAccess } from './accessHelp/GalleryOrCameraAccess';
import { HelpCenterMainComp } from './HelpCenterMainComp';

/** The help pages in a stack of their own. */
export const HelpCenterComp = () => (
  <Stack initialRouteName="HelpCenterMain" screenOptions={{ gestureEnabled: false }}>
    <StackScreen name="HelpCenterMain" component={HelpCenterMainComp} />
    <StackScreen name="GalleryOrCameraAccess" component={GalleryOrCameraAccess} />
  </Stack>
);
