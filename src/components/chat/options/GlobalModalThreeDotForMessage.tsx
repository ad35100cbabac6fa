import { ScrollView, StyleSheet, View } from 'react-native';
import { IconClose } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { BlurredView } from '@/components/user-interface/modals/BlurredView';
import { ARRIVING } from '@/components/user-interface/modals/motion';
import { TapOutsideArea } from '@/components/user-interface/modals/TapOutsideArea';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { TransitionView } from '@/platform/screen/TransitionView';
import { useStore } from '@/store/store';
import type { ConversationObject } from '../ConversationObject';
import { ThreeDotModalConversationOptions } from './ThreeDotModalConversationOptions';
import { ThreeDotModalSecurityOptions } from './ThreeDotModalSecurityOptions';
import { ThreeDotModalSubtitle } from './ThreeDotModalSubtitle';

type Props = {
  conversationObject: ConversationObject;
  onClose: () => void;
  refreshFunction: () => void;
};

const freeAbove = 24;

/** The sheet of a conversation's options. What keeps members safe is offered in the chat only. */
export function GlobalModalThreeDotForMessage({
  conversationObject,
  onClose,
  refreshFunction,
}: Props) {
  const { top, bottom } = useStore(({ temporaryAppState }) => temporaryAppState.safeAreaInsets);
  const closeIt = (isRefreshNeeded = false) => {
    if (isRefreshNeeded) refreshFunction();
    onClose();
  };
  return (
    <View style={styles.screen}>
      <BlurredView blurType="dark" blurAmount={5} style={StyleSheet.absoluteFill} />
      <TapOutsideArea onPress={onClose} testID="three_dot_modal_close_area" />
      <TransitionView
        pose={{ opacity: 1, translateY: 0 }}
        from={{ opacity: 1, translateY: VVStyle.responsiveSize(160) }}
        duration={300}
        curve={ARRIVING}
        pointerEvents="box-none"
        style={[styles.place, { paddingTop: top + freeAbove }]}
      >
        <View style={[styles.sheet, { paddingBottom: bottom }]}>
          <View style={styles.head}>
            <ThreeDotModalSubtitle title={Language('three_dot_conversation_options')} />
            <VVButton
              onPress={onClose}
              style={styles.close}
              testID="three_dot_modal_close_button"
              accessibilityLabel={Language('ui_close')}
            >
              <IconClose color={Colors.VVText4} />
            </VVButton>
          </View>
          <ScrollView
            alwaysBounceVertical={false}
            style={styles.options}
            contentContainerStyle={styles.optionsContent}
          >
            <ThreeDotModalConversationOptions
              conversationObject={conversationObject}
              closeIt={closeIt}
              refreshFunction={refreshFunction}
            />
            {conversationObject.IsChat && (
              <>
                <View style={styles.line} />
                <View style={styles.subtitle}>
                  <ThreeDotModalSubtitle title={Language('three_dot_conversation_security')} />
                </View>
                <ThreeDotModalSecurityOptions
                  conversationObject={conversationObject}
                  closeIt={closeIt}
                />
              </>
            )}
          </ScrollView>
        </View>
      </TransitionView>
    </View>
  );
}

const sidePadding = VVStyle.responsiveSize(24);

const styles = StyleSheet.create({
  screen: { width: '100%', height: '100%' },
  place: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    flexShrink: 1,
    borderTopLeftRadius: VVStyle.responsiveSize(20),
    borderTopRightRadius: VVStyle.responsiveSize(20),
    backgroundColor: Colors.White,
  },
  head: {
    minHeight: VVStyle.responsiveSize(64),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    paddingLeft: sidePadding,
    paddingRight: VVStyle.responsiveSize(14),
  },
  close: {
    width: VVStyle.responsiveSize(44),
    height: VVStyle.responsiveSize(44),
    justifyContent: 'center',
    alignItems: 'center',
  },
  options: { flexGrow: 0, flexShrink: 1 },
  optionsContent: { paddingBottom: VVStyle.responsiveSize(16) },
  line: {
    height: 1,
    marginTop: VVStyle.responsiveSize(8),
    marginHorizontal: sidePadding,
    backgroundColor: Colors.VVStroke1,
  },
  subtitle: {
    flexDirection: 'row',
    paddingHorizontal: sidePadding,
    paddingTop: VVStyle.responsiveSize(20),
    paddingBottom: VVStyle.responsiveSize(8),
  },
});
