/*
 * Stacks three lists so that they read as one: shared traits with both pictures, then theirs with
 * the left one, then the viewer's with the right one. Only the first has a heading.
 */
import { View } from 'react-native';
import type { HarmonyTraits } from '@/api/records';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { HarmonyObject } from '../../record/UserModels';
import { ProfileHarmonySharedFeatures } from './ProfileHarmonySharedFeatures';

type Props = {
  title: string;
  /**
   * Each list may be missing or null on its own; it then simply adds no rows. The last list is
   * still rendered when empty, because it brings the space at the bottom.
   */
  traits?: { [List in keyof HarmonyTraits]?: HarmonyTraits[List] | null };
  users?: HarmonyObject['Users'];
  iconType: 'lifestyle' | 'hobby';
};

/** What two members have in common, then what only one of them chose. */
export function TraitsCompared({ title, traits, users, iconType }: Props) {
  const pictures = { me: users?.me?.thumbnail, them: users?.them?.thumbnail, iconType };
  return (
    <View style={{ paddingBottom: VVStyle.responsiveSize(20) }}>
      <ProfileHarmonySharedFeatures
        {...pictures}
        title={title}
        contentList={traits?.shared}
        leftAvatar
        rightAvatar
        isLast={false}
      />
      <ProfileHarmonySharedFeatures
        {...pictures}
        title=""
        contentList={traits?.theirs}
        leftAvatar
        isLast={false}
      />
      <ProfileHarmonySharedFeatures
        {...pictures}
        title=""
        contentList={traits?.mine}
        rightAvatar
        isLast
      />
    </View>
  );
}
