/*
 * Draws one question as a row of badge, texts and a control at the end. The isLocked flag of the
 * question decides between two forms: a placeholder with an AnswerLock, or the real text with a
 * like button. The refresh function goes only to the lock, while the member, the answer and the
 * badge's look go to the like button.
 */
import { StyleSheet, Text, View } from 'react-native';
import { EQuotingSource } from '@/components/chat/QuoteObject';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { ProfileLikeButton } from '../quoting/ProfileLikeButton';
import type { TextQuestion } from '../record/profileParts';
import type { UserObject } from '../record/UserModels';
import { AnswerLock } from './AnswerLock';
import { QuestionBadge } from './QuestionBadge';

type Props = { userData: UserObject; question: TextQuestion; refreshFunction: () => void };

/** One question with the member's answer. A locked answer isn't on the page at all. */
export function TextAnswer({ userData, question, refreshFunction }: Props) {
  // The real text is read here but reaches the tree only when isLocked is false. A locked row
  // shows the placeholder instead, and the like button, which carries the text as its answer,
  // isn't made at all.
  const { fieldName, title, text, icon, iconKeyword, colors, match, isLocked } = question;
  // Test IDs are built on the field's name, so it has to be unique among the questions shown. For
  // the field "music" the heart becomes profile_text_question_music_like_button.
  const name = `profile_text_question_${fieldName}`;
  // The later style wins, so a question that is both liked and locked has the dark box of the
  // lock. The inert flag goes in by a spread, which TypeScript doesn't check for props that View
  // doesn't declare.
  return (
    <View
      testID={name}
      style={[styles.box, match && styles.likedBox, isLocked && styles.lockedBox]}
    >
      <QuestionBadge icon={icon} colors={colors} />
      <View {...{ inert: isLocked }} aria-hidden={isLocked} style={styles.texts}>
        <Text testID={`${name}_title_text`} style={styles.title}>
          {title}
        </Text>
        <Text testID={`${name}_value_text`} style={styles.answer}>
          {isLocked ? Language('locked_placeholder') : text}
        </Text>
      </View>
      {isLocked ? (
        <AnswerLock question={question} refreshFunction={refreshFunction} />
      ) : (
        <ProfileLikeButton
          testID={`${name}_like_button`}
          active={match}
          userData={userData}
          likeSource={EQuotingSource.profileTextArea}
          question={fieldName}
          answer={text}
          icon={icon}
          iconKeyword={iconKeyword}
          colors={colors}
          extraStyle={styles.heart}
        />
      )}
    </View>
  );
}

/**
 * Both coloured boxes set the border and the background to the same colour, so the border of 1
 * stays in the layout without being seen on a locked box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    padding: VVStyle.responsiveSize(12),
    borderWidth: 1,
    borderColor: Colors.GreyFill,
    borderRadius: VVStyle.responsiveSize(12),
    overflow: 'hidden',
    backgroundColor: Colors.GreyFill,
  },
  likedBox: { borderColor: '#FFA9CA', backgroundColor: '#FFF1F6' },
  // The white words of the lock stand on it.
  lockedBox: { borderColor: '#565B6E', backgroundColor: '#565B6E' },
  texts: {
    flex: 1,
    minWidth: 0,
    gap: VVStyle.responsiveSize(2),
    // The heart stands beside them.
    paddingRight: VVStyle.responsiveSize(28),
  },
  title: { ...textStyles.note, color: Colors.VVText3 },
  answer: { ...textStyles.small, ...VVStyle.fontWeights.fontSemiBold },
  heart: { top: VVStyle.responsiveSize(10), right: VVStyle.responsiveSize(10) },
});
