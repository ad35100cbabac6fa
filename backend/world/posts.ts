import { type Member, now, type Post, type World } from './world';

/** Adds to the feed; the newest post stands first. */
export function addPost(world: World, member: Member, post: Pick<Post, 'type'> & Partial<Post>) {
  world.posts.unshift({
    id: world.nextId(),
    userId: member.id,
    at: now(),
    pictureIds: [],
    text: '',
    changes: {},
    isBoost: false,
    likedBy: new Set(),
    ...post,
  });
}
