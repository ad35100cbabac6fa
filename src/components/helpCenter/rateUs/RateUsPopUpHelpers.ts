import { api } from '@/api/api';
import { hasOpenModal } from '@/components/user-interface/modals/openModals';
import { Language, type TextKey } from '@/localization/Language';
import { NavigateToGiveFeedBack } from '@/navigation/NavigationFunctions';
import { currentDialog } from '@/platform/screen/dialogQueue';
import { showAlert } from '@/platform/screen/dialogs';
import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import type { PersistedRate } from '@/store/persistedRecords';
import { whenRestored } from '@/store/persistence';
import { GetUserId } from '@/store/session';
import { store } from '@/store/store';
import { isRateUsDue } from './isRateUsDue';
import { rateInStore } from './rateInStore';

export type ERateUsDecision = PersistedRate['rateUsDecision'];
type Answer = Exclude<ERateUsDecision, 'notShown'>;

const pauseBeforeQuestion = 3000;
/** So many ratings are asked for inside the app; later ones on its page in the store. */
const inAppRatings = 3;

const setOpen = (isOpen: boolean) =>
  store.dispatch({ type: 'ChangeIsRateUsPopUpOpenStatus', object: isOpen });

function ask(number: 1 | 2 | 3, no: () => void, yes: () => void) {
  const text = (part: 'title' | 'message') =>
    Language(`rate_us_popup_${part}_${number}` satisfies TextKey);
  showAlert({
    title: text('title'),
    message: text('message'),
    buttons: [
      { text: Language('rate_us_popup_no'), onPress: no },
      { text: Language('rate_us_popup_yes'), onPress: yes },
    ],
  });
}

/** Asks whoever has been using the app for a while how they like it. */
export async function RateUsPopUpDecisionMaking(): Promise<void> {
  await whenRestored();
  const { persisted, persistedRate, temporaryAppState } = store.getState();
  if (temporaryAppState.isRateUsPopUpOpen) return;
  if (!isRateUsDue(persisted, persistedRate, Date.now())) return;
  setOpen(true);
  ShowRateUsPopUp();
}

let waiting: ReturnType<typeof setTimeout> | undefined;

export function ShowRateUsPopUp(): void {
  const member = GetUserId();
  clearTimeout(waiting);
  waiting = setTimeout(() => {
    // Whoever has logged in meanwhile is asked in their own time.
    if (GetUserId() !== member) return;
    // Nobody is asked in the middle of something else.
    if (hasOpenModal() || currentDialog()) {
      ShowRateUsPopUp();
      return;
    }
    ask(1, ShowRateUsSubQuestionForNoAnswerToPopUp, ShowRateUsSubQuestionForYesAnswerToPopUp);
  }, pauseBeforeQuestion);
}

export const ShowRateUsSubQuestionForYesAnswerToPopUp = (): void =>
  ask(
    2,
    () => RateUsPopupsResult('yes_no'),
    () => RateUsPopupsResult('yes_yes'),
  );

export const ShowRateUsSubQuestionForNoAnswerToPopUp = (): void =>
  ask(
    3,
    () => RateUsPopupsResult('no_no'),
    () => RateUsPopupsResult('no_yes'),
  );

async function letRate(preferInApp: boolean, givenAnswer: Answer) {
  const { success, errorMessage } = await rateInStore(preferInApp);
  if (errorMessage === undefined) return;
  notifyBugsnagAboutError(new Error(errorMessage), 'InAppRateUsError', {
    success,
    errorMessage,
    options: { preferInApp },
    givenAnswer,
  });
}

/** Acts on the member's answer, keeps it and reports it. */
export function RateUsPopupsResult(givenAnswer: Answer): void {
  const { inAppShownCount } = store.getState().persistedRate;
  const isInApp = givenAnswer === 'yes_yes' && inAppShownCount < inAppRatings;
  if (givenAnswer === 'yes_yes') void letRate(isInApp, givenAnswer);
  if (givenAnswer === 'no_yes') NavigateToGiveFeedBack();
  store.dispatch({
    type: 'ChangePersistedRateValue',
    object: [
      { key: 'rateUsDecision', value: givenAnswer },
      { key: 'lastRateUsTime', value: Date.now() },
      { key: 'inAppShownCount', value: inAppShownCount + (isInApp ? 1 : 0) },
    ],
  });
  setOpen(false);
  // A failure has told the member by itself; the answer is kept all the same.
  api.app.post.RateUsDecision(givenAnswer).catch(() => {});
}
