import { Stack, StackScreen } from '@/navigation/router';
import { ProfileScreenForApp } from '../contact/ProfileScreenForApp';
import { ProfileScreen } from './ProfileScreen';

/** The pages about one member. */
export const ProfileNavigation = () => (
  <Stack initialRouteName="Detail">
    <StackScreen
      name="Detail"
      component={ProfileScreen}
      initialParams={{ userId: 0, forceRefresh: '' }}
    />
    <StackScreen name="AppProfile" component={ProfileScreenForApp} />
  </Stack>
);
