import { type Calls, pointerRefusal, Refusal } from '../../callTable';
import { keepUpload } from '../../drawing/pictures';
import { minute } from '../../world/facts/times';
import { approve } from '../../world/life/happenings';
import { addPost } from '../../world/posts';
import { type Member, now, type Picture, type World } from '../../world/world';

/** A new photo waits for approval and stands in the feed; the first one becomes the profile picture. */
function addPicture(world: World, member: Member, file: string) {
  const id = world.nextId();
  const picture: Picture = { id, file, caption: '', approval: 'waiting_approval' };
  member.pictures.push(picture);
  world.later(60, () => approve(picture));
  if (member.pictures.length === 1) member.profilePictureId = id;
  member.photosUploaded += 1;
  // Photos added one after the other are one piece of news.
  const last = world.posts.find(({ userId }) => userId === member.id);
  if (last?.type === 9 && now() - last.at < 5 * minute) last.pictureIds.push(id);
  else addPost(world, member, { type: 9, pictureIds: [id] });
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

export function addPhotos(calls: Calls) {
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
}
