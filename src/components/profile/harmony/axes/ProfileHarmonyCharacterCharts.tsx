/*
 * Draws one axis as a card: two avatars above a row of bars, with the names of the poles below.
 * The values of both members go through placesOf, which turns them into offsets for the current
 * window width, and whoever has none is filtered out before drawing. The same width sets the size
 * of the bars, so the markers and the scale fit together.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import { chartWidthIn, generateAvatarLeft, markerSize, noMarker } from './generateAvatarLeft';

/**
 * The avatar goes straight to Photo, while the value alone decides whether the marker is drawn.
 */
type Marker = {
  avatar: string;
  /** From -100, the left end, to 100. Who has no value has no marker. */
  value?: number | null;
};
type Props = {
  title: string;
  color: string;
  leftText: string;
  rightText: string;
  me: Marker;
  them: Marker;
};

/**
 * Heights of seven bars, from the outer end towards the middle.
 */
const half = [5, 4.5, 4, 3.5, 3, 2.5, 2];
/**
 * Fourteen bars that sink from 5 to 2 and rise again to 5, so the poles look heavier than the
 * middle. The second half is reversed after its keys are given; map has made a new array by then,
 * so half itself keeps its order.
 */
const bars = [
  ...half.map((height, index) => ({ height, key: `left ${index}` })),
  ...half.map((height, index) => ({ height, key: `right ${index}` })).reverse(),
];

/** The offsets of those who have a place on the axis. */
function placesOf(me: Marker, them: Marker, width: number) {
  // Only null and undefined become noMarker. A value of 0 is a real one and stands at the middle
  // of the axis.
  const [mine, theirs] = [me.value ?? noMarker, them.value ?? noMarker];
  // generateAvatarLeft looks for noMarker only in its second argument, so a lone other member goes
  // in as the first and the result is read from avatarLeftMe. With a width of 288 and a value of
  // 90 that gives 273.6, held back to 268 so that the marker stays inside.
  if (mine === noMarker) {
    return {
      mine,
      theirs: theirs === noMarker ? theirs : generateAvatarLeft(theirs, mine, width).avatarLeftMe,
    };
  }
  // Here the second value may still be noMarker, which comes back unchanged as the offset.
  const { avatarLeftMe, avatarLeftThem } = generateAvatarLeft(mine, theirs, width);
  return { mine: avatarLeftMe, theirs: avatarLeftThem };
}

/** One side of a character between its two poles, and where one or two members stand on it. */
export function ProfileHarmonyCharacterCharts({
  title,
  color,
  leftText,
  rightText,
  me,
  them,
}: Props) {
  // Follows the window, so turning the phone places the markers anew. A window of 360 gives 288.
  const width = chartWidthIn(useWindowWidth());
  const { mine, theirs } = placesOf(me, them, width);
  // The other member comes last and so lies on top where the two markers overlap. noMarker works
  // as a mark among offsets too, since a real one never goes past the width less the marker's
  // size.
  const markers = [
    { who: 'me', avatar: me.avatar, left: mine, borderColor: '#723EDA' },
    { who: 'them', avatar: them.avatar, left: theirs, borderColor: '#FF196E' },
  ].filter(({ left }) => left !== noMarker);
  // With a width of 288 a bar is about 18.4 wide. Fourteen take some 258, and space-between shares
  // the rest out among the gaps.
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.markers}>
        {markers.map(({ who, avatar, left, borderColor }) => (
          <View
            key={who}
            testID={`character_marker_${who}`}
            style={[styles.marker, { left, borderColor }]}
          >
            <Photo source={avatar} style={styles.photo} />
          </View>
        ))}
      </View>
      <View aria-hidden style={styles.bars}>
        {bars.map(({ height, key }) => (
          <View
            key={key}
            style={[
              styles.bar,
              {
                width: (width / 125) * 8,
                height,
                borderRadius: height / 2,
                backgroundColor: color,
              },
            ]}
          />
        ))}
      </View>
      <View style={styles.poles}>
        <Text style={styles.pole}>{leftText}</Text>
        <Text style={[styles.pole, styles.rightPole]}>{rightText}</Text>
      </View>
    </View>
  );
}

/**
 * The markers are positioned absolutely and add no height, so their row needs a fixed one. The
 * photo is 4 smaller than the marker, which leaves room for the border of 2 on both sides.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: VVStyle.responsiveSize(16),
    padding: VVStyle.responsiveSize(20),
    paddingBottom: VVStyle.responsiveSize(16),
    borderWidth: 1,
    borderColor: Colors.VVStroke1,
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.White,
  },
  title: { ...textStyles.heading, textAlign: 'center' },
  markers: { height: markerSize, marginTop: VVStyle.responsiveSize(16) },
  marker: {
    position: 'absolute',
    top: 0,
    width: markerSize,
    height: markerSize,
    borderWidth: 2,
    borderRadius: markerSize / 2,
    backgroundColor: Colors.White,
  },
  photo: { width: markerSize - 4, height: markerSize - 4, borderRadius: markerSize / 2 - 2 },
  bars: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginVertical: VVStyle.responsiveSize(4),
  },
  bar: { flexShrink: 1 },
  poles: { flexDirection: 'row', gap: VVStyle.responsiveSize(12) },
  pole: { ...textStyles.note, flex: 1, color: Colors.VVText2 },
  rightPole: { textAlign: 'right' },
});
