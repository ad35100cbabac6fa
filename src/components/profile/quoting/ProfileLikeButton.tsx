/*
 * Shows a heart that opens a message quoting a photo, a long text or an answer of the member.
 * likeSource decides what is quoted and which event is logged, and quoteItem receives the result.
 * canQuote decides beforehand whether the heart appears at all.
 */
import { type ReactElement, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SendAnalyticalEvent } from '@/analytics/AnalyticsSenders';
import { EQuotingIconKeyword } from '@/components/chat/conversation/EQuotingIconKeyword';
import { EQuotingSource } from '@/components/chat/QuoteObject';
import { IconHeart } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { UserObject } from '../record/UserModels';
import { canQuote, quoteItem } from './quoteItem';

type Props = {
  active?: boolean;
  userData: UserObject;
  /**
   * Counts within userData.Pictures and matters only when a photo is quoted.
   */
  photoIndex?: number;
  /**
   * Serves both as the keyword of the quoted title and, for long texts, as the choice of event.
   */
  question?: string;
  answer?: string;
  icon?: ReactElement | null;
  iconKeyword?: string;
  colors?: readonly string[];
  likeSource?: EQuotingSource;
  /** Moves the heart from the top right of its section. */
  extraStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * Any other question sends no event, but its text is still quoted.
 */
const likeTheLongText = (question: string) => {
  if (question === 'aboutyourself') SendAnalyticalEvent.profile_about_like();
  if (question === 'lookingfor') SendAnalyticalEvent.profile_traits_like();
};

/** A heart beside a photo or an answer: it starts a message that quotes it. */
export function ProfileLikeButton({
  active = false,
  userData,
  photoIndex = 0,
  question = '',
  answer = '',
  icon = null,
  iconKeyword = EQuotingIconKeyword.none,
  colors = [],
  likeSource = EQuotingSource.profileImage,
  extraStyle,
  testID,
}: Props) {
  // Takes the value of active at the first render; later changes of the prop don't reach the
  // heart.
  const [isFilled] = useState(active);

  function like() {
    // Each case logs its event before quoting. A source other than these three does nothing.
    switch (likeSource) {
      case EQuotingSource.profileImage:
        SendAnalyticalEvent.profile_photos_like();
        // An index beyond the photos gives an undefined address instead of an error.
        quoteItem(userData, likeSource, { quotedImageUrl: userData.Pictures[photoIndex]?.url });
        break;
      case EQuotingSource.profileText:
        likeTheLongText(question);
        // A long text is accompanied by the member's first photo, or by an empty address if there
        // are no photos.
        quoteItem(userData, likeSource, {
          quotedImageUrl: userData.Pictures[0]?.url ?? '',
          quotedText: answer,
          quotedTitleKeyword: question,
        });
        break;
      case EQuotingSource.profileTextArea:
        SendAnalyticalEvent.profile_questions_like();
        // An answer goes without a photo; its icon, keyword and colours stand in for one. The
        // colours are copied because the prop is read-only.
        quoteItem(userData, likeSource, {
          quotedTitleKeyword: question,
          quotedText: answer,
          quotedIcon: icon,
          quotedIconKeyword: iconKeyword,
          quotedIconBackgroundColors: [...colors],
        });
        break;
    }
  }

  // Comes after useState, so the hook runs even when no heart is drawn.
  if (!canQuote(userData, likeSource)) return null;
  return (
    <VVButton
      testID={testID}
      accessibilityLabel={Language('my_profile_send_message')}
      onPress={like}
      style={[styles.button, extraStyle]}
    >
      <IconHeart size={VVStyle.responsiveSize(16)} active={isFilled} />
    </VVButton>
  );
}

/**
 * The parent section is the reference for this absolute position. extraStyle is applied after it
 * and can override any of these values.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    right: VVStyle.responsiveSize(16),
    width: VVStyle.responsiveSize(28),
    height: VVStyle.responsiveSize(28),
    borderRadius: VVStyle.responsiveSize(14),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
    ...VVStyle.defaultSoftShadow,
  },
});
