/*
 * Turns raw server records into the values that profiles and harmony pages show. `UserObject`
 * wraps one record; many of its getters go through `read`, which takes what is missing from
 * `neutralProfile`, while others look into the record and shape it with helpers. `HarmonyObject`
 * wraps the comparison of two members and joins its scores with the cards of `harmonyCards`.
 * Neither class caches anything: getters that build objects, lists or icons make new ones at each
 * access, so two reads are equal in content but not the same reference.
 */
import { createElement } from 'react';
import type { HarmonyRecord, PersonalInformationKey, ProfileRecord } from '@/api/records';
import { serviceAccountId } from '@/api/serviceAccount';
import {
  ProfileCharacterFeatureExporter,
  ProfileHobbyExporter,
  ProfilePersonalityExporter,
} from '@/components/facts/features';
import { ProfileZodiacSignTag } from '@/components/facts/ProfileZodiacSignTag';
import { GenerateArrayForPersonalInformation } from '@/components/facts/personalInformation';
import { TextQuestionIcons } from '@/components/facts/textQuestions';
import { IconFacebook, IconInstagram, IconPhone } from '@/components/icons/Icons';
import { Language } from '@/localization/Language';
import { harmonyCards } from './harmonyCards';
import { neutralProfile } from './neutralProfile';
import {
  featuresOf,
  type Neighbour,
  neighbourOf,
  type ProfileFeature,
  type ProfilePhoto,
  type ProfileTag,
  type TextQuestion,
  tagIcon,
} from './profileParts';
import { readContact, type ServiceContact } from './readContact';

/** The parts of a profile that are records of their own. */
type Block =
  | 'pointers'
  | 'personal_information'
  | 'about_detail'
  | 'confirmations'
  | 'harmony'
  | 'interaction';

/**
 * Works one level deep: each key may be absent or null, but the values behind the keys keep their
 * own types.
 */
type Incomplete<Whole> = { [Key in keyof Whole]?: Whole[Key] | null };

/** A profile as the server, a card of the deck or a post brings it: any block or key can be missing. */
export type UserDataForProfile = Incomplete<{
  /**
   * Blocks are loosened a second time, so `{ pointers: {} }` fits as well. Other parts, such as
   * `pictures`, can be absent as a whole, but their content is typed as complete.
   */
  [Part in keyof ProfileRecord]: Part extends Block
    ? Incomplete<ProfileRecord[Part]>
    : ProfileRecord[Part];
}>;

/** Reads a member's profile, one's own included. It keeps the record as it came and changes nothing in it. */
export class UserObject {
  /**
   * The record is held by reference, so a later change to it from outside shows in the next read.
   */
  constructor(readonly rawUser: UserDataForProfile) {}

  /** A value of the record, or the neutral one where the record has none. */
  private read<Part extends Block, Key extends keyof ProfileRecord[Part]>(part: Part, key: Key) {
    const block = this.rawUser[part] as Incomplete<ProfileRecord[Part]> | null | undefined;
    const neutral: ProfileRecord[Part] = neutralProfile[part];
    // `??` replaces only null and undefined, so a false, 0 or "" from the server stays. The choice
    // is made for each key: a block with some of its keys gets the others from the neutral
    // profile.
    return block?.[key] ?? neutral[key];
  }

  get IsSwipe(): boolean {
    return false;
  }

  get UserId(): number {
    return this.read('pointers', 'user_id');
  }

  get Name(): string {
    // The fallback in `read` covers a missing answer. An answer that is there but has a null value
    // needs this second one.
    return this.read('personal_information', 'name').value ?? '';
  }

  get Age(): string | number {
    return this.read('personal_information', 'age').value ?? '';
  }

  get Thumbnail(): string {
    // The first picture stands for the member; without pictures this is an empty string.
    return this.rawUser.pictures?.[0]?.thumbnail ?? '';
  }

  get IsVerifiedProfile(): boolean {
    return this.read('confirmations', 'is_verified');
  }

  get OnlineStatus(): string {
    return this.read('interaction', 'status');
  }

  get LastActivityText(): string {
    return this.read('interaction', 'last_activity');
  }

