/*
 * Fills a Notice with a translated text and two buttons, a primary one to connect and a plain one
 * to quit. What they do is up to the caller.
 */
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { Language, type TextKey } from '@/localization/Language';
import { Notice } from './Notice';

/**
 * Both texts are keys, not finished words; they are translated on rendering.
 */
type Props = { text: TextKey; connect: TextKey; onConnect: () => void; onQuit: () => void };

/** Asks to connect another network, before its photos can be shown. */
export function ConnectNotice({ text, connect, onConnect, onQuit }: Props) {
  return (
    <Notice testID="photo_upload_connect_notice" text={Language(text)}>
      <VVGenericButton
        testID="photo_upload_connect"
        title={Language(connect)}
        style={EVVGenericButtonStyle.primary}
        onPress={onConnect}
      />
      <VVGenericButton title={Language('acc_quit')} onPress={onQuit} />
    </Notice>
  );
}
