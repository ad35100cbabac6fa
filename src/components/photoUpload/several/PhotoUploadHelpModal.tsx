/*
 * Shows the advice on photos as numbered sections of plain text. The wording is kept in a constant
 * list and the component just walks through it, so changing the advice means editing the list and
 * not the layout.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

/**
 * Titles are written without a number, since it is added when they are drawn. They also serve as
 * React keys, as do the lines within a section, so titles must differ from each other, and so must
 * the lines of one section. Bullets are part of the text itself; a line without one, such as the
 * closing sentence of the last section, appears as a plain paragraph.
 */
const sections = [
  {
    title: 'Fotoğraf yüklemek neden önemli?',
    lines: [
      'Fotoğraf, profilinize bakan kişinin sizi tanıdığı ilk yerdir. Fotoğrafı olan üyeler daha çok ziyaret edilir, daha çok mesaj alır ve karşısındakine güven verir.',
    ],
  },
  {
    title: 'Profil fotoğrafı nasıl olmalı?',
    lines: [
      'Profil fotoğrafınızda yalnızca siz olun. Yüzünüz net ve aydınlık görünsün; gözlük, şapka ya da filtre yüzünüzü kapatmasın.',
      'Fotoğrafınız güncel olsun. Diğer fotoğraflarınızda sevdiğiniz şeyleri yaparken de görünebilirsiniz.',
    ],
  },
  {
    title: 'Hangi fotoğraflar onaylanmaz?',
    lines: [
      '• Sizin bulunmadığınız fotoğraflar',
      '• Başkasına ait fotoğraflar',
      '• Ünlülerin fotoğrafları',
      '• Yalnızca çocukların göründüğü fotoğraflar',
      '• Grup içinde kim olduğunuzun anlaşılmadığı fotoğraflar',
      '• Çıplaklık içeren fotoğraflar',
      '• Şiddet veya silah içeren fotoğraflar',
      '• Telefon, adres ya da kullanıcı adı yazan fotoğraflar',
      '• Reklam içeren fotoğraflar',
      '• Bulanık veya çok karanlık fotoğraflar',
      '• Yüzün görünmediği fotoğraflar',
      'Bu fotoğraflar müşteri hizmetlerimiz tarafından hiçbir zaman onaylanmaz.',
    ],
  },
];

/** What members should know before they choose photos. */
export function PhotoUploadHelpModal() {
  // The number comes from the position, so index 0 gives "1. " before the title, and moving a
  // section renumbers the rest.
  return (
    <View style={styles.sections}>
      {sections.map(({ title, lines }, index) => (
        <View key={title} style={styles.section}>
          <Text role="heading" style={styles.title}>{`${index + 1}. ${title}`}</Text>
          {lines.map((line) => (
            <Text key={line} style={styles.line}>
              {line}
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: VVStyle.responsiveSize(24) },
  section: { gap: VVStyle.responsiveSize(6) },
  title: textStyles.heading,
  line: { ...textStyles.small, color: Colors.VVText2 },
});
