import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CoverableLayer } from '@/components/user-interface/modals/CoverableLayer';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { footerHeight, ProfileEditQuestionsFooter } from './ProfileEditQuestionsFooter';
import { ProfileEditQuestionsHeader } from './ProfileEditQuestionsHeader';
import type { AnswerPair, QuestionEditorProps } from './QuestionEditorProps';

type Props = QuestionEditorProps & {
  /** What the button hands back, the main field first. */
  answer: () => AnswerPair[];
  /** The answers are a list that scrolls below the button. */
  isList?: boolean;
  /** What the answer depends on is still on its way. */
  isWaiting?: boolean;
  children: ReactNode;
};

/** What all editors of a question share: the question above, the button below, the answers between them. */
export function QuestionFrame({
  question,
  giveAnswer,
  closeEditPanel,
  isSaving = false,
  answer,
  isList = false,
  isWaiting = false,
  children,
}: Props) {
  return (
    <>
      <ProfileEditQuestionsHeader question={question} closeEditPanel={closeEditPanel} />
      <CoverableLayer isCovered={isSaving} style={styles.body}>
        <ScrollView
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, isList && styles.list]}
        >
          {children}
        </ScrollView>
      </CoverableLayer>
      <ProfileEditQuestionsFooter
        isThereScrollView={isList}
        isBusy={isSaving || isWaiting}
        clickFunction={() => {
          if (question.field_name && !isWaiting) giveAnswer?.(answer());
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  body: { flexShrink: 1 },
  content: {
    gap: VVStyle.responsiveSize(16),
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingVertical: VVStyle.responsiveSize(12),
  },
  list: { gap: VVStyle.responsiveSize(8), paddingBottom: footerHeight },
});
