/*
 * Lets the member page through the pictures of the report and pass on the one in view. SlidePager
 * draws the slides and hands back an address for each as its picture gets ready; this page keeps
 * the addresses by slide number, next to the index of the slide in view. The share button goes by
 * the address under that index, so it waits for its own slide and not for the others.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GenerateQuillhavenErrorFromClientFunctions } from '@/api/QuillhavenAPISetup';
import { IconBack } from '@/components/icons/Icons';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { Colors } from '@/components/user-interface/Colors';
import { VVGenericNavHeader } from '@/components/user-interface/header/VVGenericNavHeader';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateBack } from '@/navigation/NavigationFunctions';
import { sharePicture } from '@/platform/device/share';
import { useSafeArea } from '@/store/useSafeArea';
import { useReport } from '../useReport';
import { SlidePager } from './SlidePager';

/** The report as three pictures, of which the one in view can be passed on. */
export function PersonalityReportShare() {
  const { bottom } = useSafeArea();
  const loading = useReport();
  const report = loading.answer;
  const [index, setIndex] = useState(0);
  // A record and not a list, since the pictures may get ready in any order: slide 1 can have its
  // address while slide 0 has none.
  const [images, setImages] = useState<Record<number, string>>({});
  const { run } = useOneRequest();
  const image = images[index] ?? '';

  // A failure is turned into text and reported here: the message of an Error, or String() of
  // whatever else was thrown.
  const share = () => {
    // Stops the press itself, so nothing depends on how the button handles its disabled look.
    if (image === '') return;
    run('share', () =>
      sharePicture(image).catch((failure) =>
        GenerateQuillhavenErrorFromClientFunctions(
          failure instanceof Error ? failure.message : String(failure),
        ),
      ),
    );
  };
  // The addresses are added through the updater form of setImages, because two slides may report
  // before the next render; spreading the images of this render would lose the first.
  return (
    <View testID="report_share_screen" style={styles.screen}>
      <VVGenericNavHeader
        title={Language('ui_share')}
        leftButton={<IconBack size={VVStyle.responsiveSize(24)} />}
        leftButtonPress={NavigateBack}
      />
      <View style={styles.middle}>
        <NotLoaded testID="report" of={loading} text="error_tryagain_later" />
        {report && (
          <SlidePager
            report={report}
            index={index}
            onIndexChange={setIndex}
            onImage={(slide, address) => setImages((held) => ({ ...held, [slide]: address }))}
          />
        )}
      </View>
      <View style={[styles.bar, { paddingBottom: bottom + VVStyle.responsiveSize(12) }]}>
        <VVGenericButton
          testID="report_share_picture_button"
          title={Language('ui_share')}
          style={image === '' ? EVVGenericButtonStyle.disabled : EVVGenericButtonStyle.primary}
          onPress={share}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  middle: { flex: 1 },
  bar: {
    paddingTop: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderTopWidth: 1,
    borderTopColor: Colors.VVStroke1,
  },
});
