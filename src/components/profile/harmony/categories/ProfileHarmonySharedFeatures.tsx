/*
 * Lists traits as rounded rows, each with an icon and a text between two picture slots. The caller
 * switches the slots on for the whole list: the left one shows the other member, the right one the
 * viewer. Several lists can be stacked to look like one, since the heading and the closing space
 * can each be left out. A list that is null or missing gives no rows, but the heading and the
 * space still follow their own props.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { TraitItem } from '@/api/records';
import { ProfileHobbyExporter, ProfilePersonalityExporter } from '@/components/facts/features';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { BottomSpace } from './BottomSpace';

type Props = {
  /** Without one the list runs on from the one above it. */
  title: string;
  /**
   * The key of each item is both the React key and what the icon is looked up by, so it has to be
   * unique within one list.
   */
  contentList?: TraitItem[] | null;
  /**
   * Counts as true when left out, so a list with another one below it must pass false, or a gap
   * opens between them.
   */
  isLast?: boolean;
  leftAvatar?: boolean;
  rightAvatar?: boolean;
  /** Addresses of the pictures. */
  me?: string;
  them?: string;
  iconType?: 'lifestyle' | 'hobby';
};

/**
 * The slot keeps its width with no picture in it, so texts stay centred alike in rows with one
 * picture and rows with two. Only undefined leaves it empty. As the addresses have a default
 * below, a member without a picture still gets a Photo here.
 */
const Avatar = ({ source }: { source?: string }) => (
  <View style={styles.avatarSlot}>
    {source !== undefined && <Photo source={source} style={styles.avatar} />}
  </View>
);

/** What one or both of two members chose from a list; the pictures say who. */
export function ProfileHarmonySharedFeatures({
  title,
  contentList,
  isLast = true,
  leftAvatar = false,
  rightAvatar = false,
  me = '',
  them = '',
  iconType = 'lifestyle',
}: Props) {
  // Both exporters are called as plain functions with the item's key, and what they return is
  // placed in the icon box.
  const iconOf = iconType === 'lifestyle' ? ProfilePersonalityExporter : ProfileHobbyExporter;
  return (
    <View>
      {title !== '' && (
        <>
          <View style={styles.strip} />
          <Text style={styles.title}>{title}</Text>
        </>
      )}
      {contentList?.map(({ key, value, is_mutual }) => (
        <View key={key} style={[styles.item, is_mutual && styles.shared]}>
          <Avatar source={leftAvatar ? them : undefined} />
          <View style={styles.middle}>
            <View style={styles.icon}>{iconOf(key)}</View>
            <Text numberOfLines={1} style={styles.text}>
              {value}
            </Text>
          </View>
          <Avatar source={rightAvatar ? me : undefined} />
        </View>
      ))}
      {isLast && <BottomSpace />}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: VVStyle.responsiveSize(3), backgroundColor: Colors.GreyFill },
  title: {
    ...textStyles.heading,
    marginTop: VVStyle.responsiveSize(20),
    marginBottom: VVStyle.responsiveSize(6),
    textAlign: 'center',
  },
  item: {
    height: VVStyle.responsiveSize(40),
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: VVStyle.responsiveSize(10),
    marginHorizontal: VVStyle.responsiveSize(16),
    paddingHorizontal: VVStyle.responsiveSize(4),
    borderWidth: 1,
    borderColor: Colors.GreyStroke,
    borderRadius: VVStyle.responsiveSize(20),
    backgroundColor: Colors.GreyFill,
  },
  shared: { borderColor: Colors.PinkFill, backgroundColor: Colors.PinkFill },
  avatarSlot: { width: VVStyle.responsiveSize(30), height: VVStyle.responsiveSize(30) },
  avatar: {
    width: VVStyle.responsiveSize(30),
    height: VVStyle.responsiveSize(30),
    borderWidth: 2,
    borderColor: Colors.White,
    borderRadius: VVStyle.responsiveSize(15),
  },
  middle: {
    flex: 1,
    minWidth: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(8),
  },
  icon: {
    width: VVStyle.responsiveSize(20),
    height: VVStyle.responsiveSize(20),
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { ...textStyles.small, flexShrink: 1 },
});
