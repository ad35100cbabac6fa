/*
 * Offers buttons that open the layers above the screens, and gathers the dialog, header and
 * surface pieces behind them. Most layers are opened by calling a function rather than by
 * rendering a component; where the content is drawn here, the callback receives a function that
 * closes its own layer. The bottom sheet is different: it has an open flag of its own inside a
 * global modal, and the two are closed one after the other. The photos are drawn in code as data
 * addresses.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { ShowAppTransparencyModal } from '@/components/systemWideModals/ShowSystemWideModal';
import { SystemWideModals } from '@/components/systemWideModals/SystemWideModals';
import { Colors } from '@/components/user-interface/Colors';
import { FullScreenImageGalleryComp } from '@/components/user-interface/gallery/FullScreenImageGalleryComp';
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
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { getStoreState } from '@/store/store';
import { DialogPieces } from './DialogPieces';
import { GalleryPiece } from './GalleryPiece';
import { HeaderPieces } from './HeaderPieces';
import { longText } from './longText';
import { SurfacePieces } from './SurfacePieces';

/**
 * Fills callbacks that the modals expect but for which the gallery has nothing to do.
 */
const nothing = () => {};

/** Drawn here, so that the page needs no network. */
function picture(place: number): string {
  // Without the "#", which the drawing adds. The colours repeat after five places: place 7 gives 7
  // % 5 = 2, so it looks like place 2 apart from its number.
  const colors = ['EA4C89', '35A9AA', '7A5AFF', 'FFB140', '1BB748'];
  // Odd places are upright at 900 by 1200 and even ones lie at 900 by 700, so paging meets both
  // shapes. The number drawn is place + 1: place 2 is a lying picture with a 3 on it, which shows
  // whether the right photo was opened.
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="900" height="${place % 2 ? 1200 : 700}"><rect width="100%" height="100%" fill="#${colors[place % 5]}"/><text x="50%" y="55%" font-size="240" text-anchor="middle" fill="#fff">${place + 1}</text></svg>`;
  // The encoding is needed because a bare "#" in an address starts the fragment and would cut the
  // drawing off at its first colour.
  return `data:image/svg+xml;utf8,${encodeURIComponent(drawing)}`;
}
/**
 * The values equal their positions, so the picture at index 2 shows a 3. They are made once at
 * load and shared by the lightbox and the gallery.
 */
const pictures = [0, 1, 2, 3, 4].map(picture);

/** A modal that writes its own texts and opens further ones. */
function openNoteModal(fullScreen: boolean) {
  // Receives the close function of the very layer it draws. Opening another calls the outer
  // function again, so notes can be stacked as deep as one likes. The text field keeps its own
  // text, which therefore lasts only as long as its layer stays mounted.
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
          // The new note is opened first, so this one is already covered when its close function
          // is called. That tries out the removal of a layer that is not on top; the other order
          // would only replace one note by the next.
          openNoteModal(fullScreen);
          close();
        }}
      />
      <VVGenericButton title="Close" onPress={close} />
    </View>
  );
  // The label is the same for each note, so stacked notes are told apart by their layer, not by
  // name. The last argument is true for the first button of the card and false for the one that
  // keeps off the edges.
  showModal('Note', draw, fullScreen);
}

/** The bottom sheet's owner keeps its modal open until the sheet has gone down. */
function NoteSheet({ hide, transparent }: { hide: () => void; transparent: boolean }) {
  // Starts open, because the component is mounted only once the sheet has been asked for.
  const [isOpen, setIsOpen] = useState(true);
  // Both the button and the onClose of VVModal go through here, so each way out takes the same two
  // steps. Calling hide at once would unmount the sheet before it could move down.
  const close = () => {
    setIsOpen(false);
    // The 300 milliseconds have to cover the closing movement of VVModal; a shorter wait would cut
    // it off.
    setTimeout(hide, 300);
  };
  // The transparent form also switches the text to white, as the sheet then has no light ground of
  // its own to read against.
  return (
    <VVModal isOpen={isOpen} onClose={close} transparent={transparent}>
      <View style={styles.sheet}>
        <Text style={[styles.sheetText, transparent && styles.onDark]}>{longText}</Text>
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
/**
 * Passes the close function of the global modal on as hide. The sheet thus decides when its
 * surrounding layer goes, instead of being removed from outside.
 */
const openSheet = (transparent: boolean) =>
  showModal('Answer', (close) => <NoteSheet hide={close} transparent={transparent} />);

/**
 * Two of the cards contain the component that shows the layer, SystemWideModals and
 * FullScreenImageGalleryComp, next to the buttons that open it. When a search hides such a card,
 * the component is unmounted along with the buttons.
 */
function ModalPieces() {
  // The confirming button shared by both examples of ShowGlobalModalTextAndButtons.
  const ok = { text: 'Verstanden', style: EVVGenericButtonStyle.primary, onPress: nothing };
  // The opener is looked up in the store at the time of the press, and nothing happens if it is
  // absent. Going by the button titles, currentImage counts from 1: 3 stands for photo 3, whose id
  // is 2. ShowVVLightbox in the card before takes 2 for the third photo. A count of 1 cuts the
  // list down to the first picture.
  const openGallery = (currentImage: number, count = 5) =>
    getStoreState().functions.openFullScreenImageGallery?.({
      type: 'regularImageGallery',
      imageList: pictures.slice(0, count).map((url, id) => ({ id, url })),
      currentImage,
    });
  // Several examples are there to strain a layout: twelve copies of the long text overrun the
  // window, eight fill the scrolling sheet, and the lightbox gets forty photos, which are drawn
  // only on the press. The address "data:image/png," carries no image data, so that photo cannot
  // load and shows what the lightbox does then.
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
              () => <Text style={styles.longText}>{`${longText}\n\n`.repeat(8)}</Text>,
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
            ShowGlobalModalTextAndButtons(longText, [
              ok,
              {
                text: 'Benachrichtigungseinstellungen öffnen und anpassen',
                // Opens a modal from within a button of another, so the change from one to the
                // next can be tried.
                onPress: () => VVShowSimpleError('Opened by a button of the modal before.'),
              },
              { text: 'Löschen', style: EVVGenericButtonStyle.destructive, onPress: nothing },
            ])
          }
        />
        <VVGenericButton
          title="Text longer than the window"
          onPress={() => ShowGlobalModalTextAndButtons(Array(12).fill(longText).join('\n\n'), [ok])}
        />
      </GalleryPiece>
      <GalleryPiece
        name="VVShowSimpleError"
        file="modals/VVShowSimpleError.tsx"
        use="An error that the member only acknowledges."
      >
        <VVGenericButton title="Error" onPress={() => VVShowSimpleError(longText)} />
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
              longText,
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
      <DialogPieces />
    </>
  );
}

/** What lies above the screens, and what stands at their top. */
export function ModalSection() {
  // The fragments add no view of their own, so the cards of all three groups remain siblings and
  // can be spaced evenly by the container around them. The order here is the order on the page.
  return (
    <>
      <ModalPieces />
      <HeaderPieces />
      <SurfacePieces />
    </>
  );
}

/**
 * The entry field is shared by the note, the bottom sheet and the editor; its minHeight, unlike a
 * fixed height, lets the multiline note grow with its text. The entry onDark has to follow
 * sheetText in the style array, since it replaces only the colour.
 */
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
});
