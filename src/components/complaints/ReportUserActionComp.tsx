import { ComplaintForm } from './ComplaintForm';
import type { Complained } from './complaint';

/** About a member, from their profile or a conversation. */
export const ReportUserActionComp = (about: Complained) => (
  <ComplaintForm kind="profile" about={about} />
);
