/*
 * Connects and disconnects social networks and lists their photos, which are drawings of sample
 * people. The state is one token for each network on the viewer: connecting Facebook fills it,
 * disconnecting empties it, and the photo calls check it before they answer. Instagram's token is
 * read here but set elsewhere, by the page opened in the browser.
 */
import type {
  FacebookAlbum,
  FacebookPhoto,
  InstagramPhoto,
  InstagramPhotosAnswer,
  SettingsAnswer,
} from '../../../src/api/records';
import { type Call, type Calls, pointerRefusal, Refusal } from '../../callTable';
import { inLanguage } from '../../world/language';
import { pictureUrl } from '../../world/members';
import { people } from '../../world/people/people';
import { type Member, secretText } from '../../world/world';

/** Drawings that stand for the photos of another network. */
export function samplePhotos(viewer: Member, network: string) {
  // Takes at most 12 people, the 9th to the 20th of the viewer's gender. The choice is the same on
  // each call, which the albums and the paging below depend on.
  return people
    .filter(({ gender }) => gender === viewer.gender)
    .slice(8, 20)
    .map(({ id }) => ({
      id: `${network}-${id}`,
      url: pictureUrl(viewer, `${id}-2.svg`, 780),
      thumbnail: pictureUrl(viewer, `${id}-2.svg`, 140),
    }));
}

/**
 * Links the network's name in the path to the field that holds its token.
 */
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
  // Either a stored token or one sent along with the query is enough.
  if (!viewer.facebookToken && !query.access_token) throw facebookExpired();
}

export function addNetworks(calls: Calls) {
  calls.post('me/connects/facebook', ({ viewer }) => {
    viewer.facebookToken = `extended-${secretText()}`;
    return {};
  });
  calls.delete('me/connects/:network', ({ viewer, params }) => {
    const key = networks[params.network ?? ''];
    if (!key) throw pointerRefusal();
    // An empty text means not connected, as the checks only ask whether there is a token.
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
    // These two are also the first photos of the two albums, since the photos are dealt out by
    // turns. With too few people the cover is left empty.
    const [first, second] = samplePhotos(call.viewer, 'facebook');
    const items: FacebookAlbum[] = [
      {
        facebook_album_id: 'album-1',
        name: inLanguage(call.viewer.language, [
          'Profil fotoğrafları',
          'Profile pictures',
          'Profilbilder',
        ]),
        cover_photo_thumbnail_url: first?.thumbnail ?? '',
      },
      {
        facebook_album_id: 'album-2',
        name: inLanguage(call.viewer.language, ['Yaz tatili', 'Summer vacation', 'Sommerurlaub']),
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
    // A missing or unreadable position starts from the beginning.
    const start = Number(query.next) || 0;
    // Pages hold 6 photos. Of 12, the first page gives "6" as next and the second gives an empty
    // text, which ends the list.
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
