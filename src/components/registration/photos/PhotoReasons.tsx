/*
 * Lists three reasons for adding a photo, each with a green check mark, in a bordered box under a
 * title.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconCircleCheck } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';

/**
 * The order here is the order on screen. Each text key is also the React key of its row, so no key
 * may appear twice.
 */
const reasons: TextKey[] = [
  'register_photo_upload_extra_desc_1',
  'register_photo_upload_extra_desc_2',
  'register_photo_upload_extra_desc_3',
];

/** What a first photo is good for. */
export const PhotoReasons = () => (
  <View style={styles.box}>
    <Text style={styles.title}>{Language('register_photo_upload_extra_desc_title')}</Text>
    {reasons.map((reason) => (
      <View key={reason} style={styles.row}>
        <IconCircleCheck size={VVStyle.responsiveSize(18)} color={Colors.ButtonGreen} />
        <Text style={styles.text}>{Language(reason)}</Text>
      </View>
    ))}
  </View>
);

/**
 * The automatic top margin takes up the free height and pushes the box to the bottom, which works
 * only in a parent column that is taller than its content. In a row, flex lets a long text wrap
 * beside the icon instead of running out of the box.
 */
const styles = StyleSheet.create({
  box: {
    gap: VVStyle.responsiveSize(8),
    marginTop: 'auto',
    padding: VVStyle.responsiveSize(16),
    borderWidth: 1,
    borderColor: Colors.VVStroke1,
    borderRadius: VVStyle.responsiveSize(8),
  },
  title: textStyles.label,
  row: { flexDirection: 'row', alignItems: 'center', gap: VVStyle.responsiveSize(8) },
  text: { ...textStyles.small, flex: 1, color: Colors.VVText2 },
});
