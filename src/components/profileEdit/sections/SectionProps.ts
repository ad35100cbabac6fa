import type { UserEditObject } from '../model/UserEditObject';

/** What every section with questions is given. */
export type SectionProps = {
  userEditObject: UserEditObject;
  /** Asks the question of this row. */
  openEditPanelFunction?: (fieldName: string) => void;
};
