/*
 * Builds what a member receives on logging in. sessionOf describes the member, their state and the
 * pointers from which the first screens can be loaded; openSession makes fresh tokens and records
 * the JWT and the access token in the world under the member's id. The answer of openSession has
 * no `session`, as its type says, so a caller has to add that part.
 */
import type { LoginAnswer, SessionObject } from '../../../src/api/records';
import { ageOf, fillPercentage } from '../../world/facts/answers';
import { portraitUrl } from '../../world/members';
import { type Member, secretText, type World } from '../../world/world';
import { hasPersonalityReport } from '../profile/personality';

export function sessionOf(world: World, member: Member): SessionObject {
  const { id, name, gender, language, channel, facebookToken, instagramToken } = member;
  const hasPicture = member.pictures.length > 0;
  // The member is both viewer and owner here. Without a picture the address stays empty, and the
  // left menu is told to show its bar for adding one.
  const portrait = hasPicture ? portraitUrl(member, member, 140) : '';
  return {
    profile: {
      user_id: id,
      name,
      age: String(ageOf(member)),
      gender: String(gender),
      profile_picture_url: portrait,
      profile_picture_url_retina: portrait,
      has_personality_report: hasPersonalityReport(member) ? 1 : 0,
    },
    user_state: {
      language,
      pusher_channel: channel,
      percent_fill_profile: fillPercentage(member),
      show_add_picture_bar_on_left_menu: hasPicture ? 0 : 1,
    },
    pointers: {
      get_profile_pointer: world.pointers.make('get_profile', id, id),
      get_matches_pointer: world.pointers.make('matches', id, id),
      get_news_feed_pointer: world.pointers.make('news_feed', id, 0),
      block_user_auth_code: world.pointers.make('block_code', id, id),
    },
    social_media: {
      facebook_extended_accesstoken: facebookToken,
      instagram_extended_accesstoken: instagramToken,
    },
  };
}

/** New tokens for a member who has just shown who they are. */
export function openSession(world: World, member: Member): Omit<LoginAnswer, 'session'> {
  const jwt = secretText();
  const accessToken = secretText();
  // Both maps lead from a token to a member id, and earlier entries stay in place, so a new login
  // doesn't end the member's other sessions.
  world.jwts.set(jwt, member.id);
  world.accessTokens.set(accessToken, member.id);
  return {
    access_token: accessToken,
    refresh_token: secretText(),
    jwt,
    user_id: member.id,
    active_ab_test: member.abTest,
  };
}