  get Pointers() {
    return {
      addFavorite: this.read('pointers', 'add_favorite'),
      block: this.read('pointers', 'block'),
      deleteMatch: this.read('pointers', 'delete_match'),
      getMessages: this.read('pointers', 'get_messages'),
      sendMessage: this.read('pointers', 'send_message'),
      getProfile: this.read('pointers', 'get_profile'),
      remakeMatch: this.read('pointers', 'remake_match'),
      swipe: this.read('pointers', 'swipe'),
    };
  }

  /** The viewer has blocked the member. */
  get IsBlocked(): boolean {
    return this.read('interaction', 'is_blocked');
  }

  get Pictures(): ProfilePhoto[] {
    // Keeps the order of the record, so an index into this list is also an index into the raw
    // pictures.
    return (this.rawUser.pictures ?? []).map(({ picture_id, url, thumbnail, caption }) => ({
      id: picture_id,
      url,
      thumbnail,
      caption,
    }));
  }

  /** How well the viewer and the member fit, 0 to 100 each; -1 stands for no score. */
  get Compare() {
    // A null total is caught before `read`, which would replace it with the neutral -1. A total
    // that is merely absent still becomes -1, so callers have to tell null from -1.
    return {
      isPerfectMatch: this.read('harmony', 'is_perfect_match'),
      /** Null where the server wants no total shown. */
      total: this.rawUser.harmony?.total === null ? null : this.read('harmony', 'total'),
      zodiac: this.read('harmony', 'zodiac'),
      hobby: this.read('harmony', 'hobby'),
      character: this.read('harmony', 'character'),
      lifestyle: this.read('harmony', 'lifestyle'),
    };
  }

  get LocationText(): string {
    return this.read('personal_information', 'location').value ?? '';
  }

  get Interactions() {
    return {
      isWinked: this.read('interaction', 'is_winked'),
      isFavored: this.read('interaction', 'is_favorite'),
      isLiked: this.read('interaction', 'is_liked'),
    };
  }

  /** The member has sent the viewer a super like. */
  get IsSuperLike(): boolean {
    // The comparison with `true` refuses other truthy values, such as the text "yes". The cast to
    // `unknown` lets it be made whatever type the record declares.
    return (this.read('interaction', 'is_superliked') as unknown) === true;
  }

  get SuperLikeMessage(): string {
    return this.rawUser.superlike_message ?? '';
  }

  get PersonalInformation() {
    return GenerateArrayForPersonalInformation(this.rawUser.personal_information);
  }

  get PrevAndNextProfiles(): { prev: Neighbour; next: Neighbour } {
    // Goes past `read`, since `neighbourOf` takes null and undefined itself and answers with a
    // neighbour whose ID is -1.
    const neighbours = this.rawUser.interaction?.adjacent_profiles;
    return { prev: neighbourOf(neighbours?.prev), next: neighbourOf(neighbours?.next) };
  }

  /** The short facts under the photo. */
  get Tags(): ProfileTag[] {
    // Always gives text, which the filter at the end relies on when it compares with "".
    const text = (key: PersonalInformationKey) =>
      String(this.read('personal_information', key).value ?? '');
    // The value holds the sign's name and its key: "Aslan_leo" shows as "Aslan", while the icon
    // gets the whole value. A value without an underscore is shown as it is.
    const zodiac = text('zodiac');
    // Facts without text are dropped last, so positions aren't fixed: without a marital status the
    // sign is the second tag. Find a tag by its `key`, not by its index.
    return [
      { key: 'occupation', text: text('occupation'), icon: tagIcon('occupation') },
      { key: 'marital_status', text: text('marital_status'), icon: tagIcon('maritalstatus') },
      {
        key: 'zodiac',
        text: zodiac.split('_')[0] ?? '',
        icon: createElement(ProfileZodiacSignTag, { value: zodiac }),
      },
    ].filter((tag) => tag.text !== '');
  }

  get AboutDetails() {
    // These names differ from the record's: `me` becomes `aboutyourself` and `looking_for` becomes
    // `lookingfor`. `ProfileBigTextArea` picks its text by them, so they have to change together.
    return {
      aboutyourself: this.read('about_detail', 'me'),
      lookingfor: this.read('about_detail', 'looking_for'),
    };
  }

  /** Members' Instagram photos aren't shown. */
  get InstagramPhotos(): ProfilePhoto[] {
    return [];
  }

