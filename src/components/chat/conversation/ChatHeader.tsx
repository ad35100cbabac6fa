/*
 * Draws the bar above a conversation in stages that follow the state it is given. The back button
 * is there from the start, picture and name come as soon as the name is known, and the two actions
 * at the end wait for the loaded thread. The header changes nothing itself: favorite and options
 * are handed to the callbacks, and only the ways back and to the profile are taken from here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { serviceAccountId } from '@/api/serviceAccount';
import { IconActivity } from '@/components/icons/Icons';
import { NewIconBack, NewIconFeedFavorite, NewIconFeedThreeDot } from '@/components/icons/NewIcons';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton } from '@/components/user-interface/IconButton';
import { Photo } from '@/components/user-interface/Photo';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useMarked } from '@/member/marks';
import { NavigateBack, NavigateToProfile } from '@/navigation/NavigationFunctions';
import type { ConversationState } from './conversation';

/**
 * Shared by the picture and the name, so both open the same profile with the same details. Name,
 * age and picture are handed along from the conversation's state.
 */
function goToUser(state: ConversationState) {
  const { otherUserId, getProfilePointer, otherUserName, otherUserAge, profilePicture } = state;
  // Ids of zero or below belong to no profile that could be opened, so the press ends here without
  // an effect.
  if (otherUserId <= 0) return;
  // The name can be null by its type, although the two buttons are drawn only when it isn't; the
  // empty text covers that case.
  NavigateToProfile(otherUserId, getProfilePointer, false, {
    name: otherUserName ?? '',
    age: otherUserAge,
    profilePictureUrl: profilePicture,
  });
}

type Props = { state: ConversationState; onFavorite: () => void; onOptions: () => void };

/**
 * Who the member is talking to; a press on picture or name opens the profile. Both can stand there before
 * the thread does, but can be pressed, and are named for tests, only with it.
 */
export function ChatHeader({ state, onFavorite, onOptions }: Props) {
  // These values may change from one render to the next, so nothing here is kept in local state.
  const { isLoaded, isOnline, otherUserName, otherUserAge } = state;
  // A hook, so it has to stay above the JSX and outside its conditions. Its result, not
  // state.isFavored itself, decides the icon, its color and the selected state that is announced,
  // so the three can't disagree.
  const isFavored = useMarked('favorite', state.otherUserId, state.isFavored);
  // For this account the age is left out of the name line, and the favorite and options buttons
  // are not drawn. Picture and name still lead to its profile.
  const isService = state.otherUserId === serviceAccountId;
  // Once loaded, named('user_button') gives chat_screen_header_user_button; before that it gives
  // undefined and the element has no test id. A test that looks for the id therefore waits for the
  // thread as well.
  const named = (part: string) => (isLoaded ? `chat_screen_header_${part}` : undefined);
  // The name is compared with null and not tested for being empty: an empty name would still bring
  // up picture and title. The name is also the label of the picture's button, as the picture alone
  // says nothing to a screen reader.
  return (
    <View style={styles.header}>
      <IconButton
        testID="chat_screen_header_back_button"
        label={Language('profile_return')}
        onPress={NavigateBack}
      >
        <NewIconBack />
      </IconButton>
      {otherUserName !== null && (
        <>
          <IconButton
            testID={named('user_button')}
            disabled={!isLoaded}
            label={otherUserName}
            onPress={() => goToUser(state)}
          >
            <Photo source={state.profilePicture} style={styles.picture} />
            {isOnline && (
              <View style={styles.online}>
                <IconActivity status="online" size={VVStyle.responsiveSize(12)} />
              </View>
            )}
          </IconButton>
          <View role="heading" style={styles.title}>
            <VVButton
              testID={named('user_name_button')}
              disabled={!isLoaded}
              onPress={() => goToUser(state)}
              style={styles.texts}
            >
              <View testID={named('user_name_and_age_text')} style={styles.nameLine}>
                <Text numberOfLines={1} style={styles.name}>
                  {otherUserName}
                </Text>
                {!isService && (
                  <Text numberOfLines={1} style={styles.age}>{`, ${otherUserAge}`}</Text>
                )}
              </View>
              <Text
                testID={named('user_activity_text')}
                numberOfLines={1}
                style={[styles.activity, isOnline && styles.isOnline]}
              >
                {state.otherUserLastActivityDatetimeText}
              </Text>
            </VVButton>
          </View>
          {isLoaded && !isService && (
            <>
              <IconButton
                testID="chat_screen_header_favorite_button"
                label={Language('feed_favorite')}
                accessibilityState={{ selected: isFavored }}
                // How browsers name the same; React Native's types don't know it.
                {...{ 'aria-pressed': isFavored }}
                onPress={onFavorite}
              >
                <NewIconFeedFavorite
                  active={isFavored}
                  color={isFavored ? Colors.BrandColor : Colors.Black}
                  size={VVStyle.responsiveSize(30)}
                />
              </IconButton>
              <IconButton
                testID="chat_screen_header_three_dot_button"
                label={Language('three_dot_conversation_options')}
                onPress={onOptions}
              >
                <NewIconFeedThreeDot />
              </IconButton>
            </>
          )}
        </>
      )}
    </View>
  );
}

/**
 * The title takes all width between the picture and the actions and, with minWidth 0, may become
 * narrower than its text. Within it the name shrinks and the age doesn't, so a long name is cut
 * while the age stays whole. The title's button is as high as the header, 44 before scaling, so
 * that the full height of the bar can be pressed. The picture's radius of 18 is half of its 36,
 * which makes it a circle. The zIndex keeps the shadow above the content that follows.
 */
const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    height: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: VVStyle.responsiveSize(6),
    backgroundColor: Colors.White,
    ...VVStyle.defaultSoftShadow,
  },
  picture: {
    width: VVStyle.responsiveSize(36),
    height: VVStyle.responsiveSize(36),
    borderRadius: VVStyle.responsiveSize(18),
    backgroundColor: Colors.VVStroke1,
  },
  online: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    padding: 1,
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.White,
  },
  title: { flex: 1, minWidth: 0, marginLeft: VVStyle.responsiveSize(6) },
  texts: { height: VVStyle.responsiveSize(44), justifyContent: 'center' },
  nameLine: { flexDirection: 'row' },
  name: {
    flexShrink: 1,
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(22),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  age: {
    flexShrink: 0,
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(22),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontRegular,
  },
  activity: {
    // Its place is there before the text is.
    minHeight: VVStyle.responsiveSize(16),
    fontSize: VVStyle.responsiveSize(12),
    lineHeight: VVStyle.responsiveSize(16),
    color: Colors.VVText3,
    ...VVStyle.fontWeights.fontRegular,
  },
  isOnline: { color: Colors.OnlineStatus },
});
