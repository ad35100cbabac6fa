/*
 * Holds the suggestions as plain data: a test on the session, the texts and colours, and the page
 * that the button opens. Nothing is filtered or remembered here; `isDue` judges the session it is
 * given, and several tips can be due at once. The key of a tip also makes the name under which its
 * closing is noted.
 */
import type { ComponentType } from 'react';
import type { SessionObject } from '@/api/records';
import {
  IconSlidingCardAvatarWithHeart,
  IconSlidingCardCamera,
  IconSlidingCardPuzzle,
} from '@/components/icons/Icons';
import type { TextKey } from '@/localization/Language';
import { NavigateToDetailedAction, NavigateToProfileEdit } from '@/navigation/NavigationFunctions';

type Tip = {
  /**
   * A changed key changes that name too, `hideSlidingCard_addPhoto` for `addPhoto`, and a tip
   * closed under the old one would count as open.
   */
  key: string;
  isDue: (session: SessionObject) => boolean;
  text: TextKey;
  button: TextKey;
  open: () => void;
  colors: readonly [string, string];
  Icon: ComponentType<{ size?: number; color?: string }>;
};

/** What a member could still do for themselves, in the order in which it helps most. */
export const tips: readonly Tip[] = [
  {
    key: 'completePersonality',
    isDue: ({ profile }) => profile.has_personality_report === 0,
    text: 'home_tip_personality',
    button: 'home_tip_complete',
    open: () => NavigateToDetailedAction({ fromWhere: 'newsFeed' }, 'PersonalityQuestions'),
    colors: ['#FF6363', '#FF75F1'],
    Icon: IconSlidingCardPuzzle,
  },
  {
    key: 'addPhoto',
    isDue: ({ user_state }) => user_state.show_add_picture_bar_on_left_menu === 1,
    text: 'home_tip_photo',
    button: 'home_tip_add',
    open: () => NavigateToProfileEdit('photos'),
    colors: ['#6663FF', '#75FFD6'],
    Icon: IconSlidingCardCamera,
  },
  {
    key: 'completeProfile',
    // Still due at 99, no longer at 100.
    isDue: ({ user_state }) => user_state.percent_fill_profile < 100,
    text: 'home_tip_profile',
    button: 'home_tip_complete',
    open: () => NavigateToProfileEdit(),
    colors: ['#8B55FF', '#FF46ED'],
    Icon: IconSlidingCardAvatarWithHeart,
  },
];

/** A closed tip stays away for a day under this name. */
export const cookieOf = (key: string) => `hideSlidingCard_${key}`;
