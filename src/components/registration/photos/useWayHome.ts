/*
 * Returns a function that goes home at once if the member is free to leave, and otherwise shows a
 * warning with a choice.
 */
import { useRef } from 'react';
import { ShowGlobalModalTextAndButtons } from '@/components/user-interface/modals/ShowGlobalModalTextAndButtons';
import { EVVGenericButtonStyle } from '@/components/user-interface/VVGenericButton';
import { Language, type TextKey } from '@/localization/Language';
import { NavigateToHome } from '@/navigation/NavigationFunctions';

/**
 * The threshold is inclusive: three photos need no warning, two still do.
 */
const enoughPhotos = 3;

type Leave = 'withoutPhoto' | 'plain';
const warnings: Record<Leave, { text: TextKey; stay: TextKey }> = {
  withoutPhoto: {
    text: 'register_photo_upload_no_photo_warning',
    stay: 'register_photo_upload_add_more',
  },
  plain: { text: 'register_photo_upload_few_photo_warning', stay: 'mobile_photo_add_photo' },
};

/** The way out of the photo step: whoever has few photos is asked once whether to add more. */
export function useWayHome(photoCount: number) {
  // A ref is enough, since nothing on screen depends on it and it is read only when the member
  // tries to leave.
  const isFree = useRef(false);
  // It stays so when photos are deleted later.
  if (photoCount >= enoughPhotos) isFree.current = true;
  return (leave: Leave) => {
    if (isFree.current) {
      NavigateToHome();
      return;
    }
    const free = () => {
      isFree.current = true;
    };
    // The way of leaving picks only the texts; it has no say in whether the warning appears.
    const { text, stay } = warnings[leave];
    ShowGlobalModalTextAndButtons(
      Language(text),
      [
        { text: Language(stay), style: EVVGenericButtonStyle.primary, onPress: free },
        {
          text: Language('register_photo_upload_add_later'),
          style: EVVGenericButtonStyle.default,
          // Both buttons free the next attempt, but only this one goes home right away.
          onPress: () => {
            free();
            NavigateToHome();
          },
        },
      ],
      null,
      free,
    );
  };
}
