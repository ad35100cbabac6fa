import { Stack, StackScreen } from '@/navigation/router';
import { ProfileScreenForApp } from '../contact/ProfileScreenForApp';
import { ProfileCharacterHarmonyDetail } from '../harmony/categories/ProfileCharacterHarmonyDetail';
import { ProfileHobbyHarmonyDetail } from '../harmony/categories/ProfileHobbyHarmonyDetail';
import { ProfileLifeStyleHarmonyDetail } from '../harmony/categories/ProfileLifeStyleHarmonyDetail';
import { ProfileZodiacHarmonyDetail } from '../harmony/categories/ProfileZodiacHarmonyDetail';
import { ProfileHarmonyDetail } from '../harmony/overview/ProfileHarmonyDetail';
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
    <StackScreen name="Harmony" component={ProfileHarmonyDetail} />
    <StackScreen name="ZodiacHarmony" component={ProfileZodiacHarmonyDetail} />
    <StackScreen name="CharacterHarmony" component={ProfileCharacterHarmonyDetail} />
    <StackScreen name="LifeStyleHarmony" component={ProfileLifeStyleHarmonyDetail} />
    <StackScreen name="HobbyHarmony" component={ProfileHobbyHarmonyDetail} />
  </Stack>
);
