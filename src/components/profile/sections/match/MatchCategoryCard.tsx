/*
 * Holds the list of the four match categories and draws the card for one of them. The list ties
 * each category to its icon, colour, title, score field and detail page, so the card itself needs
 * no special cases. ProfileMatchArea goes through the list and passes each entry on with the
 * member's record.
 */
import { StyleSheet, Text, View } from 'react-native';
import {
  IconMatchCharacter,
  IconMatchHobby,
  IconMatchLifestyle,
  IconMatchZodiac,
} from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToProfileSubPages } from '@/navigation/NavigationFunctions';
import type { UserObject } from '../../record/UserModels';

/**
 * The id and the score are separate names and can differ: hobbies is the id for keys and test
 * identifiers, while hobby is the field read from Compare. As const keeps page and score exact, so
 * a wrong name fails to compile.
 */
export const matchCategories = [
  {
    id: 'zodiac',
    Icon: IconMatchZodiac,
    score: 'zodiac',
    title: 'ui_zodiac_sign',
    color: '#DAF6C1',
    page: 'ZodiacHarmony',
  },
  {
    id: 'hobbies',
    Icon: IconMatchHobby,
    score: 'hobby',
    title: 'profile_hobies',
    color: '#D5EAFF',
    page: 'HobbyHarmony',
  },
  {
    id: 'character',
    Icon: IconMatchCharacter,
    score: 'character',
    title: 'profile_character',
    color: '#FBDBE7',
    page: 'CharacterHarmony',
  },
  {
    id: 'lifestyle',
    Icon: IconMatchLifestyle,
    score: 'lifestyle',
    title: 'profile_match_lifestyle',
    color: '#FEDEBC',
    page: 'LifeStyleHarmony',
  },
] as const;

type Props = { category: (typeof matchCategories)[number]; user: UserObject };

/** One side of how well two members fit; a press shows what lies behind the score. */
export function MatchCategoryCard({ category, user }: Props) {
  const { id, Icon, title, color, page } = category;
  const score = user.Compare[category.score];
  // A score of 72 reads %72 and opens the category's page. A score of 0 reads -- and disables the
  // button, since there is nothing behind it to show. The page receives the member's id together
  // with the pointer for loading the profile.
  return (
    <VVButton
      testID={`profile_match_area_${id}_button`}
      disabled={score === 0}
      onPress={() =>
        NavigateToProfileSubPages(page, {
          userId: user.UserId,
          getProfilePointer: user.Pointers.getProfile,
        })
      }
      style={styles.card}
    >
      <View style={[styles.mark, { backgroundColor: color, shadowColor: color }]}>
        <Icon size={VVStyle.responsiveSize(24)} />
      </View>
      <View style={styles.texts}>
        <Text testID={`profile_match_area_${id}_value`} style={styles.score}>
          {score > 0 ? `%${score}` : '--'}
        </Text>
        <Text style={styles.title}>{Language(title)}</Text>
      </View>
    </VVButton>
  );
}

/**
 * A basis of 40% puts two cards on a line: two take 80% and leave room for the gap, while a third
 * would need 120% and wraps. Growing then fills the rest of the line.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexBasis: '40%',
    minWidth: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
  },
  mark: {
    width: VVStyle.responsiveSize(46),
    height: VVStyle.responsiveSize(46),
    borderRadius: VVStyle.responsiveSize(12),
    alignItems: 'center',
    justifyContent: 'center',
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.8,
    shadowRadius: 8,
  },
  texts: { flex: 1, minWidth: 0 },
  score: textStyles.strong,
  title: { ...textStyles.note, color: Colors.VVText3 },
});
