/*
 * Shows the title of the character analysis in a navigation header whose left button goes back one
 * screen.
 */
import { IconBack } from '@/components/icons/Icons';
import { VVGenericNavHeader } from '@/components/user-interface/header/VVGenericNavHeader';
import { Language } from '@/localization/Language';
import { NavigateBack } from '@/navigation/NavigationFunctions';

export const CharacterAnalysisHeader = () => (
  <VVGenericNavHeader
    title={Language('ui_character_analysis')}
    leftButton={<IconBack />}
    leftButtonPress={NavigateBack}
    isAtEdge={false}
  />
);
