/*
 * Draws a member's text questions as a column of answers, or nothing where there are none. The
 * questions come from userData through useFewAtOnce, and each goes to a TextAnswer together with
 * the member and the refresh function, which is handed down untouched.
 */
import { StyleSheet, View } from 'react-native';
import { useFewAtOnce } from '@/components/lists/useFewAtOnce';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { UserObject } from '../record/UserModels';
import { ProfileSpacer } from '../sections/ProfileSpacer';
import { TextAnswer } from './TextAnswer';

type Props = {
  userData: UserObject;
  /** Brings the profile anew once the viewer has opened a lock. */
  refreshFunction: () => void;
};

/** What members answered in their own words. */
export function ProfileTextQuestions({ userData, refreshFunction }: Props) {
  // Stands above the early return, because React needs its hooks called in the same order on each
  // render.
  const questions = useFewAtOnce(userData.TextQuestions, 3);
  // Leaves out the spacer too, so an empty section takes no room.
  if (questions.length === 0) return null;
  return (
    <View>
      <View style={styles.answers}>
        {questions.map((question) => (
          <TextAnswer
            key={question.fieldName}
            userData={userData}
            question={question}
            refreshFunction={refreshFunction}
          />
        ))}
      </View>
      <ProfileSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  answers: {
    gap: VVStyle.responsiveSize(12),
    marginTop: VVStyle.responsiveSize(20),
    marginHorizontal: VVStyle.responsiveSize(16),
  },
});
