/*
 * Draws nothing in place; an effect opens the guide as a global modal while `isVisible` is true.
 * Dismissing it only calls `setVisible(false)`, and the owner must then change the prop.
 */
import { useEffect, useEffectEvent } from 'react';
import { openModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { PhotoGuide } from './PhotoGuide';

type Props = { isVisible?: boolean; setVisible: (isVisible: boolean) => void };

/** Shows which photos to add, while its owner wants it to. */
export function ProfileEditPhotoGuideModal({ isVisible = false, setVisible }: Props) {
  // The effect event calls the latest `setVisible` without being a dependency, so a new setter
  // doesn't close and reopen the guide.
  const close = useEffectEvent(() => setVisible(false));
  useEffect(() => {
    if (!isVisible) return;
    const onDismiss = () => close();
    const guide = () => <PhotoGuide onClose={onDismiss} />;
    // What `openModal` returns serves as the effect's cleanup, so it runs when `isVisible` changes
    // or the owner unmounts.
    return openModal(Language('edit_photo_guide_text_title'), guide, true, onDismiss);
  }, [isVisible]);
  return null;
}
