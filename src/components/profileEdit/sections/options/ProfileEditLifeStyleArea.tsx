import type { SectionProps } from '../SectionProps';
import { OptionSection } from './OptionSection';

/** The member's nature. */
export const ProfileEditLifeStyleArea = ({
  userEditObject,
  openEditPanelFunction,
}: SectionProps) => (
  <OptionSection
    fieldName="life_types"
    options={userEditObject.EditAreaLifeStyle}
    openEditPanelFunction={openEditPanelFunction}
  />
);
