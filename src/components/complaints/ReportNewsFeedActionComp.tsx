import { ComplaintForm } from './ComplaintForm';
import type { Complained } from './complaint';

/** About a post, or its author. */
export const ReportNewsFeedActionComp = (about: Complained) => (
  <ComplaintForm kind="post" about={about} />
);
