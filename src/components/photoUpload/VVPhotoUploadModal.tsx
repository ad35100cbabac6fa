/*
 * Runs the photo upload as a small state machine inside a modal. The current state picks one
 * screen from a table, and that screen asks for the next state through `stateChanger`, with a
 * payload that replaces the one before. Each change raises `visit`, which tells a screen that is
 * still shown from one that was left while its work went on. Closing goes back to the main state,
 * so a modal that is opened again starts from there.
 */
import { type ComponentType, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VVModal } from '@/components/user-interface/modals/VVModal';
import { PhotoUploadModalStateCameraFailed } from './device/PhotoUploadModalStateCameraFailed';
import { PhotoUploadModalStateCameraMain } from './device/PhotoUploadModalStateCameraMain';
import { PhotoUploadModalStateGalleryFailed } from './device/PhotoUploadModalStateGalleryFailed';
import { PhotoUploadModalStateGalleryMain } from './device/PhotoUploadModalStateGalleryMain';
import { PhotoUploadModalStateFacebookAlbums } from './facebook/PhotoUploadModalStateFacebookAlbums';
import { PhotoUploadModalStateFacebookAuthExpired } from './facebook/PhotoUploadModalStateFacebookAuthExpired';
import { PhotoUploadModalStateFacebookAuthFailed } from './facebook/PhotoUploadModalStateFacebookAuthFailed';
import { PhotoUploadModalStateFacebookAuthNever } from './facebook/PhotoUploadModalStateFacebookAuthNever';
import { PhotoUploadModalStateFacebookMain } from './facebook/PhotoUploadModalStateFacebookMain';
import { PhotoUploadModalStateFacebookPhotos } from './facebook/PhotoUploadModalStateFacebookPhotos';
import { PhotoUploadModalStateInstagramAuthExpired } from './instagram/PhotoUploadModalStateInstagramAuthExpired';
import { PhotoUploadModalStateInstagramAuthFailed } from './instagram/PhotoUploadModalStateInstagramAuthFailed';
import { PhotoUploadModalStateInstagramAuthNever } from './instagram/PhotoUploadModalStateInstagramAuthNever';
import { PhotoUploadModalStateInstagramMain } from './instagram/PhotoUploadModalStateInstagramMain';
import { PhotoUploadModalStateInstagramPhotos } from './instagram/PhotoUploadModalStateInstagramPhotos';
import {
  EVVPhotoUploadModalDestination,
  type PhotoUploadExtraPayload,
  type PhotoUploadModalPayload,
  EVVPhotoUploadModalState as State,
  type StateChanger,
  type StateProps,
} from './modal/machine';
import { PhotoUploadModalStateMain } from './modal/PhotoUploadModalStateMain';
import { PhotoUploadModalStatePreview } from './upload/PhotoUploadModalStatePreview';
import { PhotoUploadModalStatePreviewFailed } from './upload/PhotoUploadModalStatePreviewFailed';

/**
 * The Record type demands a screen for each state, so a new state without one doesn't compile.
 */
const screens: Record<State, ComponentType<StateProps>> = {
  main: PhotoUploadModalStateMain,
  facebook: PhotoUploadModalStateFacebookMain,
  facebookAuthNever: PhotoUploadModalStateFacebookAuthNever,
  facebookAuthExpired: PhotoUploadModalStateFacebookAuthExpired,
  facebookAuthFailed: PhotoUploadModalStateFacebookAuthFailed,
  facebookAlbum: PhotoUploadModalStateFacebookAlbums,
  facebookPhoto: PhotoUploadModalStateFacebookPhotos,
  instagram: PhotoUploadModalStateInstagramMain,
  instagramAuthNever: PhotoUploadModalStateInstagramAuthNever,
  instagramAuthExpired: PhotoUploadModalStateInstagramAuthExpired,
  instagramAuthFailed: PhotoUploadModalStateInstagramAuthFailed,
  instagramPhoto: PhotoUploadModalStateInstagramPhotos,
  camera: PhotoUploadModalStateCameraMain,
  cameraError: PhotoUploadModalStateCameraFailed,
  gallery: PhotoUploadModalStateGalleryMain,
  galleryError: PhotoUploadModalStateGalleryFailed,
  preview: PhotoUploadModalStatePreview,
  error: PhotoUploadModalStatePreviewFailed,
};

/**
 * `visit` goes up by one with each change and is never set back. A screen of visit 3 that asks for
 * two states gets only the first: the second request finds visit 4 and changes nothing.
 */
type Machine = { state: State; customPayload: PhotoUploadModalPayload; visit: number };

type Props = {
  isOpen?: boolean;
  onClose?: () => void;
  /** Runs once after a photo has gone up. */
  refreshFunction?: () => void;
  uploadDestination?: EVVPhotoUploadModalDestination;
  extraPayload?: PhotoUploadExtraPayload;
};

const nothing = () => {};
/**
 * Kept outside the component so that a missing payload is the same object on each render.
 */
const noPayload = {};

/** Brings one photo from one of four sources into the member's profile or a chat. */
export function VVPhotoUploadModal({
  isOpen = false,
  onClose = nothing,
  refreshFunction = nothing,
  uploadDestination = EVVPhotoUploadModalDestination.PROFILE,
  extraPayload = noPayload,
}: Props) {
  const [machine, setMachine] = useState<Machine>({
    state: State.main,
    customPayload: {},
    visit: 0,
  });
  const { state, customPayload, visit } = machine;

  const latestVisit = useRef(visit);
  // Written on each render, so that a `closeIt` which an old screen still holds can see which
  // visit is current.
  latestVisit.current = visit;

  /** What a state asks for after the member has left it comes too late: they may be about another photo. */
  const newState: StateChanger = (next, payload = {}) =>
    setMachine((current) =>
      current.visit === visit ? { state: next, customPayload: payload, visit: visit + 1 } : current,
    );
  const closeIt = (refresh = false) => {
    // This comes before the check on purpose: a photo that went up has to show even if the member
    // has moved on to another screen.
    if (refresh) refreshFunction();
    // A late call from a screen already left must not close the one that the member is on now.
    if (latestVisit.current !== visit) return;
    // The count goes on instead of starting at 0, or a request from an earlier round could match a
    // visit of the next one.
    setMachine({ state: State.main, customPayload: {}, visit: visit + 1 });
    onClose();
  };

  // JSX takes only a capitalised name for a component held in a variable.
  const Screen = screens[state];
  // The key mounts a fresh screen even when a state follows itself, so nothing is carried over but
  // the payload. The modal's own `onClose` is wrapped so that no argument of it can pass for
  // `refresh`.
  return (
    <VVModal isOpen={isOpen} onClose={() => closeIt()}>
      <View style={styles.screen}>
        <Screen
          key={visit}
          stateChanger={newState}
          customPayload={customPayload}
          onClose={closeIt}
          uploadDestination={uploadDestination}
          extraPayload={extraPayload}
        />
      </View>
    </VVModal>
  );
}

const styles = StyleSheet.create({ screen: { width: '100%', flexShrink: 1 } });
