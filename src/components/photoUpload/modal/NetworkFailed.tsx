/*
 * Shows the reason why Facebook or Instagram gave no photos, and offers another try or the way
 * back to the menu. The network prop decides the header, the test id and the state that a new try
 * enters. The reason comes from the payload; if it carries none, the title stands alone.
 */
import { View } from 'react-native';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { Language } from '@/localization/Language';
import { EVVPhotoUploadModalState as State, type StateProps } from './machine';
import { Notice } from './Notice';
import {
  EVVPhotoUploadModalHeaderType as HeaderType,
  VVPhotoUploadModalHeader,
} from './VVPhotoUploadModalHeader';

/**
 * Allowing just these two states lets the same value look up the header type and serve as the
 * target of a new try.
 */
type Props = StateProps & { network: State.facebook | State.instagram };

/** Says why another network gave no photos. */
export function NetworkFailed({ network, stateChanger, customPayload }: Props) {
  const toMenu = () => stateChanger(State.main, {});
  return (
    <View>
      <VVPhotoUploadModalHeader
        currentState={HeaderType[network]}
        showBackButton
        onBackButtonPress={toMenu}
      />
      <Notice
        testID={`photo_upload_${network}_failed`}
        title={Language('fav_error_text')}
        text={customPayload.error?.error_detail_message}
      >
        <VVGenericButton
          testID="photo_upload_try_again"
          title={Language('try_again')}
          style={EVVGenericButtonStyle.primary}
          onPress={() => stateChanger(network, {})}
        />
        <VVGenericButton title={Language('acc_quit')} onPress={toMenu} />
      </Notice>
    </View>
  );
}
