/*
 * Draws a white card with two people side by side and the ring of one score laid over the gap
 * between them. The same small column is used for both: the other member on the left, the viewer
 * on the right. The type decides which ring is picked from the summary cards, and whether the
 * signs are handed down at all. The ring is placed by arithmetic on the sizes of the photos, so
 * those sizes and the styles must change together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { HarmonyUser } from '@/api/records';
import { IconZodiacMoon, IconZodiacSun } from '@/components/icons/Icons';
import { ageText } from '@/components/user-interface/ageText';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { HarmonyObject } from '../../record/UserModels';
import { HarmonyRing } from '../HarmonyRing';
import type { HarmonyType } from '../harmonyIcons';

type Signs = { sun?: string; moon?: string };

/**
 * A long name is cut to one line: the pill may not grow beyond its column, and the text in it may
 * shrink.
 */
const Sign = ({ icon, name }: { icon: ReactNode; name: string }) => (
  <View style={styles.sign}>
    {icon}
    <Text numberOfLines={1} style={styles.signName}>
      {name}
    </Text>
  </View>
);

/**
 * The photo's frame is drawn even without a user, so the column keeps its picture area and the
 * ring still has two circles to sit between. Name and age need a user; each sign appears only if
 * it is given.
 */
function Person({ user, signs }: { user?: HarmonyUser | null; signs?: Signs | null }) {
  return (
    <View style={styles.person}>
      <View style={styles.photoRing}>
        <Photo source={user?.thumbnail ?? ''} style={styles.photo} />
      </View>
      {user && (
        <View style={styles.who}>
          <Text numberOfLines={1} style={styles.name}>
            {user.name}
          </Text>
          <Text style={styles.age}>{ageText(user.age)}</Text>
        </View>
      )}
      {signs?.sun && (
        <Sign icon={<IconZodiacSun size={VVStyle.responsiveSize(14)} />} name={signs.sun} />
      )}
      {signs?.moon && (
        <Sign icon={<IconZodiacMoon size={VVStyle.responsiveSize(14)} />} name={signs.moon} />
      )}
    </View>
  );
}

type Props = { harmony: HarmonyObject; type: HarmonyType };

/** The two members, and between them how well they fit in this. */
export function ProfileHarmonyDetailSummaryRow({ harmony, type }: Props) {
  const { Users, ZodiacDetails, SummaryArray } = harmony;
  // The signs belong to the zodiac page alone; for other types both columns get undefined and show
  // none. In the details, 'others' is the left person and 'me' the right one.
  const signs = type === 'zodiac' ? ZodiacDetails : undefined;
  return (
    <View style={styles.band}>
      <View style={styles.card}>
        <Person user={Users?.them} signs={signs?.others} />
        <Person user={Users?.me} signs={signs?.me} />
        <View style={styles.score}>
          {SummaryArray.filter((card) => card.type === type).map((card) => (
            <HarmonyRing key={card.type} card={card} />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * These sizes feed the ring's position. From the card's top, a photo's middle lies at 16 + 6 + 80
 * / 2 = 62. The ring's box starts at 16 + 6 + (80 - 58) / 2 = 33, and half of 58 more is 62 again.
 * If the ring is drawn at another size, scoreSize has to follow, or it slips off the middle.
 */
const photoSize = VVStyle.responsiveSize(80);
const ringWidth = VVStyle.responsiveSize(6);
const top = VVStyle.responsiveSize(16);
const scoreSize = VVStyle.responsiveSize(58);

/**
 * Both people have flex 1 and minWidth 0, so a long name cannot widen one column and move the gap
 * away from the 50% at which the ring is placed. The name shrinks and the age does not, so the age
 * stays readable.
 */
const styles = StyleSheet.create({
  band: { padding: VVStyle.responsiveSize(16), backgroundColor: Colors.GreyFill },
  card: {
    flexDirection: 'row',
    paddingVertical: top,
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.White,
  },
  person: {
    flex: 1,
    minWidth: 0,
    alignItems: 'center',
    gap: VVStyle.responsiveSize(4),
    paddingHorizontal: VVStyle.responsiveSize(8),
  },
  photoRing: {
    padding: ringWidth,
    borderRadius: photoSize / 2 + ringWidth,
    backgroundColor: Colors.White,
  },
  photo: {
    width: photoSize,
    height: photoSize,
    borderRadius: photoSize / 2,
    backgroundColor: Colors.VVStroke1,
  },
  who: { flexDirection: 'row', maxWidth: '100%' },
  name: { ...textStyles.strong, flexShrink: 1 },
  age: { ...textStyles.strong, flexShrink: 0 },
  sign: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(4),
    paddingVertical: VVStyle.responsiveSize(2),
    paddingHorizontal: VVStyle.responsiveSize(8),
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.GreyFill,
  },
  signName: { ...textStyles.note, flexShrink: 1 },
  // Between the two pictures, at their height.
  score: {
    position: 'absolute',
    left: '50%',
    top: top + ringWidth + (photoSize - scoreSize) / 2,
    marginLeft: -scoreSize / 2,
    borderRadius: scoreSize / 2,
    backgroundColor: Colors.White,
  },
});
