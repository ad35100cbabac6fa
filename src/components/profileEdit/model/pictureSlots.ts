import type { OwnPicture } from '@/api/records';
import { readJsonList } from '@/platform/readJson';
import { ProfileEditPhoto, usualSlots } from './ProfileEditPhoto';

/** The photos that may be shown, in the member's own order; what that leaves out follows in the server's. */
export function pictureSlots(
  pictures: readonly OwnPicture[],
  arrangement: string | null | undefined,
): ProfileEditPhoto[] {
  const kept = pictures.filter(({ approval_status_text: status }) =>
    ['approved', 'waiting_approval'].includes(status),
  );
  const ids = [...new Set(readJsonList(arrangement))];
  const arranged = ids.flatMap((id) => kept.find(({ picture_id }) => picture_id === id) ?? []);
  const others = kept.filter(({ picture_id }) => picture_id && !ids.includes(picture_id));
  const free = Math.max(0, usualSlots - arranged.length);
  const shown = [...arranged, ...others.slice(0, free)];
  return Array.from(
    { length: Math.max(usualSlots, shown.length) },
    (_, index) => new ProfileEditPhoto(shown[index], index),
  );
}
