/*
 * Builds the profile as its owner sees it, from answers, pictures, badges and connected networks.
 * The same member is passed as viewer and as the one viewed, so texts and picture addresses are
 * made for the owner. Nothing is stored here, so a change made by another call shows the next time
 * the profile is read.
 */
import type { OwnProfile, QuestionAnswer } from '../../../src/api/records';
import type { Calls } from '../../callTable';
import { answerTexts, districtOf, fillPercentage, isHidden } from '../../world/facts/answers';
import { zodiacOf } from '../../world/facts/zodiac';
import { inLanguage } from '../../world/language';
import { arrangedPictures, badgesOf, pictureUrl } from '../../world/members';
import { labelOf } from '../../world/questions/labels';
import { findQuestion, listedQuestions } from '../../world/questions/questions';
import type { Member, World } from '../../world/world';
import { samplePhotos } from './networks';

/**
 * Lists the chosen options in the question's order. An unknown question or an answer that is no
 * list gives an empty list.
 */
function chosenOptions(member: Member, field: string): QuestionAnswer[] {
  const answer = member.answers[field];
  const values = Array.isArray(answer) ? answer : [];
  return (findQuestion(field)?.options ?? [])
    .filter(({ value }) => values.includes(value))
    .map(({ value, text, icon }) => ({
      value,
      text_value: inLanguage(member.language, text),
      image_keyword: icon,
    }));
}

function ownProfile(world: World, member: Member): OwnProfile {
  const district = districtOf(member);
  const zodiac = zodiacOf(member);
  const { facebook, instagram, phone } = badgesOf(member);
  // Hidden answers stay in the list and are only marked, so that the owner can still see them. The
  // sign comes last and is never hidden, as it is not among the listed questions. Photos from
  // Instagram appear only while there is a token, and an empty arrangement is sent as the text of
  // an empty list.
  return {
    header: {
      name: member.name,
      district_text: district?.district_text ?? '',
      city_text: district?.city_text ?? '',
      percent_fill_profile: fillPercentage(member),
      arrangement_picture_ids: member.arrangement || '[]',
    },
    pictures: arrangedPictures(member).map(({ id, file, approval }) => ({
      picture_id: id,
      approval_status_text: approval,
      flex_xlarge: pictureUrl(member, file, 390),
      regular: pictureUrl(member, file, 780),
      is_profile_picture: id === member.profilePictureId,
      delete_picture_pointer: world.pointers.make('delete_picture', member.id, id),
    })),
    confirmation_badges: { facebook, instagram, phone_number: phone },
    instagram_photos: member.instagramToken
      ? samplePhotos(member, 'instagram').map(({ id, url }) => ({
          instagram_media_id: id,
          photo_url: url,
        }))
      : [],
    general_information: [
      ...listedQuestions.map(({ field }) => ({
        field_name: field,
        title_text: inLanguage(member.language, labelOf(field)),
        value_list: answerTexts(member, member, field),
        is_hidden: isHidden(member, field),
      })),
      {
        field_name: 'zodiac_sign',
        title_text: inLanguage(member.language, labelOf('zodiac_sign')),
        value_list: [inLanguage(member.language, zodiac.text)],
        is_hidden: false,
      },
    ],
    hobbies: chosenOptions(member, 'hobbies'),
    character_general: chosenOptions(member, 'character_general'),
    life_types: chosenOptions(member, 'life_types'),
  };
}

export function addOwnProfile(calls: Calls) {
  calls.get('me', ({ world, viewer }) => ({ data: ownProfile(world, viewer) }));
}
