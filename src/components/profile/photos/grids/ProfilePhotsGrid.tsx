/*
 * Lays out all of a member's photos as square cells, three in a row, under a section title. A
 * press opens the light box on the same list at the same index, so the order here and there
 * agrees.
 */
import { StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import type { UserObject } from '../../record/UserModels';
import { SectionTitle } from '../../sections/SectionTitle';
import { OpenProfileLightBox } from '../OpenProfileLightBox';
import { PhotoCell } from './PhotoCell';

/** All photos of a member at once. */
export function ProfilePhotsGrid({ userData }: { userData: UserObject }) {
  // A row of three holds two gaps, yet three are taken off; the spare one leaves room so that
  // fractions in the width don't push the third cell onto the next line.
  const side = (useWindowWidth() - 2 * margin - 3 * gap) / 3;
  const pictures = userData.Pictures;
  return (
    <View>
      <SectionTitle title={Language('ui_photos')} />
      <View style={styles.grid}>
        {pictures.map(({ id, thumbnail }, index) => (
          <PhotoCell
            key={id}
            testID={`profile_photos_grid_${index}`}
            source={thumbnail}
            index={index}
            size={side}
            onPress={() => OpenProfileLightBox(pictures, index)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The cell size and the styles both use these two values, so a change here keeps them in step.
 */
const margin = VVStyle.responsiveSize(16);
const gap = VVStyle.responsiveSize(2);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap, marginHorizontal: margin },
});
