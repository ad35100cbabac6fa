import { useMemo, useState } from 'react';
import { api } from '@/api/api';
import { ProfileEditPhoto } from '../model/ProfileEditPhoto';
import type { RefreshProfile } from '../model/RefreshProfile';
import type { UserEditObject } from '../model/UserEditObject';
import { movedPhoto } from './movedPhoto';

type Carried = { held: number; target: number };

/** The photos in the order that the member gives them, and the saving of it. */
export function usePhotoOrder(userEditObject: UserEditObject, refreshFunction: RefreshProfile) {
  const [carried, setCarried] = useState<Carried | null>(null);
  const [isSaving, setIsSaving] = useState(false);
  /** What was saved holds until the profile has come anew, also when that fails. */
  const [saved, setSaved] = useState<{ of: UserEditObject; pictures: ProfileEditPhoto[] }>();
  const loaded = useMemo(() => userEditObject.Pictures, [userEditObject]);
  const pictures = saved?.of === userEditObject ? saved.pictures : loaded;

  async function reOrderCompleted(held: number, target: number) {
    if (held === target) {
      setCarried(null);
      return;
    }
    setCarried({ held, target });
    setIsSaving(true);
    const moved = movedPhoto(pictures, held, target).map(
      ({ picture }, index) => new ProfileEditPhoto(picture, index),
    );
    try {
      await api.pictures.put.MePictureArrangement(moved.map(({ Id }) => Id));
      setSaved({ of: userEditObject, pictures: moved });
    } catch {
      // The call has told it; the photos glide back.
    }
    setCarried(null);
    await refreshFunction();
    setIsSaving(false);
  }

  return {
    pictures,
    holdIndex: carried?.held ?? null,
    draggedIndex: carried?.target ?? null,
    isSaving,
    onCarry: (held: number, target: number) => setCarried({ held, target }),
    onGivenUp: () => setCarried(null),
    reOrderCompleted,
  };
}
