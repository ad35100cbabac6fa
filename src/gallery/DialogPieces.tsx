/*
 * Opens alerts and action sheets through the platform's dialog functions, one per button press.
 * The samples grow from a single short button to long titles and a long list, where wrapping and
 * scrolling matter. No choice has consequences: the alert buttons carry only a text and a style,
 * and both sheets share one empty handler.
 */
import { VVGenericButton } from '@/components/user-interface/VVGenericButton';
import { showActionSheet, showAlert } from '@/platform/screen/dialogs';
import { GalleryPiece } from './GalleryPiece';
import { longText } from './longText';

/**
 * Passed as onSelect by both sheets. In the first, destructiveIndex counts from 0, so 2 marks
 * "Foto löschen" and has to move along when the options are reordered. The second builds its rows
 * from the index, 140 + 0 to 140 + 39, hence "140 cm" to "179 cm".
 */
const nothing = () => {};

/** The system's dialogs, or the app's own where it has none. */
export const DialogPieces = () => (
  <GalleryPiece
    name="showAlert, showActionSheet"
    file="dialogs/DialogHost.tsx"
    use="From @/platform/screen/dialogs: the system’s dialogs, or these where it has none."
  >
    <VVGenericButton
      title="Alert with one button"
      onPress={() => showAlert({ title: 'Fehler', message: longText, buttons: [{ text: 'Ok' }] })}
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
          message: longText,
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
          options: ['Kamera', 'Aus der Fotomediathek dieses Telefons auswählen', 'Foto löschen'],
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
);
