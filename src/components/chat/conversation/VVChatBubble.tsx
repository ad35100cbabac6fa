/*
 * Draws one row of the thread: a bubble at the left or right, and below it a foot when the next
 * message doesn't connect with this one. The flags of the message choose the frame, while
 * `Content` chooses between quote, photo and words. The neighbours only serve to decide about the
 * foot. Widths are worked out once from the device's width, with percentages as an upper limit.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { QuoteBlock } from '@/components/quoting/blocks/QuoteBlock';
import { Colors } from '@/components/user-interface/Colors';
import { ShowVVLightBoxSinglePhoto } from '@/components/user-interface/modals/ShowVVLightbox';
import { Photo } from '@/components/user-interface/Photo';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { MessageFoot } from './MessageFoot';
import type { ChatBubbleMessage } from './messages';
import { spokenMessage } from './spokenMessage';
import { ChatBubbleAdjacentConnectionDecider, type Neighbour } from './threadRows';

type Props = {
  currentMessage: ChatBubbleMessage;
  /** The older neighbour. */
  previousMessage: Neighbour;
  /** The newer neighbour. */
  nextMessage: Neighbour;
  /** The member's own messages stand at the right. */
  position: 'left' | 'right';
  authCode: string;
  refreshFunction: () => void;
};

/**
 * The first match wins: a quote that can be shown, then a photo, then plain text. A quote with
 * `CanBeShown` false falls through to the other two, and a message with an image is drawn without
 * its text.
 */
function Content({ currentMessage, position }: Pick<Props, 'currentMessage' | 'position'>) {
  const { quote } = currentMessage;
  if (quote?.CanBeShown) {
    return (
      <>
        <View testID="chat_message_quote" style={styles.quoteBand}>
          <QuoteBlock quoteObject={quote} />
        </View>
        {currentMessage.text !== '' && (
          <Text style={[styles.text, styles.quotingText]}>{currentMessage.text}</Text>
        )}
      </>
    );
  }
  const { image, isDeleted, isSuperLike, text } = currentMessage;
  if (image) {
    return (
      <VVButton
        testID="chat_message_photo"
        accessibilityLabel={Language('one_photo')}
        onPress={() => ShowVVLightBoxSinglePhoto(image)}
      >
        <Photo source={image} recyclingKey={image} transition={150} style={styles.photo} />
      </VVButton>
    );
  }
  // Later styles win over earlier ones. An own super like is therefore aligned left despite
  // `ownText`, and a deleted message is grey whatever else it is.
  return (
    <Text
      style={[
        styles.text,
        position === 'right' && styles.ownText,
        isSuperLike && styles.superLikeText,
        isDeleted && styles.deletedText,
      ]}
    >
      {text}
    </Text>
  );
}

/** One message with its time, unless the next one belongs to it. */
export const VVChatBubble = memo(function VVChatBubble(props: Props) {
  // `memo` compares the props by identity, so a bubble is drawn again when a neighbour is a new
  // object. A `refreshFunction` made anew on each render would undo the saving.
  const { currentMessage, previousMessage, nextMessage, position, authCode, refreshFunction } =
    props;
  const { isDeleted, isSuperLike } = currentMessage;
  const isOwn = position === 'right';
  // The newer neighbour goes in before the older one, the reverse of the props' order. Both have
  // the same type, so the compiler wouldn't notice a swap.
  const { connectWithNextMessage } = ChatBubbleAdjacentConnectionDecider(
    currentMessage,
    nextMessage,
    previousMessage,
  );
  // A super like keeps its frame whoever wrote it. An own message that is deleted gets the other
  // member's frame, but still stands in the row at the right.
  const frame = isSuperLike ? styles.superLike : isOwn && !isDeleted ? styles.own : styles.other;
  return (
    <View
      testID={isOwn ? 'chat_message_own' : 'chat_message_other'}
      style={isOwn ? styles.ownRow : styles.otherRow}
    >
      <View
        {...spokenMessage(currentMessage)}
        style={[styles.frame, frame, currentMessage.quote?.CanBeShown && styles.quoting]}
      >
        {isSuperLike && (
          <LinearGradient colors={['#7DC9C9', '#00908E']} style={styles.banner}>
            <Text style={styles.bannerText}>{Language('payment_purchase_type_superlike')}</Text>
          </LinearGradient>
        )}
        <Content currentMessage={currentMessage} position={position} />
      </View>
      {!connectWithNextMessage && (
        <MessageFoot
          message={currentMessage}
          isOwn={isOwn}
          authCode={authCode}
          refreshFunction={refreshFunction}
        />
      )}
    </View>
  );
});

/**
 * Read when the module loads, so these sizes don't follow a phone that is turned later.
 */
const rowWidth = VVStyle.deviceWidth - VVStyle.responsiveSize(7);
/**
 * The 20 units are the frame's padding on both sides, so a photo bubble comes out as wide as a
 * quoting one. With a row of 400 and a scale of 1, the photo is 280 - 20 = 260 wide.
 */
const photoSize = 0.7 * rowWidth - VVStyle.responsiveSize(20);
const radius = VVStyle.responsiveSize(12);
const space = VVStyle.responsiveSize(10);

/**
 * `superLike` drops the padding at the top and sides so that the banner reaches the edges, and
 * clips it to the round corners; `superLikeText` gives the words their side padding back.
 */
const styles = StyleSheet.create({
  ownRow: {
    alignItems: 'flex-end',
    marginRight: VVStyle.responsiveSize(7),
    paddingBottom: VVStyle.responsiveSize(2),
  },
  otherRow: {
    alignItems: 'flex-start',
    marginLeft: VVStyle.responsiveSize(9),
    paddingBottom: VVStyle.responsiveSize(2),
  },
  frame: {
    // Not in units, for phones that are turned.
    maxWidth: '85%',
    padding: space,
    borderRadius: radius,
  },
  superLike: {
    overflow: 'hidden',
    paddingTop: 0,
    paddingHorizontal: 0,
    backgroundColor: '#E9F8F8',
  },
  own: { borderBottomRightRadius: 0, backgroundColor: '#FFF7FA' },
  other: { borderBottomLeftRadius: 0, backgroundColor: Colors.ShareUpdateBackground },
  quoting: {
    width: 0.7 * rowWidth,
    padding: 0,
    overflow: 'hidden',
    backgroundColor: '#FFF7FA',
  },
  quoteBand: { alignItems: 'center', backgroundColor: Colors.ShareUpdateBackground },
  quotingText: {
    padding: space,
    textAlign: 'center',
    color: Colors.Black,
    ...VVStyle.fontSetter('500-italic', 'Poppins'),
  },
  banner: {
    alignSelf: 'stretch',
    marginBottom: space,
    paddingVertical: VVStyle.responsiveSize(6),
    paddingHorizontal: VVStyle.responsiveSize(12),
  },
  bannerText: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(12),
    lineHeight: VVStyle.responsiveSize(16),
    color: Colors.White,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  text: {
    fontSize: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(22),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontRegular,
  },
  ownText: { textAlign: 'right', color: Colors.Black },
  superLikeText: { textAlign: 'left', paddingHorizontal: space, color: Colors.VVText1 },
  deletedText: { color: '#ABB3C8' },
  photo: {
    width: photoSize,
    maxWidth: '100%',
    aspectRatio: 1,
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.VVStroke1,
  },
});
