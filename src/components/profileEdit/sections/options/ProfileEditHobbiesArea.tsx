import type { SectionProps } from '../SectionProps';
import { OptionSection } from './OptionSection';

/** What the member likes to do. */
export const ProfileEditHobbiesArea = ({ userEditObject, openEditPanelFunction }: SectionProps) => (
  <OptionSection
    fieldName="hobbies"
    options={userEditObject.EditAreaHobbies}
    isWrapping
    openEditPanelFunction={openEditPanelFunction}
  />
);
