/*
 * Draws one alert from the dialog queue: its texts in a scrolling area with the buttons below,
 * inside DialogLayer, which adds the shade, the focus handling and the fade. layOutButtons settles
 * the order and look of the buttons, and dismissal whether the alert can be closed without one.
 * Buttons and dismissal take the same path: the dialog leaves the queue by its id, then the chosen
 * action runs. The component keeps no state; isLeaving from DialogHost starts the fade out.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import {
  type AlertDialog,
  dismissal,
  type QueuedDialog,
  removeDialog,
} from '@/platform/screen/dialogQueue';
import { useSafeArea } from '@/store/useSafeArea';
import { Colors } from '../Colors';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';
import { DialogLayer, type DialogPlace } from './DialogLayer';
import { layOutButtons } from './dialogLayout';

type Props = DialogPlace & { dialog: QueuedDialog & AlertDialog };

/**
 * Both the start and the end pose in DialogLayer: the box rises by 12 as it fades in and sinks by
 * 12 as it fades out.
 */
const away = { opacity: 0, translateY: 12 };

/** A message with up to three buttons. */
export function AlertBox({ dialog, ...place }: Props) {
  const { top, bottom } = useSafeArea();
  // A title of nothing but spaces becomes '' here, so no empty heading is drawn and the label
  // falls back to the message.
  const title = dialog.title.trim();
  const message = dialog.message?.trim() ?? '';
  const { inRow, buttons } = layOutButtons(dialog.buttons);
  // Undefined for an alert with a lone Ok, for example; onDismiss then stays undefined too, and a
  // tap on the shade does nothing.
  const dismiss = dismissal(dialog);
  // The alert has gone before its answer is acted on, which may well bring the next one.
  const answer = (act?: () => void) => () => {
    removeDialog(dialog.id);
    // A button without onPress still closes the alert, as the removal doesn't depend on an action.
    act?.();
  };
  return (
    <DialogLayer
      {...place}
      role="alertdialog"
      label={title || message}
      onDismiss={dismiss && answer(dismiss)}
      awayPose={away}
    >
      <View style={[styles.room, { marginTop: top, marginBottom: bottom }]}>
        <View style={styles.box}>
          <ScrollView style={styles.texts} alwaysBounceVertical={false}>
            {title !== '' && (
              <Text role="heading" style={styles.title}>
                {title}
              </Text>
            )}
            {message !== '' && (
              <Text style={[styles.message, title === '' && styles.onlyMessage]}>{message}</Text>
            )}
          </ScrollView>
          <View style={inRow ? styles.row : styles.column}>
            {buttons.map(({ text, onPress, emphasis }) => (
              <VVButton
                key={text}
                onPress={answer(onPress)}
                style={[styles.button, inRow && styles.half, styles[emphasis]]}
              >
                <Text style={[styles.buttonText, styles[`${emphasis}Text`]]}>{text}</Text>
              </VVButton>
            ))}
          </View>
        </View>
      </View>
    </DialogLayer>
  );
}

/**
 * The keys main, quiet and destructive, and the same with Text added, are looked up by a button's
 * emphasis, so they must match the values in dialogLayout. Room, box and texts all need
 * flexShrink: if one of them kept its full height, a long message could push the buttons off the
 * screen.
 */
const styles = StyleSheet.create({
  room: {
    flexShrink: 1,
    width: '100%',
    maxWidth: VVStyle.responsiveSize(400),
    padding: VVStyle.responsiveSize(24),
  },
  box: {
    flexShrink: 1,
    padding: VVStyle.responsiveSize(24),
    gap: VVStyle.responsiveSize(24),
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.White,
  },
  // A message longer than the window scrolls above the buttons.
  texts: { flexGrow: 0, flexShrink: 1 },
  title: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(17),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  message: {
    marginTop: VVStyle.responsiveSize(8),
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(22),
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
  },
  onlyMessage: {
    marginTop: 0,
    fontSize: VVStyle.responsiveSize(15),
    color: Colors.VVText1,
  },
  row: { flexDirection: 'row', gap: VVStyle.responsiveSize(12) },
  column: { gap: VVStyle.responsiveSize(8) },
  button: {
    minHeight: VVStyle.responsiveSize(48),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(12),
    paddingVertical: VVStyle.responsiveSize(10),
    borderRadius: VVStyle.responsiveSize(8),
  },
  half: { flex: 1 },
  buttonText: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(15),
    lineHeight: VVStyle.responsiveSize(20),
    ...VVStyle.fontWeights.fontSemiBold,
  },
  main: { backgroundColor: Colors.BrandColor },
  mainText: { color: Colors.White },
  quiet: { backgroundColor: Colors.GreyFill },
  quietText: { color: Colors.VVText1 },
  destructive: { backgroundColor: Colors.BrandLightBackgroundColor },
  destructiveText: { color: Colors.BrandBackgroundColor },
});
