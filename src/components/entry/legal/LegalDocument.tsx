/*
 * Shows one legal document and loads the module with all the texts on demand. A mounted component
 * is in one of three states: placeholder lines while the import runs, an error with a retry
 * button, or the text itself, drawn by `LegalText`. The loaded texts are also kept at module
 * level, so the documents opened later start with them.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { LegalDocuments } from './documents/documents';
import { LegalText } from './LegalText';

/**
 * Shared by all instances and filled by the first import that succeeds. The type comes from an
 * `import type`, which is erased, so naming it here doesn't pull the texts in early.
 */
let loaded: typeof LegalDocuments | undefined;

type Props = { name: keyof typeof LegalDocuments };

/**
 * One legal document, as high as its text: whoever shows it scrolls it. The texts are long, so the app
 * fetches them when the first one is opened.
 */
export function LegalDocument({ name }: Props) {
  // Read at mount: once `loaded` is filled, a new instance draws its text in the first render,
  // without the placeholder.
  const [documents, setDocuments] = useState(loaded);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    // A failure stops here until the retry button sets `hasFailed` back to false; that change runs
    // the effect again and starts a new import.
    if (documents || hasFailed) return;
    import('./documents/documents').then(
      ({ LegalDocuments }) => {
        // Set apart from the state, so that the texts are kept even if this instance is closed
        // before they arrive.
        loaded = LegalDocuments;
        setDocuments(LegalDocuments);
      },
      () => setHasFailed(true),
    );
  }, [documents, hasFailed]);

  if (documents) {
    return (
      <View style={styles.document}>
        <LegalText blocks={documents[name]} />
      </View>
    );
  }
  if (hasFailed) {
    return (
      <View style={[styles.document, styles.failure]}>
        <Text style={styles.failureText} role="alert">
          {Language('generic_error_no_connection')}
        </Text>
        <VVGenericButton
          title={Language('try_again')}
          style={EVVGenericButtonStyle.primary}
          onPress={() => setHasFailed(false)}
        />
      </View>
    );
  }
  return (
    <View
      role="progressbar"
      aria-label={Language('ui_loading')}
      style={[styles.document, styles.placeholder]}
    >
      {placeholderLines.map((width, line) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change
        <View key={line} style={[styles.line, { width }]} />
      ))}
    </View>
  );
}

/**
 * Widths of the grey bars, uneven like lines of text. The row pattern is fixed, which is why the
 * index can be the key.
 */
const placeholderLines = ['55%', '100%', '94%', '98%', '70%', '40%', '96%', '100%', '62%'] as const;

const styles = StyleSheet.create({
  document: {
    width: '100%',
    padding: VVStyle.responsiveSize(20),
  },
  failure: {
    gap: VVStyle.responsiveSize(24),
    paddingVertical: VVStyle.responsiveSize(40),
  },
  failureText: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.VVText1,
    ...VVStyle.fontSetter('400', 'Montserrat'),
  },
  placeholder: {
    gap: VVStyle.responsiveSize(14),
  },
  line: {
    height: VVStyle.responsiveSize(10),
    borderRadius: VVStyle.responsiveSize(5),
    backgroundColor: Colors.GreyStroke,
  },
});
