/*
 * Lets people into the service and out again, and tells the app about releases. Each way in looks
 * for a member first, by contact, access token or the id at another service; logins then go
 * through loginAnswer and registrations through signUp, and both open a session. A login with an
 * unfinished registration is refused, yet the refusal carries the session data. Calls added with
 * calls.open run before anybody is logged in, while the others have a viewer.
 */
import type {
  AppReleaseItem,
  AppReleasesAnswer,
  LanguageName,
  LoginAnswer,
  PostLoginAnswer,
  SessionAnswer,
  SignUpAnswer,
} from '../../../src/api/records';
import { type Answer, type Call, type Calls, type OpenCall, Refusal } from '../../callTable';
import { ageOf, districtOf } from '../../world/facts/answers';
import { inLanguage, type Text } from '../../world/language';
import { newMember } from '../../world/members';
import { type Member, readRecord, secretText, type World } from '../../world/world';
import { contactOf, findByContact, isAbandoned, newPassword } from './contacts';
import { openSession, sessionOf } from './session';

/**
 * The app receives the releases in this order, with each change in a single language.
 */
const releases: [version: string, date: string, changes: Text[]][] = [
  [
    '1.0.0',
    '2026-01-05',
    [
      ['Velvano yayında!', 'Velvano is here!', 'Velvano ist da!'],
      [
        'Size uygun üyelerle tanışın, güvenle yazışın.',
        'Meet members who suit you and write to each other safely.',
        'Lernen Sie Menschen kennen, die zu Ihnen passen, und schreiben Sie einander sicher.',
      ],
    ],
  ],
  ['0.9.0', '2025-11-20', [['Deneme sürümü', 'Trial version', 'Testversion']]],
];

/**
 * The code tells the registrations apart: 1533 comes from Facebook and 3111 from Apple, while a
 * contact that is already taken keeps 0.
 */
const alreadyMember = (code = 0) =>
  new Refusal(
    [
      'Bu bilgilerle bir üyelik zaten var. Giriş yapmayı dene.',
      'There is already a membership with these details. Try logging in.',
      'Mit diesen Angaben gibt es bereits eine Mitgliedschaft. Bitte melden Sie sich an.',
    ],
    code,
  );

/** Without a readable credential nobody is found. */
const appleUserOf = (json: unknown) => String(readRecord(json).user ?? '');

/**
 * An empty id finds nobody, whatever the members hold in that field, so a login without an id ends
 * in a refusal.
 */
function findBy(world: World, key: 'facebookUserId' | 'appleUserId', id: string) {
  return id ? [...world.members.values()].find((member) => member[key] === id) : undefined;
}

/** The answer of every login; an unfinished registration is refused with the same data. */
function loginAnswer(world: World, member: Member, origin: string): Answer {
  // The origin is noted and the session opened before the registration is looked at, because the
  // refusal below hands out the same data as a successful login.
  member.origin = origin;
  const data: LoginAnswer = {
    ...openSession(world, member),
    session: { session: sessionOf(world, member) },
  };
  if (member.registration === 'done') return { data };
  // The app can recognise this case by the code 1371 and carry on with the session in the data,
  // instead of treating it as a failed login.
  throw new Refusal(
    [
      'Üyeliğini tamamlaman gerekiyor.',
      'Please finish your registration.',
      'Bitte schließen Sie Ihre Registrierung ab.',
    ],
    1371,
    data,
  );
}

/**
 * An unknown contact and a wrong password both arrive here as undefined and get the same words.
 */
function login({ world, origin }: OpenCall, member: Member | undefined): Answer {
  if (member) return loginAnswer(world, member, origin);
  throw new Refusal([
    'E-posta, telefon numarası veya şifre hatalı.',
    'The e-mail address, phone number or password isn’t right.',
    'E-Mail-Adresse, Telefonnummer oder Passwort stimmt nicht.',
  ]);
}

/** The first of the phone's languages that the service speaks. Phones and browsers list them in different ways. */
const languageOf = (locales: unknown): LanguageName => {
  // Looks for a quoted entry that starts with one of the three codes, so the languages must come
  // as JSON text. In ["fr-FR","de-AT"] the French entry is passed over and de is found; without
  // any match the language is Turkish. The word boundary keeps longer codes that merely begin
  // alike from matching.
  const [, first = ''] = /"(tr|en|de)\b/.exec(String(locales)) ?? [];
  return (
    new Map<string, LanguageName>([
      ['en', 'english'],
      ['de', 'german'],
    ]).get(first) ?? 'turkish'
  );
};

/**
 * The default runs only when no member is passed. Someone who left a registration unfinished thus
 * keeps the existing record and id, and no new id is drawn.
 */
function signUp(
  { world, body, origin }: OpenCall,
  details: Partial<Member>,
  member = newMember(world, world.nextMemberId()),
): Answer {
  const language = languageOf(body.locales);
  // Only the number 0 gives gender 0; a missing value or the text "0" gives 1. The details must be
  // in place before the answer is built, as it reads facebookToken back from the member.
  Object.assign(member, details, { origin, language, gender: body.gender === 0 ? 0 : 1 });
  const data: SignUpAnswer = {
    ...openSession(world, member),
    facebook_extended_access_token: member.facebookToken,
  };
  return { data };
}

