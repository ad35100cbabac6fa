import type { ComponentType } from 'react';
import { HomeMatchesComp } from '@/components/newsFeed/suggested/HomeMatchesComp';

type Joints = {
  /** The strip of suggested members below an empty list. */
  SuggestedMembers?: ComponentType;
};

/** The ways from the lists of members into other rooms. What has no line here isn't drawn. */
export const joints: Joints = { SuggestedMembers: HomeMatchesComp };
