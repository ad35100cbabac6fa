import { Fragment, memo } from 'react';
import { useFewAtOnce } from '@/components/lists/useFewAtOnce';
import type { UserObject } from '../record/UserModels';
import type { ProfileRow } from './profileRows';

type Props = {
  rows: readonly ProfileRow[];
  profile: UserObject;
  refreshFunction?: () => void;
  isFirstPictureLoaded?: boolean;
};

const nothing = () => {};

/** The sections of a profile, drawn one after the other: what is seen first is there at once. */
export const ProfileSections = memo(function ProfileSections({
  rows,
  profile,
  refreshFunction = nothing,
  isFirstPictureLoaded = true,
}: Props) {
  return useFewAtOnce(rows, 1).map(({ key, draw }) => (
    <Fragment key={key}>{draw({ profile, refreshFunction, isFirstPictureLoaded })}</Fragment>
  ));
});
