/*
 * Shows a member's Instagram photos as swipeable pages of three columns and up to two rows, with a
 * bullet for each page. The photos are cut into pages by convertToGrid, the pager reports the page
 * in view, and that page's bullet is highlighted. A press on a cell opens the light box on the
 * whole list, not just on the page.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconInstagram } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { PhotoPager } from '@/components/user-interface/gallery/PhotoPager';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import type { UserObject } from '../../record/UserModels';
import { ProfileSpacer } from '../../sections/ProfileSpacer';
import { OpenProfileLightBox } from '../OpenProfileLightBox';
import { convertToGrid, type GridCell } from './convertToGrid';
import { PhotoCell } from './PhotoCell';

/** A member's Instagram photos, six at a time. */
export function ProfileInstagramGrid({ user }: { user: UserObject }) {
  // The 54 is both side paddings of 16 and two gaps of 11. Rounding down keeps three cells from
  // growing wider than the row, which would wrap the third. If sizes are not scaled, a window of
  // 390 gives (390 - 54) / 3 = 112.
  const side = Math.floor((useWindowWidth() - VVStyle.responsiveSize(54)) / 3);
  const [shownPage, setShownPage] = useState(0);
  const photos = user.InstagramPhotos;
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (photos.length === 0) return null;
  // Eight photos become a page of six and a page of two.
  const pages = convertToGrid(photos);
  // imageIndex counts through all photos: the first cell of the second page has 6, so the light
  // box opens at the seventh photo.
  const renderPage = (cells: GridCell[]) => (
    <View style={styles.page}>
      {cells.map(({ id, thumbnail, imageIndex }) => (
        <PhotoCell
          key={id}
          testID={`profile_instagram_photo_${imageIndex}`}
          source={thumbnail}
          index={imageIndex}
          size={side}
          onPress={() => OpenProfileLightBox(photos, imageIndex, true)}
        />
      ))}
    </View>
  );
  // The pager gets a fixed height of one row for up to three photos and two rows for more. Each
  // row counts one gap, so a gap also remains below the last row.
  return (
    <View>
      <View style={styles.head}>
        <IconInstagram />
        <Text style={styles.title}>{Language('user_profile_instagram_photos')}</Text>
      </View>
      <View style={styles.band}>
        <View style={{ height: Math.min(2, Math.ceil(photos.length / 3)) * (side + gap) }}>
          <PhotoPager
            photos={pages}
            firstIndex={0}
            onIndexChange={setShownPage}
            renderPhoto={renderPage}
          />
        </View>
        <View style={styles.bullets}>
          {pages.map(([first], page) => (
            <View key={first?.id} style={[styles.bullet, page === shownPage && styles.current]} />
          ))}
        </View>
      </View>
      <ProfileSpacer />
    </View>
  );
}

/**
 * Part of the 54 in the cell size; change both together.
 */
const gap = VVStyle.responsiveSize(11);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    marginTop: VVStyle.responsiveSize(20),
    marginBottom: VVStyle.responsiveSize(12),
    marginHorizontal: VVStyle.responsiveSize(16),
  },
  title: textStyles.heading,
  band: { paddingVertical: VVStyle.responsiveSize(20), backgroundColor: Colors.GreyFill },
  page: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap,
    paddingHorizontal: VVStyle.responsiveSize(16),
  },
  bullets: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(8),
  },
  bullet: {
    width: VVStyle.responsiveSize(8),
    height: VVStyle.responsiveSize(8),
    borderRadius: VVStyle.responsiveSize(4),
    opacity: 0.1,
    backgroundColor: Colors.Black,
  },
  current: { opacity: 1, backgroundColor: Colors.BrandPink },
});
