/*
 * Fills the shared harmony page for the character side: first a chart for each axis that the
 * harmony has, then the server's paragraphs. The axes come from characterAxes, whose inHarmony
 * name finds the values of both members in CharacterDetails. The page frame loads the harmony and
 * passes it in.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { HarmonyObject } from '../../record/UserModels';
import { characterAxes } from '../axes/characterAxes';
import { ProfileHarmonyCharacterCharts } from '../axes/ProfileHarmonyCharacterCharts';
import { HarmonyCategoryPage } from './HarmonyCategoryPage';
import { Paragraphs } from './Paragraphs';

/**
 * Users may be missing as a whole or for one member. The avatar is then an empty string, and the
 * marker still depends on the value alone.
 */
function Axes({ harmony: { CharacterDetails, Users } }: { harmony: HarmonyObject }) {
  // Drops an axis without an entry. One with a value for a single member stays and shows one
  // marker.
  const axes = characterAxes.filter(({ inHarmony }) => CharacterDetails?.[inHarmony]);
  // Without this the grey panel's top padding would remain as an empty strip.
  if (axes.length === 0) return null;
  return (
    <View style={styles.panel}>
      {axes.map(({ inHarmony, title, leftText, rightText, color }) => (
        <ProfileHarmonyCharacterCharts
          key={inHarmony}
          title={Language(title)}
          leftText={Language(leftText)}
          rightText={Language(rightText)}
          color={color}
          me={{
            avatar: Users?.me?.thumbnail ?? '',
            value: CharacterDetails?.[inHarmony]?.me,
          }}
          them={{
            avatar: Users?.them?.thumbnail ?? '',
            value: CharacterDetails?.[inHarmony]?.them,
          }}
        />
      ))}
    </View>
  );
}

/** Where two members stand on the four sides of a character, and what that means for them. */
export const ProfileCharacterHarmonyDetail = () => (
  <HarmonyCategoryPage title="profile_character" type="character">
    {(harmony) => (
      <>
        <Axes harmony={harmony} />
        <Paragraphs paragraphs={harmony.CharacterDetails?.paragraphs} />
      </>
    )}
  </HarmonyCategoryPage>
);

/**
 * Has no padding at the bottom, because each card brings a margin of 16 below itself.
 */
const styles = StyleSheet.create({
  panel: {
    paddingTop: VVStyle.responsiveSize(16),
    paddingHorizontal: VVStyle.responsiveSize(16),
    backgroundColor: Colors.GreyFill,
  },
});
