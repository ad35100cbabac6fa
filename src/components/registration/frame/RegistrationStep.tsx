/*
 * Lays out one step of the registration: a header, the question with its icon, title and
 * description, the controls that answer it, and a footer. The field name of the question drives
 * the changes between steps, because it is the key of both the animated part and the shield
 * against double taps. The header button and the system's back run the same handler, while a long
 * press has a separate, optional one. The caller supplies the controls and the footer and keeps
 * their state.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { DoubleTapShield } from '@/components/user-interface/modals/DoubleTapShield';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { KeyboardArea } from '@/platform/screen/KeyboardArea';
import { onSystemBack } from '@/platform/screen/systemBack';
import { TransitionView } from '@/platform/screen/TransitionView';
import { useSafeArea } from '@/store/useSafeArea';
import type { RegistrationQuestionState } from '../questions/RegistrationQuestionState';
import { RegisterHeader } from './RegisterHeader';
import { RegisterQuestionDescription } from './RegisterQuestionDescription';
import { RegisterQuestionIcon } from './RegisterQuestionIcon';
import { RegisterQuestionTitle } from './RegisterQuestionTitle';

type Props = {
  questionState: RegistrationQuestionState;
  /** What the header's button and the system's back do. */
  onBack: () => void;
  onLongBack?: () => void;
  /** Wheels turn by themselves: a page that scrolls would get in their way. */
  isStill?: boolean;
  /**
   * Sits inside the part keyed by the field name, so local state in here is lost when the question
   * changes.
   */
  children: ReactNode;
  /**
   * Stands outside the keyed and scrolling part: it stays in view, and is neither remounted nor
   * faded in with a new question.
   */
  footer: ReactNode;
};

/** What all pages of the registration look like: the question, what answers it, and the way on. */
export function RegistrationStep({
  questionState,
  onBack,
  onLongBack,
  isStill = false,
  children,
  footer,
}: Props) {
  const { bottom } = useSafeArea();
  // Undefined as long as there is no question; when one arrives, the key changes too and the entry
  // animation runs for it.
  const name = questionState.question?.field_name;
  // Gives the listener below the newest onBack. Without it, the listener, which is set up once,
  // would go on calling the handler of the first render.
  const goBack = useEffectEvent(onBack);
  // Registers once for each mount, hence the empty dependency list. What onSystemBack returns
  // becomes the cleanup of the effect, so the arrow has to keep returning it.
  useEffect(
    () =>
      onSystemBack(() => {
        goBack();
        return true;
      }),
    [],
  );
  return (
    <View style={styles.page}>
      <RegisterHeader
        questionState={questionState}
        backFunction={onBack}
        longPressFunction={onLongBack}
      />
      <KeyboardArea style={styles.column}>
        <TransitionView
          key={name}
          from={{ opacity: 0, translateY: VVStyle.responsiveSize(12) }}
          pose={{ opacity: 1, translateY: 0 }}
          duration={200}
          style={styles.column}
        >
          <View style={styles.head}>
            <RegisterQuestionIcon questionState={questionState} />
            <RegisterQuestionTitle questionState={questionState} />
            <RegisterQuestionDescription questionState={questionState} />
          </View>
          {isStill ? (
            <View style={[styles.column, styles.content]}>{children}</View>
          ) : (
            <ScrollView
              alwaysBounceVertical={false}
              keyboardShouldPersistTaps="handled"
              style={styles.column}
              contentContainerStyle={styles.content}
            >
              {children}
            </ScrollView>
          )}
        </TransitionView>
        <View style={styles.footer}>{footer}</View>
        {/* The next question comes up under the finger that answered the last one. */}
        <DoubleTapShield key={`shield of ${name}`} />
      </KeyboardArea>
      <View style={{ height: bottom }} />
    </View>
  );
}

/** Beside everything that a step shows. */
export const stepMargin = VVStyle.responsiveSize(24);

/**
 * The head and the footer don't scroll. The content has flexGrow, so it fills the free height when
 * it is short and can still grow beyond it when it is long.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  column: { flex: 1 },
  head: {
    gap: VVStyle.responsiveSize(12),
    paddingTop: VVStyle.responsiveSize(24),
    paddingBottom: VVStyle.responsiveSize(12),
    paddingHorizontal: stepMargin,
  },
  content: {
    flexGrow: 1,
    gap: VVStyle.responsiveSize(16),
    paddingVertical: VVStyle.responsiveSize(12),
    paddingHorizontal: stepMargin,
  },
  footer: {
    gap: VVStyle.responsiveSize(8),
    paddingVertical: VVStyle.responsiveSize(12),
    paddingHorizontal: stepMargin,
  },
});
