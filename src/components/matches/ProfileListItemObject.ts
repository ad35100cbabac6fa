import type { ProfileListContent } from './ProfileListContent';

/** The list that a row stands in; only visits change what it draws. */
export type ListSource = 'search' | 'visits' | 'favorite' | 'winks';

/** Makes what a row shows of a member. */
export function GenerateListItemObjectForProfileListV3(
  { user_id, profile, pointers, badges, interaction }: ProfileListContent,
  source: ListSource,
) {
  return {
    userId: user_id,
    name: profile.name,
    age: profile.age,
    thumbnailURL: profile.thumbnail_url_retina,
    isOnline: profile.online_status === 'online',
    onlineStatus: profile.online_status,
    occupation: profile.occupation_text,
    location: `${profile.district_text}, ${profile.city_text}`,
    pointers: {
      getProfile: pointers.get_profile_pointer,
      getMessage: pointers.get_message_pointer,
    },
    badges: { facebook: badges.facebook, instagram: badges.instagram, phone: badges.phone },
    numberOfVisits: interaction.number_of_visits,
    isSuperLiked: false,
    isNew: interaction.is_notseen,
    source,
  };
}

export type ProfileListItemObject = ReturnType<typeof GenerateListItemObjectForProfileListV3>;
