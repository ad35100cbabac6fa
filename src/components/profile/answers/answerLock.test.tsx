/*
 * Renders the list of answers with the app's store and modal, as member 1001 looking at member
 * 1002, and walks through the lock. The locked value must not be in the tree, quitting must change
 * nothing, and accepting must refresh the profile and open the editor. Fake timers are moved on by
 * hand after the presses that open or quit the dialog.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { GlobalModal } from '@/components/user-interface/modals/GlobalModal';
import { Language } from '@/localization/Language';
import { providedStore } from '@/store/store';
import { logIn } from '@/store/testMember';
import { joints } from '../joints';
import { userOf } from '../record/UserModels';
import { ProfileTextQuestions } from './ProfileTextQuestions';

const secret = 'Caz ve türkü';
const user = userOf({
  pointers: { user_id: 1002 },
  about_detail: { music: { value: secret, is_liked: false, is_locked: true } },
});

// The joints are replaced before the render, so that the components find the mocks when they are
// pressed.
test('a locked answer is nowhere, and opens for an answer', () => {
  jest.useFakeTimers();
  logIn(1001);
  const edit = jest.fn();
  const refresh = jest.fn();
  joints.editQuestion = edit;
  jest.replaceProperty(joints, 'quotes', { profileTextArea: jest.fn() });
  render(
    <Provider store={providedStore}>
      <ProfileTextQuestions userData={user} refreshFunction={refresh} />
      <GlobalModal />
    </Provider>,
  );
  // Searches the whole tree as JSON, so the value would be found in a prop as well as in a visible
  // text.
  expect(JSON.stringify(screen.toJSON())).not.toContain(secret);
  expect(screen.queryByTestId('profile_text_question_music_like_button')).toBeNull();

  // Opens the dialog and runs the timers inside act, so its buttons are there before the next step
  // looks for them.
  const unlock = () => {
    fireEvent.press(screen.getByTestId('profile_text_question_music_locked_button'));
    act(() => jest.runAllTimers());
  };
  unlock();
  fireEvent.press(screen.getByText(Language('acc_quit')));
  act(() => jest.runAllTimers());
  expect(refresh).not.toHaveBeenCalled();

  unlock();
  fireEvent.press(screen.getByText(Language('open_the_lock_free_title')));
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(edit).toHaveBeenCalledWith('aboutdetail_music', expect.any(Function));
  // Calls the function that the editor was given as its second argument, as if the member had
  // finished. That brings the refreshes from one to two.
  edit.mock.calls[0][1]();
  expect(refresh).toHaveBeenCalledTimes(2);
});
