/*
 * Tells the member, in fixed Turkish text, that one go takes ten photos at most.
 */
import { showNotice } from '@/localization/showNotice';

export const showUploadLimit = (): void =>
  showNotice(
    'Yükleme Sınırı',
    'Tek seferde yapılabilecek maksimum yükleme sınırını 10 fotoğraftır. Daha fazla fotoğraf yüklemek isterseniz ilk 10 fotoğrafınız yüklendikten sonra terardan fotoğraf seçip yükleyebilirsiniz.',
  );
