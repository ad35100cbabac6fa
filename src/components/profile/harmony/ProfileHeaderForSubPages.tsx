/*
 * Sets up the navigation header with a back button and, for the zodiac page, an info icon that
 * opens a sheet of explanations.
 */
import { IconBack, IconZodiacInfo } from '@/components/icons/Icons';
import { VVGenericNavHeader } from '@/components/user-interface/header/VVGenericNavHeader';
import { showSheet } from '@/components/user-interface/modals/showSheet';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateBack } from '@/navigation/NavigationFunctions';
import { ProfileHarmonyZodiacInfoModal } from './ProfileHarmonyZodiacInfoModal';

type Props = {
  /**
   * Shown as it is, so the caller translates it first.
   */
  title: string;
  /** The page about the zodiac explains its words. */
  type?: 'zodiac' | 'main';
};

/**
 * The content is passed as a function, so it is made when the sheet asks for it. The handler and
 * the label go to the header for both types; only the icon depends on the type.
 */
const explainZodiac = () =>
  showSheet(Language('zodiac'), () => <ProfileHarmonyZodiacInfoModal />, { isScrolling: true });

/** The header of the harmony's pages. */
export const ProfileHeaderForSubPages = ({ title, type = 'main' }: Props) => (
  <VVGenericNavHeader
    title={title}
    leftButton={<IconBack />}
    leftButtonPress={NavigateBack}
    rightButton={
      type === 'zodiac' ? <IconZodiacInfo size={VVStyle.responsiveSize(20)} /> : undefined
    }
    rightButtonPress={explainZodiac}
    rightButtonLabel={Language('ui_note')}
  />
);
