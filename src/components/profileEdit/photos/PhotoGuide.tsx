/*
 * Draws a card that scrolls through sections of example photos, each marked as good or bad. The
 * content comes from `guideExamples`, and `Section` lays out its rows of tiles. The card holds no
 * state: a tap beside it and the cross both call `onClose`, and the owner has to take the card
 * away.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconCircleCheck, IconClose } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton } from '@/components/user-interface/IconButton';
import { DarkSurface } from '@/components/user-interface/modals/DarkSurface';
import { TapOutsideArea } from '@/components/user-interface/modals/TapOutsideArea';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { GetUserGender } from '@/store/session';
import { type GuideSection, guideExamples } from './guideExamples';

/**
 * `isPositive` belongs to the section, so its tiles all carry the same mark. A row has no key of
 * its own and borrows that of its first tile, so first tiles must have different keys within a
 * section.
 */
function Section({ title, description, isPositive, items }: GuideSection) {
  // The gender is compared as a string. A man sees `pictureForMen` where an example has one and
  // `picture` where it has none; for others `picture` is used even if both are there.
  const isMan = GetUserGender() === '0';
  return (
    <View style={styles.section}>
      <View>
        <Text role="heading" style={styles.title}>
          {Language(title)}
        </Text>
        <Text style={styles.description}>{Language(description)}</Text>
      </View>
      {items.map((row) => (
        <View key={row[0]?.key} style={styles.row}>
          {row.map(({ key, title: text, picture, pictureForMen }) => (
            <View key={key} style={styles.item}>
              <View style={styles.tile}>{(isMan && pictureForMen) || picture}</View>
              <View style={[styles.badge, !isPositive && styles.warning]}>
                {isPositive ? (
                  <IconCircleCheck size={VVStyle.responsiveSize(22)} color={Colors.ButtonGreen} />
                ) : (
                  <IconClose size={VVStyle.responsiveSize(14)} color={Colors.White} />
                )}
              </View>
              <Text style={styles.text}>{Language(text)}</Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/** A card with examples of good and bad photos. */
export function PhotoGuide({ onClose }: { onClose: () => void }) {
  // Order matters here, since later siblings lie above earlier ones. The tap area comes first, so
  // the card covers it and touches on the card don't count as outside. The close button follows
  // the scroll view and stands beside it, so it stays in its corner while the sections move
  // beneath.
  return (
    <DarkSurface margin={VVStyle.responsiveSize(24)}>
      <TapOutsideArea testID="register_photo_upload_guide_modal_close_area" onPress={onClose} />
      <View style={styles.card}>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.sections}>
          {guideExamples.map((section) => (
            <Section {...section} key={section.key} />
          ))}
        </ScrollView>
        <IconButton
          testID="register_photo_upload_guide_modal_close"
          label={Language('ui_close')}
          onPress={onClose}
          style={styles.close}
        >
          <IconClose color={Colors.VVText4} />
        </IconButton>
      </View>
    </DarkSurface>
  );
}

/**
 * One size serves for width, height and, halved, the radius, which keeps the badge round.
 */
const badge = VVStyle.responsiveSize(24);

/**
 * `flexShrink` lets a card that is too tall shrink to the room there is, so that its content
 * scrolls. The title's right padding leaves space for the close button. The badge has negative
 * offsets and sticks out of the tile's corner; the tile clips its content, so the badge must be
 * its sibling and not its child.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    flexShrink: 1,
    marginHorizontal: VVStyle.responsiveSize(16),
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(16),
    backgroundColor: Colors.White,
  },
  sections: { gap: VVStyle.responsiveSize(28), padding: VVStyle.responsiveSize(20) },
  section: { gap: VVStyle.responsiveSize(16) },
  title: { ...textStyles.title, paddingRight: VVStyle.responsiveSize(32) },
  description: { ...textStyles.small, color: Colors.VVText2 },
  row: { flexDirection: 'row', gap: VVStyle.responsiveSize(12) },
  item: { flex: 1, gap: VVStyle.responsiveSize(6) },
  tile: {
    width: '100%',
    aspectRatio: 1,
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(12),
  },
  badge: {
    position: 'absolute',
    top: -VVStyle.responsiveSize(6),
    left: -VVStyle.responsiveSize(6),
    width: badge,
    height: badge,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: badge / 2,
    backgroundColor: Colors.White,
  },
  warning: { backgroundColor: '#D92D37' },
  text: { ...textStyles.note, textAlign: 'center', color: Colors.VVText2 },
  close: {
    position: 'absolute',
    top: VVStyle.responsiveSize(10),
    right: VVStyle.responsiveSize(10),
  },
});
