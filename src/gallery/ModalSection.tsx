import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { SwipeHeaderBoostIndicator } from '@/components/swipe/SwipeHeaderBoostIndicator';
import { ShowAppTransparencyModal } from '@/components/systemWideModals/ShowSystemWideModal';
import { SystemWideModals } from '@/components/systemWideModals/SystemWideModals';
import { Colors } from '@/components/user-interface/Colors';
import { FullScreenImageGalleryComp } from '@/components/user-interface/gallery/FullScreenImageGalleryComp';
import { ClickBlocker } from '@/components/user-interface/header/ClickBlocker';
import { HeaderLoadingComp } from '@/components/user-interface/header/HeaderLoadingComp';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import {
  type HeaderOptions,
  VVGenericHeaderV2,
} from '@/components/user-interface/header/VVGenericHeaderV2';
import { VVGenericTabs } from '@/components/user-interface/header/VVGenericTabs';
import { BlurredView } from '@/components/user-interface/modals/BlurredView';
import { BlurredViewV2 } from '@/components/user-interface/modals/BlurredViewV2';
import { ShowGlobalModalAreYouSure } from '@/components/user-interface/modals/ShowGlobalModalAreYouSure';
import { ShowGlobalModalTextAndButtons } from '@/components/user-interface/modals/ShowGlobalModalTextAndButtons';
import { ShowGlobalModalTextPrompt } from '@/components/user-interface/modals/ShowGlobalModalTextPrompt';
import {
  ShowVVLightBoxSinglePhoto,
  ShowVVLightbox,
} from '@/components/user-interface/modals/ShowVVLightbox';
import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { showSheet } from '@/components/user-interface/modals/showSheet';
import { VVModal } from '@/components/user-interface/modals/VVModal';
import { VVShowSimpleError } from '@/components/user-interface/modals/VVShowSimpleError';
import { ProgressCircle } from '@/components/user-interface/ProgressCircle';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { GetRandomUUID } from '@/platform/device/random';
import { showActionSheet, showAlert } from '@/platform/screen/dialogs';
import { getStoreState, store } from '@/store/store';
import { GalleryPiece } from './GalleryPiece';
import { GalleryState } from './GalleryState';

const nothing = () => {};
const long =
  'Möchten Sie die Unterhaltung mit dieser Person wirklich unwiderruflich aufheben? Alle Nachrichten, Bilder und Glückwünsche werden dabei gelöscht, auch bei ihr, und lassen sich nicht wiederherstellen.';

