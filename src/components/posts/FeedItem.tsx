/*
 * Draws a post as a top row, a body and a row of buttons. Type 9 has photos as its body; other
 * types, unknown ones included, are drawn as text with an optional lead. The photo area reports
 * which photo is in view, and the button row receives that index so that a message can quote the
 * right photo.
 */
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { drawnApart } from '@/platform/screen/drawnApart';
import { FeedItemButtonArea } from './FeedItemButtonArea';
import type { FeedObject } from './FeedObject';
import { FeedPhotoArea } from './FeedPhotoArea';
import { FeedTopRow } from './FeedTopRow';
import { postText } from './postText';

type Props = { feedItem: FeedObject; refreshNewsFeed?: () => void };

/**
 * Declared once out here, so the default stays the same function from render to render.
 */
const nothing = () => {};

/** One post with all that can be done with it. A list may put another post into the same row. */
function Post({ feedItem, refreshNewsFeed = nothing }: Props) {
  const { news_feed_id, news_type } = feedItem;
  // The index is kept with the id of its post, because state outlives a change of `feedItem`. If
  // photo 3 of post 7 was in view and the row takes post 8, the ids differ and the buttons get 0.
  // The `key` on the photo area makes that part start anew as well.
  const [inView, setInView] = useState({ id: news_feed_id, photo: 0 });
  const { lead, text } = postText(feedItem);
  return (
    <View style={styles.post}>
      <FeedTopRow feedItem={feedItem} refreshNewsFeed={refreshNewsFeed} />
      {news_type === 9 ? (
        <View testID={`feed_item_${news_feed_id}_photo_area`} style={styles.photos}>
          <FeedPhotoArea
            key={news_feed_id}
            feedItem={feedItem}
            setCurrentImageScrollIndex={(photo) => setInView({ id: news_feed_id, photo })}
          />
        </View>
      ) : (
        <Text
          testID={`feed_item_${news_feed_id}_status_text${news_type === 10 ? '_with_update' : ''}`}
          style={styles.text}
        >
          {lead !== '' && <Text style={styles.lead}>{lead}</Text>}
          {text}
        </Text>
      )}
      <FeedItemButtonArea
        feedItem={feedItem}
        refreshNewsFeed={refreshNewsFeed}
        currentImageScrollIndex={inView.id === news_feed_id ? inView.photo : 0}
      />
    </View>
  );
}

/**
 * `memo` compares the props by reference: a changed post must come as a new object, or the row
 * keeps its old look.
 */
export const FeedItem = memo(Post);

const styles = StyleSheet.create({
  post: {
    ...drawnApart,
    width: '100%',
    paddingBottom: VVStyle.responsiveSize(2),
    backgroundColor: Colors.White,
  },
  photos: { width: '100%', aspectRatio: 1, backgroundColor: Colors.GreyFill },
  text: {
    ...textStyles.body,
    lineHeight: VVStyle.responsiveSize(22),
    paddingHorizontal: VVStyle.responsiveSize(20),
  },
  lead: { ...VVStyle.fontWeights.fontMedium },
});