  get Hobbies(): ProfileFeature[] {
    return featuresOf(this.rawUser.hobbies, ProfileHobbyExporter);
  }

  get CharacterFeatues(): ProfileFeature[] {
    return featuresOf(this.rawUser.personality, ProfileCharacterFeatureExporter);
  }

  get LifeStyle(): ProfileFeature[] {
    return featuresOf(this.rawUser.lifestyle, ProfilePersonalityExporter);
  }

  /** The answered questions, in the order of the questions' table. */
  get TextQuestions(): TextQuestion[] {
    // Walks the table and not the record, which fixes the order and leaves out texts that are no
    // questions. `flatMap` makes a question vanish when it returns an empty list.
    return TextQuestionIcons.flatMap(({ key, editKey, title, icon, color }) => {
      const answer = this.rawUser.about_detail?.[key];
      // Skips a missing answer as well as a null or empty value. A locked answer stays in, marked
      // by `isLocked`, so the caller has to respect that flag.
      if (!answer?.value) return [];
      return {
        fieldName: key,
        editKey,
        title,
        text: answer.value,
        icon,
        iconKeyword: key,
        colors: color,
        match: answer.is_liked ?? false,
        isLocked: answer.is_locked ?? false,
      };
    });
  }

  get ProfileVerifications() {
    // One status feeds both the entry and its icon, so the two can't disagree.
    const entry = (id: 'phone' | 'instagram' | 'facebook', icon: typeof IconPhone) => {
      const status = this.read('confirmations', id);
      return { id, status, icon: createElement(icon, { active: status }) };
    };
    return [
      entry('phone', IconPhone),
      entry('instagram', IconInstagram),
      entry('facebook', IconFacebook),
    ];
  }

  /** The contact card of the service's own account; nobody else has one. */
  get AppProfile(): ServiceContact | null {
    // For other members the text isn't even parsed. The service's own account can still get null,
    // when its text holds no JSON object.
    return this.UserId === serviceAccountId ? readContact(this.rawUser.velvano_profile) : null;
  }
}

/** Reads how well the viewer and another member fit. */
export class HarmonyObject {
  constructor(readonly rawHarmony: HarmonyRecord) {}

  /** -1 stands for no score. */
  get SummaryObject() {
    // `||` turns a score of 0 into -1 too, unlike the `??` in `UserObject`, where 0 stays 0. A
    // missing summary gives -1 for each score.
    const score = (key: keyof HarmonyRecord['summary']) => this.rawHarmony.summary?.[key] || -1;
    return {
      zodiac: score('zodiac'),
      character: score('character'),
      hobby: score('hobby'),
      lifestyle: score('lifestyle'),
      total: score('total'),
    };
  }

  /** The cards of the overview, each with the page that it opens. */
  get SummaryArray() {
    // Read once before the loop, because the getter builds a new object each time.
    const summary = this.SummaryObject;
    // `titleKey` is taken off the card and replaced by the text that `Language` returns at this
    // moment. A score of 55 gets the text "55"; -1 gets "--", while `value` keeps the number.
    return harmonyCards.map(({ titleKey, ...card }) => {
      const value = summary[card.type];
      return {
        ...card,
        title: Language(titleKey),
        value,
        valueText: value > 0 ? String(value) : '--',
      };
    });
  }

  /**
   * This getter and those after it pass on the raw details without neutral values, so callers must
   * expect a missing block as well as missing or null keys in it.
   */
  get Users(): Incomplete<HarmonyRecord['users']> | undefined {
    return this.rawHarmony.users;
  }

  get ZodiacDetails(): Incomplete<HarmonyRecord['zodiac']> | undefined {
    return this.rawHarmony.zodiac;
  }

  get CharacterDetails(): Incomplete<HarmonyRecord['character']> | undefined {
    return this.rawHarmony.character;
  }

  /**
   * The block of details is spelled `life_style`, while the score in the summary is `lifestyle`.
   */
  get LifeStyleDetails(): Incomplete<HarmonyRecord['life_style']> | undefined {
    return this.rawHarmony.life_style;
  }

  get HobbiesDetails(): Incomplete<HarmonyRecord['hobbies']> | undefined {
    return this.rawHarmony.hobbies;
  }
}
