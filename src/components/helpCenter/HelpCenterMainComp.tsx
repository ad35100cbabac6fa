import { AccountRow } from '@/components/account/page/AccountRow';
import { IconGallery } from '@/components/icons/Icons';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToHelpPages } from '@/navigation/NavigationFunctions';
import { HelpPage } from './HelpPage';

/** The topics that the app can explain. */
export const HelpCenterMainComp = () => (
  <HelpPage name="HelpCenterMain" title={Language('ios_help_page_title')}>
    <AccountRow
      testID="help_gallery_or_camera_access"
      icon={<IconGallery size={VVStyle.responsiveSize(24)} />}
      title={Language('gallery_or_camera_access')}
      onPress={() => NavigateToHelpPages('GalleryOrCameraAccess')}
    />
  </HelpPage>
);
