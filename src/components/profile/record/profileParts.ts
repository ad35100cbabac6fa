import { cloneElement, type ReactElement } from 'react';
import { unknownNeighbour } from '@/api/examples';
import { fitted } from '@/api/fitted';
import type { AdjacentProfile, TraitItem } from '@/api/records';
import { PersonalInformationIcons } from '@/components/facts/personalInformation';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** What a member's profile shows of one picture. */
export type ProfilePhoto = { id: number; url: string; thumbnail: string; caption: string };

/** The member before or after this one in the list from which the profile was opened. */
export type Neighbour = {
  userId: number;
  pointer: string;
  thumbnail: string;
  name: string;
  age: string | number;
};

export type ProfileTag = { key: string; text: string; icon?: ReactElement };

/** A hobby, a trait or a way of life; `match` says that the viewer shares it. */
export type ProfileFeature = {
  text: string;
  icon: ReactElement | undefined;
  iconKeyword: string;
  match: boolean;
};

/** An answer in the member's own words. */
export type TextQuestion = {
  fieldName: string;
  editKey: string;
  title: string;
  text: string;
  icon: ReactElement | undefined;
  iconKeyword: string;
  colors: readonly [string, string];
  match: boolean;
  isLocked: boolean;
};

const nobody: Neighbour = { userId: -1, pointer: '', thumbnail: '', name: '', age: 18 };

export function neighbourOf(profile?: AdjacentProfile | null): Neighbour {
  const { user_id, pointer, profile_picture, name, age } = fitted(unknownNeighbour, profile);
  if (user_id === -1) return nobody;
  return { userId: user_id, pointer, thumbnail: profile_picture.url, name, age };
}

export function tagIcon(key: string): ReactElement | undefined {
  const icon = PersonalInformationIcons[key];
  return icon && cloneElement(icon, { size: VVStyle.responsiveSize(16) });
}

export const featuresOf = (
  traits: readonly TraitItem[],
  iconOf: (key: string) => ReactElement | undefined,
): ProfileFeature[] =>
  traits.map(({ key, value, is_mutual }) => ({
    text: value,
    icon: iconOf(key),
    iconKeyword: key,
    match: is_mutual,
  }));
