/*
 * Loads the character questions and shows one of three bodies under a fixed header, by the phase
 * of the load. While the call runs, the empty state feeds the same progress and question
 * components that CharacterQuestionnaire draws later. After a failure, a message offers the
 * reload. Once the list is there, CharacterQuestionnaire takes it over and keeps its own state.
 */
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { useRecord } from '@/components/lists/useRecord';
import { CharacterAnalysisHeader } from './CharacterAnalysisHeader';
import { CharacterAnalysisProgress } from './CharacterAnalysisProgress';
import { CharacterAnalysisQuestion } from './CharacterAnalysisQuestion';
import { EmptyCharacterAnalysisQuestionState } from './CharacterAnalysisQuestionState';
import { CharacterQuestionnaire } from './CharacterQuestionnaire';

/**
 * The empty state holds no questions, so there is no choice to save until the list has arrived.
 */
const nothing = () => {};

/** The questions behind the report on the member's character. */
export function CharacterAnalysisQuestionsComp() {
  const { phase, answer, error, reload } = useRecord('questions', () =>
    api.questions.get.QuestionsCharacterAnalysis(),
  );
  return (
    <View testID="character_screen" style={styles.screen}>
      <CharacterAnalysisHeader />
      {phase === 'loading' && (
        <>
          <CharacterAnalysisProgress questionState={EmptyCharacterAnalysisQuestionState} />
          <CharacterAnalysisQuestion
            questionState={EmptyCharacterAnalysisQuestionState}
            setAnswer={nothing}
          />
        </>
      )}
      {phase === 'failed' && (
        <LoadFailed
          testID="character_load_failed"
          text="error_tryagain_later"
          error={error}
          onTryAgain={reload}
        />
      )}
      {answer && <CharacterQuestionnaire questions={answer} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
