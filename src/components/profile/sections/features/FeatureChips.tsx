/*
 * Draws a list of chosen features as quotable chips under a title, and marks those that the viewer
 * has in common with the member. The calling component supplies the features, the texts and the
 * parts of the test identifiers. The viewer's picture comes from the session in the store, not
 * from the member's record.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { EQuotingSource } from '@/components/chat/QuoteObject';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import { useStore } from '@/store/store';
import { QuotableItem } from '../../quoting/QuotableItem';
import { isOwnProfile } from '../../record/isOwnProfile';
import type { ProfileFeature } from '../../record/profileParts';
import type { UserObject } from '../../record/UserModels';
import { ProfileSpacer } from '../ProfileSpacer';
import { SectionTitle } from '../SectionTitle';

type Props = {
  userData: UserObject;
  features: readonly ProfileFeature[];
  title: TextKey;
  source: EQuotingSource;
  /** How a message names what it quotes. */
  titleKeyword: string;
  /** Begins the names of the chips. */
  testID: string;
  /** Ends the name of the viewer's picture. */
  sharedTestID: string;
  /**
   * Puts one chip on each line instead of letting several share it, which suits longer texts.
   */
  hasOwnLines?: boolean;
};

/** What a member chose from a list; what the viewer chose too carries the viewer's picture. */
export function FeatureChips({
  userData,
  features,
  title,
  source,
  titleKeyword,
  testID,
  sharedTestID,
  hasOwnLines = false,
}: Props) {
  // Both this hook and the ones inside it must run at every render, so it stands above the return
  // for an empty list.
  const viewerPicture = useStore(({ session }) => session.profile.profile_picture_url_retina);
  const isOwn = isOwnProfile(userData);
  // With nothing chosen the whole section goes, title and spacer included, so no empty heading is
  // left.
  if (features.length === 0) return null;
  return (
    <View>
      <SectionTitle title={Language(title)} />
      <View style={[styles.chips, hasOwnLines && styles.ownLines]}>
        {features.map(({ text, icon, iconKeyword, match }) => {
          // On one's own profile a match would only compare the viewer with themselves, so no chip
          // is marked there.
          const isShared = match && !isOwn;
          // The icon's keyword must be unique in the list, as it is the key and the middle of the
          // test identifiers. For hobbies, a keyword x gives profile_hobbies_x for the chip and
          // profile_hobbies_x_matching_hobby for the picture.
          return (
            <QuotableItem
              key={iconKeyword}
              testID={testID + iconKeyword}
              user={userData}
              source={source}
              item={{
                quotedTitleKeyword: titleKeyword,
                quotedText: text,
                quotedIcon: icon,
                quotedIconKeyword: iconKeyword,
              }}
              hitSlop={touchMargin}
              style={[styles.chip, isShared && styles.sharedChip]}
            >
              <View style={styles.icon}>{icon}</View>
              <Text style={styles.text}>{text}</Text>
              {isShared && (
                <Photo
                  testID={testID + iconKeyword + sharedTestID}
                  source={viewerPicture}
                  style={styles.viewer}
                />
              )}
            </QuotableItem>
          );
        })}
      </View>
      <ProfileSpacer />
    </View>
  );
}

/** A chip is lower than a fingertip, and takes the presses between the rows too. */
const rowGap = VVStyle.responsiveSize(14);
const columnGap = VVStyle.responsiveSize(8);
/**
 * Each side takes half of a gap, so the touch areas of neighbours meet in the middle without
 * overlapping. Before scaling, a chip 30 high gains 7 above and 7 below and can be pressed over
 * 44. A change to the gaps carries over by itself.
 */
const touchMargin = {
  top: rowGap / 2,
  bottom: rowGap / 2,
  left: columnGap / 2,
  right: columnGap / 2,
};

/**
 * With own lines, flex-start keeps a chip as wide as its content; a column would otherwise stretch
 * it to the full width.
 */
const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap,
    columnGap,
    marginHorizontal: VVStyle.responsiveSize(16),
  },
  ownLines: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'flex-start' },
  chip: {
    maxWidth: '100%',
    minHeight: VVStyle.responsiveSize(30),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(6),
    paddingVertical: VVStyle.responsiveSize(5),
    paddingHorizontal: VVStyle.responsiveSize(12),
    borderRadius: VVStyle.responsiveSize(15),
    backgroundColor: Colors.GreyFill,
  },
  sharedChip: { backgroundColor: Colors.BrandLightBackgroundColor },
  icon: { width: VVStyle.responsiveSize(16), height: VVStyle.responsiveSize(16) },
  text: { ...textStyles.small, flexShrink: 1, minWidth: 0 },
  viewer: {
    width: VVStyle.responsiveSize(20),
    height: VVStyle.responsiveSize(20),
    borderWidth: VVStyle.responsiveSize(2),
    borderColor: Colors.BrandColor,
    borderRadius: VVStyle.responsiveSize(10),
  },
});
