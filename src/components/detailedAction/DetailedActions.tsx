/*
 * Chooses a page by the action in the route's parameters and gives it the whole screen.
 * detailedActionOf splits the parameters into action and about; the action is looked up in pages,
 * and the fields of about become the page's props.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Complained } from '@/components/complaints/complaint';
import { ReportMessageActionComp } from '@/components/complaints/ReportMessageActionComp';
import { ReportNewsFeedActionComp } from '@/components/complaints/ReportNewsFeedActionComp';
import { ReportUserActionComp } from '@/components/complaints/ReportUserActionComp';
import { CharacterAnalysisQuestionsComp } from '@/components/registration/questionnaires/character/CharacterAnalysisQuestionsComp';
import { HappyBirthdayComp } from '@/components/registration/questionnaires/HappyBirthdayComp';
import { IntroduceYourselfQuestionsActionComp } from '@/components/registration/questionnaires/introduction/IntroduceYourselfQuestionsActionComp';
import { Colors } from '@/components/user-interface/Colors';
import { useRoute } from '@/navigation/router';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { detailedActionOf } from './detailedActionOf';

/**
 * The keys are the names callers navigate with, such as 'ReportUser' from the conversation
 * options, so a renamed key needs its callers changed too. Two of them share the form for posts.
 */
const pages = new Map<string, ComponentType<Complained>>([
  ['ReportNewsFeed', ReportNewsFeedActionComp],
  ['ReportNewsFeedContent', ReportNewsFeedActionComp],
  ['ReportUser', ReportUserActionComp],
  ['ReportMessage', ReportMessageActionComp],
  ['IntroduceYourselfQuestions', IntroduceYourselfQuestionsActionComp],
  ['PersonalityQuestions', CharacterAnalysisQuestionsComp],
  ['HappyBirthday', HappyBirthdayComp],
]);

/** Holds a page that menus, cards and pushes open and that has the whole screen to itself. */
export function DetailedActions() {
  const { action, about } = detailedActionOf(useRoute().params);
  // An action without an entry gives undefined, and the screen then stays empty instead of
  // throwing.
  const Page = pages.get(action);

  useScreenInFront('DetailedAction', '', 'hideBoth');

  // The key goes by content: an equal about in a new object keeps the page and its state, while
  // userId 5 turning into 6 mounts a new one.
  return (
    <View style={styles.screen}>
      {/* A page about somebody else begins anew, and keeps nothing that was written about the last one. */}
      {Page && <Page key={JSON.stringify([action, about])} {...about} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.White } });
