import type { ComponentType } from 'react';
import type { SessionObject } from '@/api/records';
import type { TextKey } from '@/localization/Language';
import {
  NavigateToAccountSocialMedia,
  NavigateToDetailedAction,
  NavigateToProfileEdit,
} from '@/navigation/NavigationFunctions';
import { CameraPicture } from '../pictures/CameraPicture';
import { ConfirmedPhonePicture } from '../pictures/ConfirmedPhonePicture';
import { MagnifierPicture } from '../pictures/MagnifierPicture';
import { QuestionPicture } from '../pictures/QuestionPicture';

type FeedCard = {
  Picture: ComponentType;
  title: TextKey;
  /** One after the other, with a blank between. */
  text: readonly TextKey[];
  /** Only closes the card. */
  later: TextKey;
  now: TextKey;
  run: () => void;
  /** The session says so wherever it was done: then the card goes by itself. */
  isDone?: (session: SessionObject) => boolean;
  /** Begins the names of the two buttons. */
  testID: string;
};

/** What the server may ask for on top of the feed, by its name for it. */
export const feedCards = new Map<string, FeedCard>([
  [
    'profile_picture',
    {
      Picture: CameraPicture,
      title: 'ui_profile_picture_popup_title',
      text: ['ui_profile_picture_popup_text', 'ui_profile_picture_popup_text_2'],
      later: 'acc_quit',
      now: 'mobile_photo_add_photo',
      run: () => NavigateToProfileEdit('photos'),
      isDone: ({ user_state }) => user_state.show_add_picture_bar_on_left_menu !== 1,
      testID: 'feed_over_popup_profile_picture',
    },
  ],
  [
    'introduce_yourself_questions',
    {
      Picture: QuestionPicture,
      title: 'ui_introduce_yourself_questions_popup_title',
      text: ['ui_introduce_yourself_questions_popup_text'],
      later: 'acc_quit',
      now: 'proceed_button',
      run: () => NavigateToDetailedAction({ fromWhere: 'newsFeed' }, 'IntroduceYourselfQuestions'),
      testID: 'feed_over_popup_introduce_yourself',
    },
  ],
  [
    'personality_questions',
    {
      Picture: MagnifierPicture,
      title: 'ui_personality_questions_popup_title',
      text: ['ui_personality_questions_popup_text'],
      later: 'acc_quit',
      now: 'proceed_button',
      run: () => NavigateToDetailedAction({ fromWhere: 'newsFeed' }, 'PersonalityQuestions'),
      isDone: ({ profile }) => profile.has_personality_report === 1,
      testID: 'feed_over_popup_personality_questions',
    },
  ],
  [
    'phone_confirmation',
    {
      Picture: ConfirmedPhonePicture,
      title: 'ui_social_popup_28',
      text: ['ui_social_popup_29'],
      later: 'popup_remind_me_later',
      now: 'custom_popup_verify_phone_button',
      run: () => NavigateToAccountSocialMedia({ startWithPhoneModalVisible: true }),
      testID: 'feed_over_popup_phone_confirmation',
    },
  ],
]);

/** A banner of its own takes the card's place. */
export const streamName = 'promote_special_livestream';
