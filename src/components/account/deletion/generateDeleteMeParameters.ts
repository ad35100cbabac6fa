/** What a deletion tells the server, in the order of the request. */
export type DeleteMeParameters = {
  password: string;
  togethernessFindHere?: boolean;
  friendName?: string;
  togethernessFindMySocial?: boolean;
  togethernessFindOtherSite?: boolean;
  otherWebsite?: string;
  cancelMySearch?: boolean;
  tooMuchUserInvite?: boolean;
  slightlyUserInvite?: boolean;
  tooMuchGetEmail?: boolean;
  reasonText?: string;
  freshStart?: boolean;
  togethernessElsewhere?: boolean;
  other?: boolean;
};

/** The reasons are named differently where the server lists them and where it takes them. */
const flags: Readonly<Record<string, keyof DeleteMeParameters>> = {
  togetherness_find_here: 'togethernessFindHere',
  togetherness_find_mysocial: 'togethernessFindMySocial',
  togetherness_find_other_site: 'togethernessFindOtherSite',
  cancel_my_search: 'cancelMySearch',
  toomuch_user_invite: 'tooMuchUserInvite',
  slightly_user_invite: 'slightlyUserInvite',
  toomuch_get_email: 'tooMuchGetEmail',
};

/** Free answers by the server's names for them. */
type ExtraAnswers = { friend_name?: string; other_website?: string; reason_text?: string };

export function generateDeleteMeParameters(
  password: string,
  reason: string,
  { friend_name, other_website, reason_text }: ExtraAnswers,
): DeleteMeParameters {
  const flag = Object.hasOwn(flags, reason) ? flags[reason] : undefined;
  return {
    password,
    ...(flag && { [flag]: true }),
    ...(friend_name && { friendName: friend_name }),
    ...(other_website && { otherWebsite: other_website }),
    ...(reason_text && { reasonText: reason_text }),
  };
}
