import { registrationQuestions } from './questions/signUp';
import { type Member, now, type Picture, readList, secretText, type World } from './world';

export const serviceAccountId = 1;

export function newMember(world: World, id: number): Member {
  const member: Member = {
    id,
    email: '',
    isEmailVerified: false,
    phone: '',
    password: '',
    resetCode: '',
    facebookUserId: '',
    appleUserId: '',
    facebookToken: '',
    instagramToken: '',
    language: 'turkish',
    name: '',
    gender: 1,
    answers: {},
    pictures: [],
    profilePictureId: 0,
    arrangement: '',
    registration: registrationQuestions[0]?.field ?? 'done',
    abTest: '',
    popupName: '',
    shownPopups: new Set(),
    isDeveloper: false,
    superlikes: 3,
    boosts: 2,
    boostEndsAt: 0,
    isExtendedBoost: false,
    channel: `member-${secretText()}`,
    lastActiveAt: now(),
    origin: '',
    messagesSent: 0,
    profilesVisited: 0,
    photosUploaded: 0,
    winksSent: 0,
    swipeFilter: JSON.stringify([
      { field_name: 'age', type: 'range', min_value: 18, max_value: 99 },
      { field_name: 'distance', type: 'radio', value: -1 },
    ]),
    undoneId: 0,
    lastSearch: '[]',
    searchRecords: [],
    notificationSettings: {},
    lists: new Map(),
  };
  world.members.set(id, member);
  return member;
}

/** Everybody who has answered the questions, without the service's own account. */
export const finishedMembers = (world: World): Member[] =>
  [...world.members.values()].filter(
    ({ id, registration }) => id !== serviceAccountId && registration === 'done',
  );

/** What a member has connected or confirmed. */
export const badgesOf = ({ facebookToken, instagramToken, phone }: Member) => ({
  facebook: facebookToken !== '',
  instagram: instagramToken !== '',
  phone: phone !== '',
});

/** In the order that the member arranged them, the rest behind. */
export function arrangedPictures(member: Member): Picture[] {
  const order = readList(member.arrangement);
  const placeOf = ({ id }: Picture) => (order.includes(id) ? order.indexOf(id) : order.length);
  return [...member.pictures].sort((one, other) => placeOf(one) - placeOf(other));
}

/** A picture that waits for its approval is seen by its owner alone. */
export const picturesFor = (viewer: Member, member: Member): Picture[] =>
  arrangedPictures(member).filter(
    ({ approval }) =>
      approval === 'approved' || (approval === 'waiting_approval' && viewer === member),
  );

type PictureSize = 70 | 140 | 390 | 780;

export const pictureUrl = (viewer: Member, file: string, size: PictureSize) =>
  `${viewer.origin}/pictures/${size}/${file}`;

/** The member's main picture, or the silhouette. */
export function portraitUrl(viewer: Member, member: Member, size: PictureSize): string {
  const shown = picturesFor(viewer, member);
  const picture = shown.find(({ id }) => id === member.profilePictureId) ?? shown[0];
  if (picture) return pictureUrl(viewer, picture.file, size);
  return `${viewer.origin}/i/siluet/${member.gender === 0 ? 'male' : 'female'}_anonymous_70px.png`;
}

/** Whether a member is still here and not blocked by the viewer. */
export const isShown = (world: World, viewer: Member, id: number) =>
  world.members.has(id) && !world.findLink('block', viewer.id, id);

export const isBlocked = (world: World, viewer: Member, other: Member) =>
  world.findLink('block', viewer.id, other.id) !== undefined;

export function endMembership(world: World, id: number) {
  world.members.delete(id);
  world.conversations = world.conversations.filter(({ members }) => !members.includes(id));
  for (const tokens of [world.jwts, world.accessTokens])
    for (const [token, owner] of tokens) if (owner === id) tokens.delete(token);
}
