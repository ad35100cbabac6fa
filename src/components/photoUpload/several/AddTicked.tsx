/*
 * A primary button whose title names the count only above one: 3 gives "Seçilen 3 Fotoğrafı Ekle",
 * 1 gives "Seçilen Fotoğrafı Ekle".
 */
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';

/** Takes the ticked photos over. */
export function AddTicked({ count, onPress }: { count: number; onPress: () => void }) {
  return (
    <VVGenericButton
      testID="photo_panel_add"
      title={`Seçilen ${count > 1 ? `${count} ` : ''}Fotoğrafı Ekle`}
      style={EVVGenericButtonStyle.primary}
      onPress={onPress}
    />
  );
}
