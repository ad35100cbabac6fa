import { ComplaintForm } from './ComplaintForm';
import type { Complained } from './complaint';

/** About what a member wrote. */
export const ReportMessageActionComp = (about: Complained) => (
  <ComplaintForm kind="message" about={about} />
);
