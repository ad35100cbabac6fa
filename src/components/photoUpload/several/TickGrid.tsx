/*
 * Shows the photos of a panel as a grid in which a whole cell, picture and bar together, acts as
 * one checkbox. Which photos are ticked and what a press does come in with the cells, so the grid
 * keeps no state and sets no limit itself. The bar below a picture turns from a plus on white to a
 * check on green when its cell is ticked.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconAdd, IconCheck } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { Cell } from './useTicked';

/** Photos in two columns, each with a bar that shows whether it is ticked. */
export function TickGrid({ cells }: { cells: Cell[] }) {
  // An empty list gets a text of its own in place of the instruction and the grid.
  if (cells.length === 0) return <Text style={styles.hint}>{Language('photo_upload_empty')}</Text>;
  // The checkbox role and aria-checked tell a screen reader what the bar shows by colour and icon.
  // The spoken number starts at 1, the one in the testID at 0.
  return (
    <>
      <Text style={styles.hint}>Yüklemek istediğiniz fotoğrafı seçiniz.</Text>
      <View style={styles.grid}>
        {cells.map(({ id, picture, isTicked, onPress }, index) => (
          <VVButton
            key={id}
            testID={`photo_panel_photo_${index}`}
            role="checkbox"
            aria-checked={isTicked}
            accessibilityLabel={`${Language('one_photo')} ${index + 1}`}
            onPress={onPress}
            style={styles.cell}
          >
            <Photo source={picture} transition={150} style={styles.photo} />
            <View style={[styles.bar, isTicked && styles.ticked]}>
              {isTicked ? (
                <IconCheck size={VVStyle.responsiveSize(18)} color={Colors.White} />
              ) : (
                <IconAdd size={VVStyle.responsiveSize(18)} color={Colors.VVText4} />
              )}
            </View>
          </VVButton>
        ))}
      </View>
    </>
  );
}

/**
 * Rounds the top of the photo and the bottom of the bar alike, so the two look like one card.
 */
const radius = VVStyle.responsiveSize(10);

/**
 * Two cells of 50% fill a row exactly. The space between columns is therefore padding inside the
 * cells; a column gap would make the pair too wide and wrap it into a single column. The bar has
 * no top border, so it joins the photo without a line.
 */
const styles = StyleSheet.create({
  hint: { ...textStyles.small, textAlign: 'center', color: Colors.VVText2 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: VVStyle.responsiveSize(12) },
  cell: { width: '50%', paddingHorizontal: VVStyle.responsiveSize(6) },
  photo: {
    width: '100%',
    aspectRatio: 1,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    backgroundColor: Colors.GreyFill,
  },
  bar: {
    height: VVStyle.responsiveSize(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: Colors.GreyStroke,
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
  },
  ticked: { borderColor: '#1B8A5A', backgroundColor: '#1B8A5A' },
});