/** Drawn here, so that the page needs no network. */
function picture(place: number): string {
  const colors = ['EA4C89', '35A9AA', '7A5AFF', 'FFB140', '1BB748'];
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="900" height="${place % 2 ? 1200 : 700}"><rect width="100%" height="100%" fill="#${colors[place % 5]}"/><text x="50%" y="55%" font-size="240" text-anchor="middle" fill="#fff">${place + 1}</text></svg>`;
  return `data:image/svg+xml;utf8,${encodeURIComponent(drawing)}`;
}
const pictures = [0, 1, 2, 3, 4].map(picture);

/** A modal that writes its own texts and opens further ones. */
function openNoteModal(fullScreen: boolean) {
  const draw = (close: () => void) => (
    <View style={styles.note}>
      <TextInput
        multiline
        aria-label="Note"
        placeholder="Type here, then open another modal"
        placeholderTextColor={Colors.VVText3}
        style={styles.field}
      />
      <VVGenericButton
        title="Open another"
        style={EVVGenericButtonStyle.primary}
        onPress={() => openNoteModal(fullScreen)}
      />
      <VVGenericButton
        title="Open another and close this one"
        onPress={() => {
          openNoteModal(fullScreen);
          close();
        }}
      />
      <VVGenericButton title="Close" onPress={close} />
    </View>
  );
  showModal('Note', draw, fullScreen);
}

/** The bottom sheet's owner keeps its modal open until the sheet has gone down. */
function NoteSheet({ hide, transparent }: { hide: () => void; transparent: boolean }) {
  const [isOpen, setIsOpen] = useState(true);
  const close = () => {
    setIsOpen(false);
    setTimeout(hide, 300);
  };
  return (
    <VVModal isOpen={isOpen} onClose={close} transparent={transparent}>
      <View style={styles.sheet}>
        <Text style={[styles.sheetText, transparent && styles.onDark]}>{long}</Text>
        <TextInput
          aria-label="Answer"
          placeholder="Ihre Antwort"
          placeholderTextColor={Colors.VVText3}
          style={styles.field}
        />
        <VVGenericButton title="Antworten" style={EVVGenericButtonStyle.primary} onPress={close} />
      </View>
    </VVModal>
  );
}
const openSheet = (transparent: boolean) =>
  showModal('Answer', (close) => <NoteSheet hide={close} transparent={transparent} />);

function ModalPieces() {
  const ok = { text: 'Verstanden', style: EVVGenericButtonStyle.primary, onPress: nothing };
  const openGallery = (currentImage: number, count = 5) =>
    getStoreState().functions.openFullScreenImageGallery?.({
      type: 'regularImageGallery',
      imageList: pictures.slice(0, count).map((url, id) => ({ id, url })),
      currentImage,
    });
  return (
    <>
      <GalleryPiece
        name="ShowAppTransparencyModal"
        file="../systemWideModals/ShowSystemWideModal.ts"
        use="Explains the tracking permission before the phone asks for it. SystemWideModals shows it."
      >
        <SystemWideModals />
        <VVGenericButton title="Tracking explainer" onPress={ShowAppTransparencyModal} />
      </GalleryPiece>
      <GalleryPiece
        name="showModal, showGlobalModal, hideGlobalModal"
        file="modals/showGlobalModal.ts"
        use="Any layer above the screens. A covered one keeps its state; Escape and the back button close the top one. Give it a label."
      >
        <VVGenericButton title="Modal with a text field" onPress={() => openNoteModal(true)} />
        <VVGenericButton
          title="The same, kept off the edges"
          onPress={() => openNoteModal(false)}
        />
      </GalleryPiece>
      <GalleryPiece
        name="showSheet, BottomSheet"
        file="modals/showSheet.tsx"
        use="The sheet from below for menus and editors."
      >
        <VVGenericButton
          title="Sheet with an editor"
          onPress={() =>
            showSheet('Wie würden Ihre Freundinnen und Freunde Sie beschreiben?', (close) => (
              <View style={styles.editor}>
                <TextInput
                  aria-label="Antwort"
                  placeholder="Ihre Antwort"
                  placeholderTextColor={Colors.VVText3}
                  style={styles.field}
                />
                <VVGenericButton
                  title="Speichern"
                  style={EVVGenericButtonStyle.primary}
                  onPress={close}
                />
              </View>
            ))
          }
        />
        <VVGenericButton
          title="Sheet with a long text"
          onPress={() =>
            showSheet(
              'Regeln',
              () => <Text style={styles.longText}>{`${long}\n\n`.repeat(8)}</Text>,
              { isScrolling: true },
            )
          }
        />
      </GalleryPiece>
      <GalleryPiece
        name="ShowGlobalModalTextAndButtons"
        file="modals/ShowGlobalModalTextAndButtons.tsx"
        use="A card with an icon, a text and buttons."
      >
        <VVGenericButton
          title="Text and three buttons"
          onPress={() =>
            ShowGlobalModalTextAndButtons(long, [
              ok,
              {
                text: 'Benachrichtigungseinstellungen öffnen und anpassen',
                onPress: () => VVShowSimpleError('Opened by a button of the modal before.'),
              },
              { text: 'Löschen', style: EVVGenericButtonStyle.destructive, onPress: nothing },
            ])
          }
        />
        <VVGenericButton
          title="Text longer than the window"
          onPress={() => ShowGlobalModalTextAndButtons(Array(12).fill(long).join('\n\n'), [ok])}
        />
      </GalleryPiece>
      <GalleryPiece
        name="VVShowSimpleError"
        file="modals/VVShowSimpleError.tsx"
        use="An error that the member only acknowledges."
      >
        <VVGenericButton title="Error" onPress={() => VVShowSimpleError(long)} />
      </GalleryPiece>
      <GalleryPiece
        name="ShowGlobalModalAreYouSure"
        file="modals/ShowGlobalModalAreYouSure.tsx"
        use="Asks before something that matters."
      >
        <VVGenericButton
          title="Question"
          onPress={() =>
            ShowGlobalModalAreYouSure(
              long,
              { text: 'Ja, Unterhaltung endgültig aufheben', onPress: nothing },
              { text: 'Abbrechen', onPress: nothing },
            )
          }
        />
      </GalleryPiece>
      <GalleryPiece
        name="ShowGlobalModalTextPrompt"
        file="modals/ShowGlobalModalTextPrompt.tsx"
        use="Asks for one line of text: a password, a name."
      >
        <VVGenericButton
          title="Password"
          onPress={() =>
            ShowGlobalModalTextPrompt(
              true,
              'Passwort bestätigen',
              'Bitte geben Sie Ihr Passwort ein, um Ihre Mitgliedschaft zu beenden.',
              'Ihr Passwort',
              '',
              nothing,
              nothing,
              undefined,
              3,
            )
          }
        />
      </GalleryPiece>
      <GalleryPiece
        name="VVModal"
        file="modals/VVModal.tsx"
        use="The sheet from the bottom edge. Its owner opens and closes it, inside a global modal."
      >
        <VVGenericButton title="Bottom sheet" onPress={() => openSheet(false)} />
        <VVGenericButton title="Transparent bottom sheet" onPress={() => openSheet(true)} />
      </GalleryPiece>
      <GalleryPiece
        name="ShowVVLightbox, ShowVVLightBoxSinglePhoto"
        file="modals/ShowVVLightbox.tsx"
        use="Photos by their addresses, on a dark surface."
      >
        <VVGenericButton title="Third of five photos" onPress={() => ShowVVLightbox(pictures, 2)} />
        <VVGenericButton
          title="Third of forty photos"
          onPress={() =>
            ShowVVLightbox(
              Array.from({ length: 40 }, (_, place) => picture(place)),
              2,
            )
          }
        />
        <VVGenericButton title="One photo" onPress={() => ShowVVLightBoxSinglePhoto(pictures[0])} />
        <VVGenericButton
          title="A photo that doesn’t come"
          onPress={() => ShowVVLightBoxSinglePhoto('data:image/png,')}
        />
      </GalleryPiece>
      <GalleryPiece
        name="FullScreenImageGalleryComp"
        file="gallery/FullScreenImageGalleryComp.tsx"
        use="The photos of a member or feed item; opened through openFullScreenImageGallery of the store’s functions."
      >
        <FullScreenImageGalleryComp />
        <VVGenericButton title="Gallery at photo 3 of 5" onPress={() => openGallery(3)} />
        <VVGenericButton title="Gallery of one photo" onPress={() => openGallery(1, 1)} />
      </GalleryPiece>
      <GalleryPiece
        name="showAlert, showActionSheet"
        file="dialogs/DialogHost.tsx"
        use="From @/platform/dialogs: the system’s dialogs, or these where it has none."
      >
        <VVGenericButton
          title="Alert with one button"
          onPress={() => showAlert({ title: 'Fehler', message: long, buttons: [{ text: 'Ok' }] })}
        />
        <VVGenericButton
          title="Alert with two buttons"
          onPress={() =>
            showAlert({
              title: 'Foto löschen?',
              message: 'Das Foto verschwindet aus Ihrem Profil.',
              buttons: [
                { text: 'Abbrechen', style: 'cancel' },
                { text: 'Löschen', style: 'destructive' },
              ],
            })
          }
        />
        <VVGenericButton
          title="Alert with three long buttons"
          onPress={() =>
            showAlert({
              title: 'Zugriff auf Ihre Fotomediathek wurde nicht gestattet',
              message: long,
              buttons: [
                { text: 'Gehen Sie zu den Einstellungen Ihres Telefons' },
                { text: 'Endgültig ohne Profilfoto fortfahren', style: 'destructive' },
                { text: 'Abbrechen', style: 'cancel' },
              ],
            })
          }
        />
        <VVGenericButton
          title="Action sheet"
          onPress={() =>
            showActionSheet({
              title: 'Woher soll das Foto kommen?',
              options: [
                'Kamera',
                'Aus der Fotomediathek dieses Telefons auswählen',
                'Foto löschen',
              ],
              destructiveIndex: 2,
              cancelText: 'Abbrechen',
              onSelect: nothing,
            })
          }
        />
        <VVGenericButton
          title="Action sheet of 40 rows"
          onPress={() =>
            showActionSheet({
              options: Array.from({ length: 40 }, (_, index) => `${140 + index} cm`),
              cancelText: 'Abbrechen',
              onSelect: nothing,
            })
          }
        />
      </GalleryPiece>
    </>
  );
}

function runRequest(seconds: number) {
  const { showHeaderLoading, hideHeaderLoading } = getStoreState().functions;
  const key = GetRandomUUID();
  showHeaderLoading?.(key);
  setTimeout(() => hideHeaderLoading?.(key), seconds * 1000);
}

const headers: { title?: string; preferredOptions: HeaderOptions }[] = [
  { title: 'Benachrichtigungseinstellungen', preferredOptions: { backButton: true } },
  {
    preferredOptions: { accountMenuButton: true, swipeButton: true, notificationsButton: true },
  },
  {
    title: 'Entdecken',
    preferredOptions: { preferencesButton: true, boostIndicator: <SwipeHeaderBoostIndicator /> },
  },
  { preferredOptions: { backButton: true, searchButton: true, profilePreview: true } },
];
const counts = { count_swipe_candidates: 3, count_unseen_notifications: 2 };

function HeaderPieces() {
  const [selected, setSelected] = useState(0);
  const [isWaiting, setIsWaiting] = useState(false);
  const tabs = (titles: string[]) =>
    titles.map((title, index) => ({
      title,
      isSelected: index === selected,
      onPress: () => setSelected(index),
    }));
  return (
    <>
      <GalleryPiece
        name="VVGenericHeaderV2"
        file="header/VVGenericHeaderV2.tsx"
        use="The header at the top of a screen; without a title it shows the logo."
      >
        {headers.map((header) => (
          <GalleryState
            key={Object.keys(header.preferredOptions).join()}
            name={Object.keys(header.preferredOptions).join(', ')}
          >
            <View style={styles.header}>
              <VVGenericHeaderV2 {...header} />
            </View>
          </GalleryState>
        ))}
        <VVGenericButton
          title="Dots on the icons"
          onPress={() => store.dispatch({ type: 'SET_USER_COUNTS', object: counts })}
        />
      </GalleryPiece>
      <GalleryPiece
        name="VVGenericTabs"
        file="header/VVGenericTabs.tsx"
        use="Tabs under a header: equal widths, scrolled when they need more room."
      >
        <VVGenericTabs elements={tabs(['Gelesen', 'Ungelesen'])} />
        <VVGenericTabs
          elements={tabs([
            'Gegenseitige Übereinstimmungen',
            'Profilbesucher',
            'Nicht interessiert',
            'Blockiert',
          ])}
        />
      </GalleryPiece>
      <GalleryPiece
        name="HeaderLoadingComp"
        file="header/HeaderLoadingComp.tsx"
        use="The thin bar while requests run: shown and hidden by key through the store’s functions."
      >
        <HeaderLoadingComp />
        <VVGenericButton title="A request of 2 seconds" onPress={() => runRequest(2)} />
        <VVGenericButton title="A request of 12 seconds" onPress={() => runRequest(12)} />
      </GalleryPiece>
      <GalleryPiece
        name="LoadingIndicatorComp"
        file="header/LoadingIndicatorComp.tsx"
        use="A spinner where a list or page is on its way."
      >
        <LoadingIndicatorComp />
        <LoadingIndicatorComp size="small" color={Colors.BrandColor} />
      </GalleryPiece>
      <GalleryPiece
        name="ClickBlocker"
        file="header/ClickBlocker.tsx"
        use="SetClickBlocker(true) covers the app until SetClickBlocker(false)."
      >
        <View style={styles.window}>
          <VVGenericButton
            title="Please wait"
            onPress={() => {
              setIsWaiting(true);
              setTimeout(() => setIsWaiting(false), 3000);
            }}
          />
          <ClickBlocker isWaiting={isWaiting} />
        </View>
      </GalleryPiece>
    </>
  );
}

const Beneath = ({ children }: { children: ReactNode }) => (
  <View style={styles.beneath}>
    <Text style={styles.sheetText}>{long}</Text>
    {children}
  </View>
);

function SurfacePieces() {
  return (
    <>
      <GalleryPiece
        name="ProgressCircle"
        file="ProgressCircle.tsx"
        use="A ring over a part of its circumference; a missing score draws none."
      >
        <View style={styles.rings}>
          {[-0.01, 0, 0.15, 0.5, 0.9, 1].map((progress) => (
            <GalleryState key={progress} name={String(progress)}>
              <ProgressCircle
                size={58}
                thickness={5}
                progress={progress}
                color={Colors.BrandPink}
              />
            </GalleryState>
          ))}
        </View>
      </GalleryPiece>
      <GalleryPiece
        name="BlurredView, BlurredViewV2"
        file="modals/BlurredView.tsx, modals/BlurredViewV2.tsx"
        use="What modals stand on, and what hides a locked text."
      >
        <Beneath>
          <BlurredView blurType="dark" blurAmount={5} style={styles.cover} />
        </Beneath>
        <Beneath>
          <BlurredView blurType="light" style={styles.cover} />
        </Beneath>
        <Beneath>
          <BlurredViewV2 style={styles.cover} />
        </Beneath>
      </GalleryPiece>
    </>
  );
}

/** What lies above the screens, and what stands at their top. */
export function ModalSection() {
  return (
    <>
      <ModalPieces />
      <HeaderPieces />
      <SurfacePieces />
    </>
  );
}

const styles = StyleSheet.create({
  note: {
    width: '100%',
    gap: 16,
    padding: 24,
    borderRadius: 20,
    backgroundColor: Colors.White,
  },
  field: {
    width: '100%',
    minHeight: 44,
    padding: 12,
    borderWidth: 1,
    borderColor: Colors.BorderBlackColor,
    borderRadius: 8,
    fontSize: 16,
    backgroundColor: Colors.White,
    ...VVStyle.fontWeights.fontRegular,
  },
  sheet: { width: '100%', gap: 16 },
  editor: { gap: 16, padding: 24 },
  longText: { ...textStyles.body, padding: 24 },
  sheetText: {
    fontSize: 14,
    lineHeight: 22,
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontRegular,
  },
  onDark: { color: Colors.White },
  window: { height: 200, justifyContent: 'center', overflow: 'hidden', borderRadius: 12 },
  rings: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  // As wide as the card.
  header: { marginHorizontal: -16 },
  beneath: { overflow: 'hidden', borderRadius: 12 },
  cover: { position: 'absolute', left: '50%', right: 0, top: 0, bottom: 0 },
});
