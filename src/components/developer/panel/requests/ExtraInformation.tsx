/*
 * Shows one logged request in full: its basic facts, two copy buttons, and its body, headers and
 * answer as trees. Everything is taken from the record passed in, and nothing is fetched here;
 * pulling down calls the caller's onRefresh. The ready-made JSON texts of the record serve
 * copying, while the trees are built from the values themselves.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconBack } from '@/components/icons/controlIcons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { featuresInside } from '../../featuresInside';
import { HeadButton } from '../look/HeadButton';
import { PanelButton } from '../look/PanelButton';
import { PanelPage } from '../look/PanelPage';
import { PulledArea } from '../look/PulledArea';
import type { JoinedRecord } from './DeveloperGetRequestsAndResponses';
import { isJsonValid } from './isJsonValid';
import { JsonTree } from './JsonTree';

type Props = {
  record: JoinedRecord;
  insets: { top: number; bottom: number };
  isRefreshing: boolean;
  onRefresh: () => void;
  onBack: () => void;
};

/**
 * The clipboard code is loaded only when something is copied. The catch at the end covers a failed
 * load as well as a refused copy, so a press that fails shows nothing.
 */
const copy = (text: string) =>
  void featuresInside()
    .then(({ copyText }) => copyText(text))
    // A browser may refuse the clipboard; the text can be marked on the page, too.
    .catch(() => {});

/**
 * The value is selectable, so it can be marked and copied by hand without the buttons.
 */
const Fact = ({ name, value }: { name: string; value: string }) => (
  <View>
    <Text style={styles.name}>{name}</Text>
    <Text selectable style={styles.value}>
      {value}
    </Text>
  </View>
);

/**
 * Only undefined leaves out the tree and its dark box. A null value is still drawn, as the word
 * null, because it is a real JSON value.
 */
const Section = ({ title, value }: { title: string; value: unknown }) => (
  <View style={styles.section}>
    <Text style={styles.name}>{title}</Text>
    {value !== undefined && (
      <View style={styles.tree}>
        <JsonTree value={value} />
      </View>
    )}
  </View>
);

/** One request with its answer. */
export function ExtraInformation({ record, insets, isRefreshing, onRefresh, onBack }: Props) {
  // requestJson and responseJson hold the whole log entries, so the buttons copy more than the
  // trees show: the RESPONSE tree, for instance, has only the inner response field.
  const { url, uuid, request, requestJson, isThereResponse, response, responseJson } = record;
  // The body in data is a text and may be something other than JSON. isJsonValid must come before
  // JSON.parse, which would otherwise throw during rendering; a body that fails the test leaves
  // the heading with no tree below it.
  const { method, baseURL, headers, data } = request;
  return (
    <PanelPage
      title="Extra Information"
      insets={insets}
      back={<HeadButton label="Back to the requests" Icon={IconBack} onPress={onBack} />}
    >
      <PulledArea
        isRefreshing={isRefreshing}
        onRefresh={onRefresh}
        contentContainerStyle={styles.content}
      >
        <Fact name="Method" value={method.toUpperCase()} />
        <Fact name="Base URL" value={baseURL} />
        <Fact name="Service" value={url} />
        <Fact name="UUID" value={uuid} />
        <View style={styles.buttons}>
          <PanelButton
            title="Copy Request JSON"
            color={Colors.White}
            isLight
            onPress={() => copy(requestJson)}
          />
          <PanelButton
            title="Copy Response JSON"
            color={isThereResponse ? Colors.White : '#e56969'}
            isLight
            onPress={() => isThereResponse && copy(responseJson)}
          />
        </View>
        <Section
          title="REQUEST PARAMETERS"
          value={isJsonValid(data) ? JSON.parse(data) : undefined}
        />
        <Section title="REQUEST HEADERS" value={headers} />
        {isThereResponse && <Section title="RESPONSE" value={response.response} />}
      </PulledArea>
    </PanelPage>
  );
}

/**
 * The tree's dark ground belongs with the light text colours set in JsonTree; change them
 * together, or the text becomes hard to read.
 */
const styles = StyleSheet.create({
  content: { gap: VVStyle.responsiveSize(16), padding: VVStyle.responsiveSize(16) },
  name: { ...textStyles.note, color: Colors.VVText2 },
  value: textStyles.small,
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: VVStyle.responsiveSize(12) },
  section: { gap: VVStyle.responsiveSize(8) },
  tree: {
    padding: VVStyle.responsiveSize(12),
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: '#1E1E1E',
  },
});
