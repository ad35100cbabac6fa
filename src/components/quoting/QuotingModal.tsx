/*
 * Shows a quoted item in a bottom sheet, with a header above its preview and a footer that gets
 * the note and the way to close. The source picks the preview, and the payload fills it and the
 * header. Closing by the header or the sheet runs through closeIt, which the footer receives too.
 */
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import type { SheetNote } from '@/components/chat/conversation/sheetNote';
import type { QuotingModalState } from '@/components/chat/QuoteObject';
import { BottomSheet } from '@/components/user-interface/modals/BottomSheet';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { quotePreviews } from './previews/quotePreviews';
import { QuotingModalFooter } from './QuotingModalFooter';
import { QuotingModalHeader } from './QuotingModalHeader';

type Props = {
  isOpen?: boolean;
  onClose?: () => void;
  /** Runs when the sheet closes because its message was sent. */
  callbackFunction?: () => void;
  modalStateGiven: QuotingModalState;
  note: SheetNote;
};

/** The sheet in which a member writes about something that they saw. */
export function QuotingModal({
  isOpen = false,
  onClose = () => {},
  callbackFunction = () => {},
  modalStateGiven,
  note,
}: Props) {
  const { source, customPayload } = modalStateGiven;
  const Preview = quotePreviews[source];
  // Without an argument this counts as closed unsent. The note is dropped either way, but
  // callbackFunction runs only after sending, and before onClose.
  const closeIt = (isSent = false) => {
    if (isSent) callbackFunction();
    note.drop();
    onClose();
    Keyboard.dismiss();
  };
  // If the parent just sets isOpen to false, the sheet goes without the steps of closeIt, so the
  // note is not dropped here.
  if (!isOpen) return null;
  return (
    <BottomSheet
      onClose={closeIt}
      head={
        <QuotingModalHeader
          source={source}
          payload={customPayload}
          closeFunction={() => closeIt()}
        />
      }
      testIDs={{ outside: 'quoting_modal_outside' }}
    >
      <ScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        style={styles.preview}
        contentContainerStyle={styles.previewContent}
      >
        {Preview && <Preview payload={customPayload} />}
      </ScrollView>
      <QuotingModalFooter modalState={modalStateGiven} note={note} closeIt={closeIt} />
    </BottomSheet>
  );
}

/**
 * The preview is as high as its content and shrinks when room is short; it then scrolls.
 */
const styles = StyleSheet.create({
  preview: { flexGrow: 0, flexShrink: 1 },
  previewContent: {
    paddingHorizontal: VVStyle.responsiveSize(14),
    paddingBottom: VVStyle.responsiveSize(12),
  },
});
