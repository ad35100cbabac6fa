import { Language } from '@/localization/Language';
import { showAlert } from '@/platform/screen/dialogs';

export const showUploadLimit = (): void =>
  showAlert({
    title: 'Yükleme Sınırı',
    message:
      'Tek seferde yapılabilecek maksimum yükleme sınırını 10 fotoğraftır. Daha fazla fotoğraf yüklemek isterseniz ilk 10 fotoğrafınız yüklendikten sonra terardan fotoğraf seçip yükleyebilirsiniz.',
    buttons: [{ text: Language('ui_ok'), style: 'cancel' }],
  });