export function addEntry(calls: Calls) {
  calls.open('GET', 'app_releases', ({ world: { settings, members }, query }) => {
    // Nobody is logged in yet, but the app knows who was last.
    const language = members.get(Number(query.last_known_user_id))?.language ?? 'turkish';
    const data: AppReleasesAnswer = {
      is_update_needed: settings.isUpdateNeeded,
      is_there_an_update: settings.isThereAnUpdate,
      store_link_or_package_name: settings.storeLinkOrPackageName,
    };
    const items: AppReleaseItem[] = releases.map(([version_number, release_date, changes]) => ({
      version_number,
      release_date,
      change_log: changes.map((change) => inLanguage(language, change)),
    }));
    return { data, items };
  });

  calls.open('POST', 'login', (call) => {
    const member = findByContact(call.world, call.body.email);
    // Who came in by another service has no password, and nobody gets in with an empty one.
    const isRight = member?.password && member.password === call.body.password;
    // A wrong password drops the member that was found, so login can't tell it from an unknown
    // contact.
    return login(call, isRight ? member : undefined);
  });
  calls.open('POST', 'login/access_token', (call) => {
    const id = call.world.accessTokens.get(String(call.body.access_token));
    return login(call, call.world.members.get(id ?? 0));
  });
  calls.open('POST', 'login/facebook', (call) =>
    login(call, findBy(call.world, 'facebookUserId', String(call.body.facebook_user_id ?? ''))),
  );
  calls.open('POST', 'login/apple', (call) =>
    login(call, findBy(call.world, 'appleUserId', appleUserOf(call.body.apple_login_json))),
  );

  calls.open('POST', 'register', (call) => {
    const { email, password, name } = call.body;
    const member = findByContact(call.world, email);
    // An abandoned member may register again under the same contact, and the new details replace
    // the old ones. Without an address nobody is found and a new member is made.
    if (member && !isAbandoned(member)) throw alreadyMember();
    // Both newPassword and contactOf can throw. As they run before signUp, a short password or a
    // malformed address neither creates a member nor changes an abandoned one.
    const details: Partial<Member> = {
      password: password ? newPassword(password) : '',
      name: String(name ?? ''),
      // Whoever gave an address when signing up isn't asked for it again.
      ...(email ? { ...contactOf(email), registration: 'password' } : {}),
    };
    return signUp(call, details, member);
  });
  calls.open('POST', 'register/facebook', (call) => {
    const facebookUserId = String(call.body.facebook_user_id ?? '');
    if (findBy(call.world, 'facebookUserId', facebookUserId)) throw alreadyMember(1533);
    // A new token is made for each registration and goes back to the app in the answer of signUp.
    const facebookToken = `extended-${secretText()}`;
    return signUp(call, { facebookUserId, facebookToken });
  });
  calls.open('POST', 'register/apple', (call) => {
    const appleUserId = appleUserOf(call.body.apple_signup_json);
    if (findBy(call.world, 'appleUserId', appleUserId)) throw alreadyMember(3111);
    return signUp(call, { appleUserId });
  });

  // Describes the session that the viewer already has, without opening another.
  const answerSession = ({ world, viewer }: Call): Answer => {
    const data: SessionAnswer = {
      session: sessionOf(world, viewer),
      active_ab_test: viewer.abTest,
    };
    return { data };
  };
  calls.get('session', answerSession);
  // For an unfinished registration loginAnswer opens a session and then always throws, so the app
  // gets the same refusal as after a login and can resume the registration.
  calls.get('login/session', (call) =>
    call.viewer.registration === 'done'
      ? answerSession(call)
      : loginAnswer(call.world, call.viewer, call.origin),
  );

  calls.post('logout', ({ world, jwt }) => {
    // Only the token of this call is removed; others that the member may hold stay in the list.
    world.jwts.delete(jwt);
    return {};
  });

  calls.post('me/post_login', ({ viewer }) => {
    const age = ageOf(viewer);
    // The group spans ten years from the rounded-down decade: 37 gives 30 and so "30-39", while 40
    // already belongs to "40-49".
    const decade = Math.floor(age / 10) * 10;
    const data: PostLoginAnswer = {
      active_ab_test: viewer.abTest,
      messages_sent_count: viewer.messagesSent,
      profiles_visited_count: viewer.profilesVisited,
      photo_upload_count: viewer.photosUploaded,
      winks_sent_count: viewer.winksSent,
      user_age: age,
      user_age_group: `${decade}-${decade + 9}`,
      user_gender_text: viewer.gender === 0 ? 'male' : 'female',
      user_city_text: districtOf(viewer)?.city_text ?? '',
      ge: '',
      gp: '',
    };
    return { data };
  });
}
