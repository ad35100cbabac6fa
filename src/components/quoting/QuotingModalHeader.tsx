/*
 * Lays out the top row of the quoting sheet: an empty side, a title in the middle, and the close
 * button. The title is filled only for photo sources, and a press on the button reports the giving
 * up before it closes.
 */
import { StyleSheet, View } from 'react-native';
import { SendAnalyticalEvent } from '@/analytics/AnalyticsSenders';
import { EQuotingSource, type QuotePayload } from '@/components/chat/QuoteObject';
import { IconClose } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton, iconButtonSize } from '@/components/user-interface/IconButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NameAndAge } from './previews/NameAndAge';

/**
 * Without closeFunction a press still sends its event, because the default is an empty function.
 */
type Props = { source: EQuotingSource; payload: QuotePayload; closeFunction?: () => void };

/**
 * PhotoPreview draws nothing but the picture, so these sources need the name here. CardPreview
 * already carries name and age, and a second one would repeat them.
 */
const photoSources: EQuotingSource[] = [EQuotingSource.feedImage, EQuotingSource.profileImage];

/** Says whose photo it is; the other previews do so themselves, or don't need to. */
export function QuotingModalHeader({ source, payload, closeFunction = () => {} }: Props) {
  const giveUp = () => {
    SendAnalyticalEvent.profile_like_send_message_give_up();
    closeFunction();
  };
  return (
    <View style={styles.row}>
      <View style={styles.side} />
      <View style={styles.title}>
        {photoSources.includes(source) && <NameAndAge name={payload.name} age={payload.age} />}
      </View>
      <IconButton testID="quoting_modal_close_button" label={Language('ui_close')} onPress={giveUp}>
        <IconClose size={24} color={Colors.Black} />
      </IconButton>
    </View>
  );
}

/**
 * The empty side is as wide as the close button, which keeps the title in the middle of the row
 * and not in the middle of what the button leaves over.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: VVStyle.responsiveSize(10),
    paddingVertical: VVStyle.responsiveSize(8),
  },
  side: { width: iconButtonSize },
  title: { flex: 1, alignItems: 'center' },
});
