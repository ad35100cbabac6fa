/*
 * Draws one notification as a pressable row and takes the member to its chat or profile on a
 * press. The row keeps no state: what it shows of the notification comes from listItem, and the
 * same object goes to openNotification, which picks the screen by the notification's type and
 * hands on what the row already knows of the other member.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { serviceAccountId } from '@/api/serviceAccount';
import { introduce } from '@/components/chat/conversation/remembered';
import { OnlineMark } from '@/components/lists/OnlineMark';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToChat, NavigateToProfile } from '@/navigation/NavigationFunctions';
import type { NotificationItemObject } from './NotificationItemObject';

/** A message opens its chat, anything else the profile; both show at once whom it is about. */
function openNotification(item: NotificationItemObject) {
  const { userId, name, age, thumbnailURL: profilePicture, pointers } = item;
  if (item.notificationType === 'ntf_new_message') {
    // Only the exact word 'online' counts; any other status makes this false.
    const isOnline = item.onlineStatus === 'online';
    // Comes before the navigation, so that name, age and picture are handed over by the time the
    // chat opens; the profile gets them as an argument instead.
    introduce(userId, { otherUserName: name, otherUserAge: age, profilePicture, isOnline });
    NavigateToChat(userId, pointers.getMessage, pointers.getProfile);
  } else {
    const known = { name, age, profilePictureUrl: profilePicture };
    NavigateToProfile(userId, pointers.getProfile, false, known);
  }
}

/** One notification: who it is about, what has happened and when. */
export const NotificationItemV2 = memo(function NotificationItemV2({
  listItem,
}: {
  /**
   * memo compares this prop by reference: a new object draws the row again even if its values are
   * equal, while a change made inside the old object would not make the row draw itself anew.
   */
  listItem: NotificationItemObject;
}) {
  // The age is left out for the service account, whose name stands alone.
  const { userId, name, age, thumbnailURL, onlineStatus, notificationText } = listItem;
  return (
    <VVButton
      testID="notification_item"
      onPress={() => openNotification(listItem)}
      style={styles.row}
    >
      <View>
        <Photo
          source={thumbnailURL}
          recyclingKey={String(userId)}
          transition={150}
          draggable={false}
          style={styles.picture}
        />
        <OnlineMark status={onlineStatus} />
      </View>
      <View style={styles.content}>
        <View style={styles.texts}>
          <View style={styles.nameLine}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            {userId !== serviceAccountId && <Text style={styles.age}>{`, ${age}`}</Text>}
          </View>
          <Text numberOfLines={3} style={styles.text}>
            {notificationText}
          </Text>
        </View>
        <View style={styles.side}>
          <Text numberOfLines={1} style={styles.time}>
            {listItem.timeText}
          </Text>
          {listItem.isNew && (
            <View style={styles.badge}>
              <Text style={styles.badgeText}>{Language('ui_new')}</Text>
            </View>
          )}
        </View>
      </View>
    </VVButton>
  );
});

/**
 * Half of this is the corner radius, which makes the square picture a circle.
 */
const pictureSize = VVStyle.responsiveSize(58);

/**
 * The border belongs to content and not to row, so the line between rows starts to the right of
 * the picture. In the name line only the name may shrink: a long one is cut to one line while the
 * age stays whole.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    paddingLeft: VVStyle.responsiveSize(16),
    backgroundColor: Colors.White,
    userSelect: 'none',
  },
  picture: {
    width: pictureSize,
    height: pictureSize,
    borderRadius: pictureSize / 2,
    backgroundColor: Colors.GreyFill,
  },
  content: {
    flex: 1,
    minHeight: VVStyle.responsiveSize(84),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    paddingVertical: VVStyle.responsiveSize(12),
    paddingRight: VVStyle.responsiveSize(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
  },
  texts: { flex: 1, gap: VVStyle.responsiveSize(2) },
  nameLine: { flexDirection: 'row' },
  name: { ...textStyles.strong, flexShrink: 1, ...VVStyle.fontWeights.fontSemiBold },
  age: { ...textStyles.strong, flexShrink: 0, ...VVStyle.fontWeights.fontRegular },
  text: { ...textStyles.small, color: Colors.VVText2 },
  side: { alignSelf: 'flex-start', alignItems: 'flex-end', gap: VVStyle.responsiveSize(6) },
  time: { ...textStyles.note, lineHeight: VVStyle.responsiveSize(24), color: Colors.VVText3 },
  badge: {
    paddingHorizontal: VVStyle.responsiveSize(8),
    paddingVertical: VVStyle.responsiveSize(1),
    borderRadius: VVStyle.responsiveSize(9),
    backgroundColor: '#DDF7EC',
  },
  badgeText: { ...textStyles.badge, color: '#0B7A53' },
});
