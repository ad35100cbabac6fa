/*
 * Gets a photo from the camera or gallery as soon as it is mounted, showing only a header and a
 * loading row meanwhile. A photo leads to the preview, a failure to
 * `PhotoUploadModalErrorHelpers`, both by way of `stateChanger`.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { LoadingRow } from '../modal/LoadingRow';
import {
  EVVPhotoUploadModalDestination as Destination,
  EVVPhotoUploadModalState as State,
  type StateProps,
} from '../modal/machine';
import {
  EVVPhotoUploadModalHeaderType as HeaderType,
  VVPhotoUploadModalHeader,
} from '../modal/VVPhotoUploadModalHeader';
import { PhotoUploadModalErrorHelpers } from './PhotoUploadModalErrorHelpers';
import {
  ESelectPhotoDestination,
  ESelectPhotoSources,
  type PickerFailure,
  SelectPhotoFromDevice,
} from './SelectPhotoFromDevice';

type Props = StateProps & { source: State.gallery | State.camera };

async function pick({ source, stateChanger, customPayload, uploadDestination }: Props) {
  // Any destination but the chat counts as the profile.
  const destination =
    uploadDestination === Destination.CHAT
      ? ESelectPhotoDestination.chat
      : ESelectPhotoDestination.profile;
  try {
    const { file, uri } = await SelectPhotoFromDevice(ESelectPhotoSources[source], destination);
    const photo = { photoType: source, photoUrl: uri, photoFile: file };
    // The earlier payload is spread first, so the new photo wins over one already in it.
    stateChanger(State.preview, { ...customPayload, ...photo });
  } catch (failure) {
    PhotoUploadModalErrorHelpers(source, stateChanger, customPayload, failure as PickerFailure);
  }
}

/** Opens the device's picker, once, and waits behind it. */
export function DeviceSource(props: Props) {
  const { source, stateChanger } = props;
  // The effect runs on mount only and uses the props of that moment; later renders don't open the
  // picker again.
  const first = useRef(props);
  useEffect(() => void pick(first.current), []);
  return (
    <View>
      <VVPhotoUploadModalHeader
        currentState={HeaderType[source]}
        showBackButton
        onBackButtonPress={() => stateChanger(State.main, {})}
      />
      <LoadingRow />
    </View>
  );
}
