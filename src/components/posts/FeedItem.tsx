import { memo, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { FeedItemButtonArea } from './FeedItemButtonArea';
import type { FeedObject } from './FeedObject';
import { FeedPhotoArea } from './FeedPhotoArea';
import { FeedTopRow } from './FeedTopRow';
import { postText } from './postText';

type Props = { feedItem: FeedObject; refreshNewsFeed?: () => void };

const nothing = () => {};

/** The texts of posts are measured with these before they are drawn. */
export const postTextStyle = { ...textStyles.body, lineHeight: VVStyle.responsiveSize(22) };
export const postTextMargin = VVStyle.responsiveSize(20);

/** Another post in the same row begins at its first photo. */
function Post({ feedItem, refreshNewsFeed = nothing }: Props) {
  const { width } = useWindowDimensions();
  const [photoIndex, setPhotoIndex] = useState(0);
  const { news_feed_id, news_type } = feedItem;
  const { lead, text } = postText(feedItem);
  return (
    <View style={styles.post}>
      <FeedTopRow feedItem={feedItem} refreshNewsFeed={refreshNewsFeed} />
      {news_type === 9 ? (
        <View
          testID={`feed_item_${news_feed_id}_photo_area`}
          style={[styles.photos, { width, height: width }]}
        >
          <FeedPhotoArea feedItem={feedItem} setCurrentImageScrollIndex={setPhotoIndex} />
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
        currentImageScrollIndex={photoIndex}
      />
    </View>
  );
}

/** One post with all that can be done with it. */
export const FeedItem = memo((props: Props) => (
  <Post key={props.feedItem.news_feed_id} {...props} />
));

const styles = StyleSheet.create({
  post: { width: '100%', backgroundColor: Colors.White },
  photos: { backgroundColor: Colors.GreyFill },
  text: { ...postTextStyle, paddingHorizontal: postTextMargin },
  lead: { ...VVStyle.fontWeights.fontMedium },
});
