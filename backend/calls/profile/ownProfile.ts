import type {
  FacebookAlbum,
  FacebookPhoto,
  InstagramPhoto,
  InstagramPhotosAnswer,
  OwnProfile,
  QuestionAnswer,
  SettingsAnswer,
} from '../../../src/api/records';
import { type Call, type Calls, pointerRefusal, Refusal } from '../../callTable';
import { keepUpload } from '../../drawing/pictures';
import { answerTexts, districtOf, fillPercentage, isHidden } from '../../world/answers';
import { approve } from '../../world/happenings';
import { inLanguage } from '../../world/language';
import { arrangedPictures, badgesOf, pictureUrl } from '../../world/members';
import { people } from '../../world/people/people';
import { addPost } from '../../world/posts';
import { labelOf } from '../../world/questions/labels';
import { findQuestion, listedQuestions } from '../../world/questions/questions';
import { type Member, type Picture, secretText, type World } from '../../world/world';
import { zodiacOf } from '../../world/zodiac';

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

/** Drawings that stand for the photos of another network. */
function samplePhotos(viewer: Member, network: string) {
  return people
    .filter(({ gender }) => gender === viewer.gender)
    .slice(8, 20)
    .map(({ id }) => ({
      id: `${network}-${id}`,
      url: pictureUrl(viewer, `${id}-2.svg`, 780),
      thumbnail: pictureUrl(viewer, `${id}-2.svg`, 140),
    }));
}

/** A new photo waits for approval and stands in the feed; the first one becomes the profile picture. */
function addPicture(world: World, member: Member, file: string) {
  const id = world.nextId();
  const picture: Picture = { id, file, caption: '', approval: 'waiting_approval' };
  member.pictures.push(picture);
  world.later(60, () => approve(picture));
  if (member.pictures.length === 1) member.profilePictureId = id;
  member.photosUploaded += 1;
  addPost(world, member, { type: 9, pictureIds: [id] });
}

function deletePicture(world: World, member: Member, id: number) {
  const place = member.pictures.findIndex((picture) => picture.id === id);
  if (place < 0) throw pointerRefusal();
  member.pictures.splice(place, 1);
  for (const post of world.posts)
    post.pictureIds = post.pictureIds.filter((pictureId) => pictureId !== id);
  world.posts = world.posts.filter(({ type, pictureIds }) => type !== 9 || pictureIds.length > 0);
  if (member.profilePictureId === id) member.profilePictureId = member.pictures[0]?.id ?? 0;
}

const networks: Record<string, 'facebookToken' | 'instagramToken'> = {
  facebook: 'facebookToken',
  instagram: 'instagramToken',
};

const facebookExpired = () =>
  new Refusal(
    [
      'Facebook bağlantının süresi doldu. Lütfen yeniden bağlan.',
      'Your Facebook connection has expired. Please connect again.',
      'Ihre Verbindung zu Facebook ist abgelaufen. Bitte verbinden Sie Ihr Konto erneut.',
    ],
    1540,
  );

function checkFacebook({ viewer, query }: Call) {
  if (!viewer.facebookToken && !query.access_token) throw facebookExpired();
}

export function addOwnProfile(calls: Calls) {
  calls.get('me', ({ world, viewer }) => ({ data: ownProfile(world, viewer) }));

  calls.post('me/photos', ({ world, viewer, files }) => {
    addPicture(world, viewer, keepUpload(world, files));
    return {};
  });
  calls.post('me/photos/url', ({ world, viewer, body }) => {
    // Only pictures that this server itself offered: it fetches nothing from elsewhere.
    const file = /\/pictures\/\d+\/([\w-]+\.svg)$/.exec(String(body.picture_url))?.[1];
    if (!file)
      throw new Refusal([
        'Bu fotoğraf alınamadı.',
        'This photo could not be loaded.',
        'Dieses Foto konnte nicht geladen werden.',
      ]);
    addPicture(world, viewer, file);
    return {};
  });
  calls.delete('me/photos/:id', ({ world, viewer, params }) => {
    deletePicture(world, viewer, Number(params.id));
    return {};
  });
  calls.delete('me/photos/:id/:pointer', ({ world, viewer, params }) => {
    const id = world.pointers.read('delete_picture', viewer.id, params.pointer);
    if (id !== Number(params.id)) throw pointerRefusal();
    deletePicture(world, viewer, id);
    return {};
  });
  calls.put('me/profile_photo', ({ viewer, body }) => {
    const picture = viewer.pictures.find(({ id }) => id === Number(body.picture_id));
    if (!picture) throw pointerRefusal();
    viewer.profilePictureId = picture.id;
    return {};
  });
  calls.put('me/picture_arrangement', ({ viewer, body }) => {
    viewer.arrangement = String(body.picture_ids_json ?? '');
    return {};
  });

  calls.post('me/connects/facebook', ({ viewer }) => {
    viewer.facebookToken = `extended-${secretText()}`;
    return {};
  });
  calls.delete('me/connects/:network', ({ viewer, params }) => {
    const key = networks[params.network ?? ''];
    if (!key) throw pointerRefusal();
    viewer[key] = '';
    return {};
  });
  calls.get('me/settings', ({ viewer }) => {
    const data: SettingsAnswer = {
      social_network_model: { instagram_extended_accesstoken: viewer.instagramToken },
    };
    return { data };
  });

  calls.get('social_network/facebook/albums', (call) => {
    checkFacebook(call);
    const [first, second] = samplePhotos(call.viewer, 'facebook');
    const items: FacebookAlbum[] = [
      {
        facebook_album_id: 'album-1',
        name: 'Profil fotoğrafları',
        cover_photo_thumbnail_url: first?.thumbnail ?? '',
      },
      {
        facebook_album_id: 'album-2',
        name: 'Yaz tatili',
        cover_photo_thumbnail_url: second?.thumbnail ?? '',
      },
    ];
    return { items };
  });
  calls.get('social_network/facebook/albums/photos', (call) => {
    checkFacebook(call);
    const photos = samplePhotos(call.viewer, 'facebook');
    const items: FacebookPhoto[] = photos
      .filter((_, index) => index % 2 === (call.query.facebook_album_id === 'album-2' ? 1 : 0))
      .map(({ id, url, thumbnail }) => ({
        facebook_photo_id: id,
        image_url: url,
        image_thumbnail_url: thumbnail,
      }));
    return { items };
  });
  calls.get('me/social_network/instagram/photos', ({ viewer, query }) => {
    if (!viewer.instagramToken)
      throw new Refusal(
        [
          'Önce Instagram hesabını bağla.',
          'Connect your Instagram account first.',
          'Bitte verbinden Sie zuerst Ihr Instagram-Konto.',
        ],
        2092,
      );
    const photos = samplePhotos(viewer, 'instagram');
    const start = Number(query.next) || 0;
    const data: InstagramPhotosAnswer = { next: start + 6 < photos.length ? `${start + 6}` : '' };
    const items: InstagramPhoto[] = photos
      .slice(start, start + 6)
      .map(({ id, url, thumbnail }) => ({
        instagram_media_id: id,
        photo_url: url,
        thumbnail_url: thumbnail,
      }));
    return { data, items };
  });
}
