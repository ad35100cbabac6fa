import type { SectionProps } from '../SectionProps';
import { OptionSection } from './OptionSection';

/** What the member is like to live with. */
export const ProfileEditCharacterFeaturesArea = ({
  userEditObject,
  openEditPanelFunction,
}: SectionProps) => (
  <OptionSection
    fieldName="character_general"
    options={userEditObject.EditAreaCharacterFeatures}
    openEditPanelFunction={openEditPanelFunction}
  />
);
