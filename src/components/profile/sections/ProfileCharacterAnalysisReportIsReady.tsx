/*
 * Draws a card that opens the character analysis page and gives "profilePreview" to the
 * navigation. It takes no props and checks neither whose profile is shown nor whether a report
 * exists, so whoever renders it has to decide that. The card as a whole is the button; the pill
 * inside has no press handler of its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconSlidingCardPuzzle } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToCharacterAnalysisPage } from '@/navigation/NavigationFunctions';
import { ProfileSpacer } from './ProfileSpacer';

/** Tells members on their own profile that the report on their personality can be read. */
export function ProfileCharacterAnalysisReportIsReady() {
  // The puzzle comes before the text and the pill, so that they are drawn over it.
  return (
    <View>
      <VVButton
        testID="profile_character_analysis_button"
        onPress={() => NavigateToCharacterAnalysisPage('profilePreview')}
        style={styles.card}
      >
        <View style={styles.puzzle}>
          <IconSlidingCardPuzzle size={VVStyle.responsiveSize(120)} />
        </View>
        <Text style={styles.text}>{Language('character_analysis_ready')}</Text>
        <View style={styles.pill}>
          <Text style={styles.pillText}>{Language('profile_match_view_mode')}</Text>
        </View>
      </VVButton>
      <ProfileSpacer />
    </View>
  );
}

/**
 * The puzzle is positioned absolutely and takes no room from the text. It reaches past the right
 * and bottom edges, where `overflow: 'hidden'` cuts it off. Centring the children keeps the pill
 * as wide as its text and padding. Its radius of 16 is half its minimum height of 32, and the
 * height can still grow with larger text.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    marginTop: VVStyle.responsiveSize(20),
    marginHorizontal: VVStyle.responsiveSize(16),
    padding: VVStyle.responsiveSize(20),
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: '#FFF6E3',
  },
  puzzle: {
    position: 'absolute',
    right: -VVStyle.responsiveSize(35),
    bottom: -VVStyle.responsiveSize(35),
    opacity: 0.15,
    transform: [{ rotate: '-45deg' }],
  },
  text: { ...textStyles.heading, textAlign: 'center' },
  pill: {
    minHeight: VVStyle.responsiveSize(32),
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(16),
    backgroundColor: '#F5B942',
  },
  pillText: { ...textStyles.label, color: Colors.VVText1 },
});
