/*
 * Draws the box for a new post with one button, which follows from the state: a spinner while a
 * post is on its way, a camera while the box is empty, otherwise the send button. The text lives
 * in the drafts under `postPlace`, not in this component: typing writes it there, `useDraft` reads
 * it back, and `share` takes it out once the post has gone through. A photo goes another way,
 * through the upload modal, after which feed and session are loaded anew.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { GrowingInput } from '@/components/chat/conversation/GrowingInput';
import { NewIconCamera, NewIconEdit, NewIconSend } from '@/components/icons/NewIcons';
import { ShowVVPhotoUploadModal } from '@/components/photoUpload/ShowVVPhotoUploadModal';
import { Colors } from '@/components/user-interface/Colors';
import { TestIDs } from '@/components/user-interface/testIdentifiers/TestIDs';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { changeDraft, useDraft } from '@/member/drafts';
import { RefreshSession } from '@/member/sessionActions';
import { store } from '@/store/store';
import { postPlace, useSharing } from './useSharing';

const { INPUTS, BUTTONS } = TestIDs.NEWS_FEED;
/** The feed shows the photo, and the tip and the menu no longer ask for one. */
function photoIsUp() {
  // With no such function in the store the feed is left alone, and the session is refreshed all
  // the same.
  store.getState().functions.refreshNewsFeed?.();
  RefreshSession();
}

/** Where the member writes a post, or adds a photo. What was typed stays until the server has it. */
export function ShareUpdateComp() {
  const box = useRef<TextInput>(null);
  const text = useDraft(postPlace);
  // Follows the focus of the field and only makes the box higher, from 48 to 58.
  const [isEdited, setIsEdited] = useState(false);
  // `isPending` is kept for each member outside the component, so a page opened anew during a post
  // shows the spinner at once.
  const { isPending, share } = useSharing();

  useEffect(() => {
    // The stored function looks the field up when it is called, not now, so it can be stored once
    // on mount.
    store.dispatch({ type: 'FunctionsShareUpdateFocus', object: () => box.current?.focus() });
    // On Android the back button hides the keyboard but leaves the field focused. The blur runs
    // `onBlur`, which brings the box back to its lower height.
    const hidden = Keyboard.addListener('keyboardDidHide', () => box.current?.blur());
    return () => hidden.remove();
  }, []);

  const addPhoto = () => {
    box.current?.blur();
    ShowVVPhotoUploadModal(photoIsUp);
  };
  const send = () => {
    // Two characters, as in "ok", are ignored and stay in the box; "yes" is sent.
    if (text.length <= 2) return;
    box.current?.blur();
    // The draft isn't cleared here, so a failed post keeps its text. If "Hello" was sent and the
    // box says "Hello again" by the time it is through, "again" remains.
    share(text);
  };
  return (
    <View style={styles.area}>
      <View style={[styles.box, isEdited && styles.edited]}>
        <NewIconEdit size={VVStyle.responsiveSize(20)} color={Colors.VVText3} />
        <GrowingInput
          ref={box}
          value={text}
          onChangeText={(typed) => changeDraft(postPlace, typed)}
          onFocus={() => setIsEdited(true)}
          onBlur={() => setIsEdited(false)}
          placeholder={Language('mobile_myprofile_status_placeholder')}
          placeholderTextColor={Colors.VVText3}
          accessibilityLabel={Language('mobile_myprofile_status_placeholder')}
          testID={INPUTS.HOME_STATUS_SHARE}
          fieldStyle={styles.field}
          style={styles.text}
        />
        {isPending && (
          <View style={styles.button}>
            <ActivityIndicator color={Colors.BrandColor} />
          </View>
        )}
        {!isPending && text === '' && (
          <VVButton
            testID={BUTTONS.HOME_STATUS_SHARE_PICTURE_BUTTON}
            accessibilityLabel={Language('mobile_photo_add_photo')}
            onPress={addPhoto}
            style={styles.button}
          >
            <NewIconCamera />
          </VVButton>
        )}
        {!isPending && text !== '' && (
          <VVButton
            testID={BUTTONS.HOME_STATUS_SHARE_BUTTON}
            accessibilityLabel={Language('chat_submit_text')}
            onPress={send}
            style={styles.button}
          >
            <NewIconSend />
          </VVButton>
        )}
      </View>
    </View>
  );
}

/**
 * The spinner and both buttons share one size, so the text keeps its width when they change
 * places.
 */
const styles = StyleSheet.create({
  area: {
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingBottom: VVStyle.responsiveSize(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.FeedBottomBorder,
    backgroundColor: Colors.White,
  },
  box: {
    minHeight: VVStyle.responsiveSize(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    paddingLeft: VVStyle.responsiveSize(12),
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.GreyFill,
  },
  edited: { minHeight: VVStyle.responsiveSize(58) },
  // A text that scrolls ends before the edge.
  field: { flex: 1, minWidth: 0, marginVertical: VVStyle.responsiveSize(8) },
  text: {
    ...textStyles.small,
    width: '100%',
    maxHeight: VVStyle.responsiveSize(104),
    paddingVertical: VVStyle.responsiveSize(6),
    textAlignVertical: 'center',
  },
  button: {
    width: VVStyle.responsiveSize(44),
    height: VVStyle.responsiveSize(48),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
