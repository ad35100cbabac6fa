/*
 * Draws the dialog whose turn it is as an alert or an action sheet, and keeps an answered one
 * mounted for dialogFadeDuration so that it can fade out. During that time the next dialog may
 * already be drawn after it.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { ActionSheetDialog } from './ActionSheetDialog';
import { AlertBox } from './AlertBox';
import { dialogFadeDuration } from './DialogLayer';
import { onShownDialogChange, type ShownDialog, shownDialog } from './shownDialog';

/** Draws the app's own alerts and action sheets, one at a time, above everything else. */
export function DialogHost() {
  const shown = useSyncExternalStore(onShownDialogChange, shownDialog);
  const [last, setLast] = useState(shown);
  const [leaving, setLeaving] = useState<ShownDialog>();
  // Setting state while drawing makes React draw again before anything reaches the screen, so the
  // answered dialog doesn't vanish for a moment before its fade.
  if (last !== shown) {
    setLast(shown);
    setLeaving(last);
  }
  useEffect(() => {
    if (!leaving) return;
    const timer = setTimeout(() => setLeaving(undefined), dialogFadeDuration);
    return () => clearTimeout(timer);
  }, [leaving]);

  // With its id as key a dialog stays the same component when it goes from shown to leaving;
  // mounted anew, it would fade in again.
  return [leaving, shown].map((item) => {
    if (!item) return null;
    const { dialog, focus } = item;
    const place = { focus, isLeaving: item !== shown };
    return dialog.kind === 'alert' ? (
      <AlertBox key={dialog.id} dialog={dialog} {...place} />
    ) : (
      <ActionSheetDialog key={dialog.id} dialog={dialog} {...place} />
    );
  });
}
