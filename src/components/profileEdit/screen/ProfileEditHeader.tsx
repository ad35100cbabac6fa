/*
 * Draws the header with the title for editing, and asks for a back button and a profile preview.
 */
import { VVGenericHeaderV2 } from '@/components/user-interface/header/VVGenericHeaderV2';
import { Language } from '@/localization/Language';

export function ProfileEditHeader() {
  return (
    <VVGenericHeaderV2
      title={Language('edit_profile')}
      preferredOptions={{ backButton: true, profilePreview: true }}
    />
  );
}
