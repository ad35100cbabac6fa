/*
 * Shows a panel while people are looked for: a picture with the member's own photo laid over it, a
 * title and a description. SwipeScreen puts it up while the first batch is awaited and takes it
 * away by choosing another view, so no timer or state is needed here.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { TransitionView } from '@/platform/screen/TransitionView';
import { GetUserProfilePicture } from '@/store/session';
import { FindingPeoplePicture } from '../pictures/FindingPeoplePicture';

/** People are looked for; the member stands in the middle of them. */
export function SwipeScreenLoadingState() {
  // The panel stays invisible for 200 ms and then fades in over 250, so it is complete after 450.
  // If a card arrives after 150 ms, this view goes without having been seen.
  return (
    <ScrollView testID="swipe_screen_loading_state" contentContainerStyle={styles.place}>
      <TransitionView
        // Where the next person comes at once, nothing else flashes up before them.
        pose={{ opacity: 1 }}
        from={{ opacity: 0 }}
        duration={250}
        delay={200}
        style={styles.panel}
      >
        <View>
          <FindingPeoplePicture />
          <Photo source={GetUserProfilePicture()} loading="eager" style={styles.photo} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.title}>{Language('swipe_loading_title')}</Text>
          <Text style={styles.text}>{Language('swipe_loading_description')}</Text>
        </View>
      </TransitionView>
    </ScrollView>
  );
}

/**
 * Both flexGrow entries let the panel fill the screen when the content is short and scroll when it
 * is taller. The photo's numbers are not scaled, unlike the others, and count from the corner of
 * the view around the picture: 95 + 40 and 74 + 40 put its centre at 135 across and 114 down. They
 * must be set anew if the drawing or its size changes.
 */
const styles = StyleSheet.create({
  place: { flexGrow: 1, padding: VVStyle.responsiveSize(16) },
  panel: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(24),
    padding: VVStyle.responsiveSize(24),
    borderWidth: 1,
    borderColor: Colors.VVStroke1,
    borderRadius: VVStyle.responsiveSize(16),
    backgroundColor: Colors.White,
  },
  photo: {
    position: 'absolute',
    top: 74,
    left: 95,
    width: 80,
    height: 80,
    borderRadius: 40,
  },
  texts: { gap: VVStyle.responsiveSize(4) },
  title: { ...textStyles.title, textAlign: 'center' },
  text: { ...textStyles.body, textAlign: 'center', color: Colors.VVText2 },
});
