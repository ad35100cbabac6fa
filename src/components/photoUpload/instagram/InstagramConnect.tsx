/*
 * Asks the member to connect Instagram and starts the trip to the browser. The hook shows the
 * waiting layer and calls successCheck on the member's return; PhotoUploadModalInstagramAuth then
 * asks the server, ends the waiting through login.hide and chooses the next state.
 */
import { View } from 'react-native';
import type { TextKey } from '@/localization/Language';
import { ConnectNotice } from '../modal/ConnectNotice';
import { EVVPhotoUploadModalState as State, type StateProps } from '../modal/machine';
import {
  EVVPhotoUploadModalHeaderType as HeaderType,
  VVPhotoUploadModalHeader,
} from '../modal/VVPhotoUploadModalHeader';
import { PhotoUploadModalInstagramAuth } from './PhotoUploadModalInstagramAuth';
import { useInstagramLogin } from './useInstagramLogin';

type Props = StateProps & { state: State; text: TextKey; connect: TextKey };

export function InstagramConnect({ state, text, connect, stateChanger, customPayload }: Props) {
  const login = useInstagramLogin({
    // Naming login inside its own initialiser works because it is read when the callback runs,
    // after the assignment.
    successCheck: () =>
      void PhotoUploadModalInstagramAuth(state, stateChanger, customPayload, login.hide),
  });
  const toMenu = () => stateChanger(State.main, {});
  return (
    <View>
      <VVPhotoUploadModalHeader
        currentState={HeaderType.instagram}
        showBackButton
        onBackButtonPress={toMenu}
      />
      <ConnectNotice
        text={text}
        connect={connect}
        onConnect={() => void login.show()}
        onQuit={toMenu}
      />
    </View>
  );
}
