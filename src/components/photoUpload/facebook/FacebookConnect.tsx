/*
 * Asks the member to connect Facebook and shows a loading row in place of the question while the
 * login runs. The busy flag lives here, but its setter goes to PhotoUploadModalFacebookAuth, which
 * clears it and chooses the next state. Back and quit both lead to the main menu.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { TextKey } from '@/localization/Language';
import { ConnectNotice } from '../modal/ConnectNotice';
import { LoadingRow } from '../modal/LoadingRow';
import { EVVPhotoUploadModalState as State, type StateProps } from '../modal/machine';
import {
  EVVPhotoUploadModalHeaderType as HeaderType,
  VVPhotoUploadModalHeader,
} from '../modal/VVPhotoUploadModalHeader';
import { PhotoUploadModalFacebookAuth } from './PhotoUploadModalFacebookAuth';

type Props = StateProps & { state: State; text: TextKey; connect: TextKey };

export function FacebookConnect({ state, text, connect, stateChanger, customPayload }: Props) {
  const [isBusy, setIsBusy] = useState(false);
  const toMenu = () => stateChanger(State.main, {});
  const logIn = () => {
    // Set before the login starts, so the connect button is gone meanwhile and cannot start a
    // second one.
    setIsBusy(true);
    void PhotoUploadModalFacebookAuth(state, stateChanger, customPayload, setIsBusy);
  };
  return (
    <View>
      <VVPhotoUploadModalHeader
        currentState={HeaderType.facebook}
        showBackButton
        onBackButtonPress={toMenu}
      />
      {isBusy ? (
        <LoadingRow />
      ) : (
        <ConnectNotice text={text} connect={connect} onConnect={logIn} onQuit={toMenu} />
      )}
    </View>
  );
}
