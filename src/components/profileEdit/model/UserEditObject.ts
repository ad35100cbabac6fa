/*
 * Turns the member's raw profile record into what the edit screens show: texts, photo places, rows
 * and chosen answers. Nothing is cached: a getter works from `rawData` again at each read, so
 * lists come out as new arrays. Rows are built by the helpers in `editRows`, photo places by
 * `pictureSlots`, and the three lists of chosen answers by `optionsOf`.
 */
import type { OwnProfile } from '@/api/records';
import type { FactDrawing } from '@/components/facts/factTable';
import {
  ProfileCharacterFeatureExporter,
  ProfileHobbyExporter,
  ProfilePersonalityExporter,
} from '@/components/facts/features';
import { Language } from '@/localization/Language';
import { GetUserProfileFillPercentage } from '@/store/session';
import { aboutTextRows, type EditAreaItem, editRow, personalInformationRows } from './editRows';
import type { ProfileEditPhoto } from './ProfileEditPhoto';
import { pictureSlots } from './pictureSlots';

/** One chosen answer of a question that takes many. */
export type EditAreaOption = { text: string; value: number | string; icon?: FactDrawing };

/**
 * An answer whose value is null or undefined gets 0, so `value` alone may not tell two answers
 * apart.
 */
const optionsOf = (
  answers: OwnProfile['hobbies'],
  iconOf: (key: string) => FactDrawing | undefined,
): EditAreaOption[] =>
  answers.map(({ text_value, value, image_keyword }) => ({
    text: text_value,
    value: value ?? 0,
    icon: iconOf(image_keyword),
  }));

/** The member's own profile, as the screens that change it show it. It keeps the record as it came. */
export class UserEditObject {
  constructor(readonly rawData: OwnProfile) {}

  get Name(): string {
    return this.rawData.header.name;
  }

  get LocationText(): string {
    const { district_text, city_text } = this.rawData.header;
    // Dropping blank parts before joining keeps the separator between two texts only: "Mitte" and
    // "Berlin" give "Mitte / Berlin", while "Berlin" alone stays "Berlin".
    return [district_text, city_text].filter(Boolean).join(' / ');
  }

  /** 0 to 100. */
  get CompletePercent(): number {
    // The test is for the type, not for truth, so a percentage of 0 is kept and doesn't fall back
    // to the session's figure.
    const percent = this.rawData.header.percent_fill_profile;
    return typeof percent === 'number' ? percent : GetUserProfileFillPercentage();
  }

  /** At least six places, filled from the first on. */
  get Pictures(): ProfileEditPhoto[] {
    const { pictures, header } = this.rawData;
    return pictureSlots(pictures, header.arrangement_picture_ids);
  }

  get NumberOfPicturesSuitable(): number {
    // `Pictures` is padded with places that hold no photo, so its length is no count: two photos
    // still give six places, but 2 here.
    return this.Pictures.filter(({ IsExist }) => IsExist).length;
  }

  get ConfitmationBadges() {
    const { facebook, instagram, phone_number: phone } = this.rawData.confirmation_badges;
    return { facebook, instagram, phone };
  }

  /**
   * The name stands in the record's header and not in `general_information`, so its row is put
   * together by hand while the other two go through `editRow`.
   */
  get EditAreaAbout(): EditAreaItem[] {
    return [
      {
        fieldName: 'name',
        title: Language('edit_title_name'),
        placeholder: Language('edit_placeholder_name'),
        value: [this.Name],
        showPlaceholder: this.Name === '',
      },
      editRow(this.rawData.general_information, 'aboutyourself', 'edit_placeholder_aboutyourself'),
      editRow(this.rawData.general_information, 'lookingfor', 'edit_placeholder_lookingfor'),
    ];
  }

  get EditAreaPersonalInformation(): EditAreaItem[] {
    return personalInformationRows(this.rawData.general_information, this.LocationText);
  }

  get EditAreaHobbies(): EditAreaOption[] {
    return optionsOf(this.rawData.hobbies, ProfileHobbyExporter);
  }

  get EditAreaCharacterFeatures(): EditAreaOption[] {
    return optionsOf(this.rawData.character_general, ProfilePersonalityExporter);
  }

  /**
   * Life types take their icons from `ProfileCharacterFeatureExporter`, and character features
   * take theirs from `ProfilePersonalityExporter`; the names don't show this pairing.
   */
  get EditAreaLifeStyle(): EditAreaOption[] {
    return optionsOf(this.rawData.life_types, ProfileCharacterFeatureExporter);
  }

  get EditAreaAboutTextsArea(): EditAreaItem[] {
    return aboutTextRows(this.rawData.general_information);
  }

  get EditInstagramPhotos(): { id: string; thumbnail: string }[] {
    return this.rawData.instagram_photos.map(({ instagram_media_id, photo_url }) => ({
      id: instagram_media_id,
      thumbnail: photo_url,
    }));
  }
}
