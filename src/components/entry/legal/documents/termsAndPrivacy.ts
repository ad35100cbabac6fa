/*
 * Joins the terms of use and the privacy policy into one array of blocks for a single page. The
 * first part is written out here with section numbers typed into the headings; the second takes
 * its main passages from privacyPolicy, so the popup and this page say the same about the use of
 * data. All of it is evaluated at import, after the modules it draws on.
 */
import { Operator } from '@/localization/operator';
import type { LegalBlock } from './LegalBlock';
import { Cookies, NotificationEmails, UseOfInformation } from './privacyPolicy';

/**
 * companyName appears just once, as the owner of the rights to the name, logo and design; the
 * headings and the opening paragraph speak of serviceName. For the phone number the national form
 * is shown.
 */
const { serviceName, companyName, website, contactEmail, supportPhone } = Operator;

/**
 * Two headings built from serviceName open the two parts, and the numbers 1 to 5 belong to the
 * first part alone. They are plain text, so a new section means renumbering those after it. In the
 * second part a fresh array of the ten shared passages plus NotificationEmails is mapped to eleven
 * unnumbered paragraphs; the spread leaves the imported array untouched. The paragraphs use the
 * passages as they are, without the withoutBoldRuns step of the popup. Cookies is kept out of that
 * run and closes the page below the contact details.
 */
export const TermsAndPrivacy: readonly LegalBlock[] = [
  { type: 'heading', text: `${serviceName} Kullanım Koşulları` },
  {
    type: 'paragraph',
    text: `${website} adresindeki web sitesini veya ${serviceName} mobil uygulamalarını (“Site”) kullandığınızda bu koşulları kabul etmiş olursunuz. Koşulları kabul etmiyorsanız lütfen Site’yi kullanmayın.`,
  },
  {
    type: 'paragraph',
    text: 'Koşullarda yapılan değişiklikler yayımlandıkları anda yürürlüğe girer. Güncel metni her zaman hesabınızdaki yasal bilgiler sayfasında okuyabilirsiniz.',
  },

  { type: 'heading', text: '1. Marka ve Fikri Mülkiyet Hakları' },
  {
    type: 'paragraph',
    text: `${serviceName} adı ve logosu ile Site’nin tasarımı, yazılımı, metinleri ve görselleri üzerindeki hakların sahibi, ${companyName} veya bu hakların kullanılmasına izin veren kişilerdir. Bunları yazılı izin almadan kopyalayamaz, değiştiremez ve yayımlayamazsınız.`,
  },
  {
    type: 'paragraph',
    text: 'Sizin yazdığınız metinlerin ve yüklediğiniz fotoğrafların hakları sizde kalır. Bunları hizmeti sunmak için gereken ölçüde saklamamıza ve diğer üyelere göstermemize izin verirsiniz.',
  },

  { type: 'heading', text: '2. Kullanım Koşullarının Değiştirilmesi' },
  {
    type: 'paragraph',
    text: 'Hizmet geliştikçe veya mevzuat değiştikçe bu koşulları güncelleyebiliriz. Sizi önemli ölçüde etkileyen değişiklikleri yayımlamadan önce ayrıca duyururuz.',
  },

  { type: 'heading', text: '3. Diğer Sitelere Bağlantılar' },
  {
    type: 'paragraph',
    text: 'Site’de, başka kişi ve kuruluşların sitelerine bağlantılar bulunabilir. Bir siteye bağlantı vermemiz, o siteyi önerdiğimiz veya denetlediğimiz anlamına gelmez.',
  },
  {
    type: 'paragraph',
    text: 'Bu sitelerde kendi kullanım koşulları ve gizlilik metinleri geçerlidir. Kişisel bilgilerinizi paylaşmadan önce bu metinleri okumanızı öneririz.',
  },

  { type: 'heading', text: '4. Kullanıcı Bilgileri' },
  {
    type: 'paragraph',
    text: 'Kaydolurken doğru ve eksiksiz bilgi vermeniz, bilgileriniz değiştiğinde hesabınızı güncellemeniz gerekir. Şifrenizi kimseyle paylaşmayın; ekibimiz sizden şifrenizi istemez.',
  },

  { type: 'heading', text: '5. Haklar ve Sorumluluklar' },
  {
    type: 'paragraph',
    text: 'Site’yi yasalara ve üyelik sözleşmesine uygun, diğer üyelerin haklarına saygılı biçimde kullanmanız gerekir. Hesabınızdan paylaştığınız içeriklerden siz sorumlusunuz.',
  },
  {
    type: 'paragraph',
    text: 'Bu koşullara aykırı içerikleri kaldırabilir, üyeliği askıya alabilir veya sonlandırabiliriz. Böyle bir karara destek ekibimize yazarak itiraz edebilirsiniz. Yasaların tüketicilere tanıdığı haklar saklıdır.',
  },

  { type: 'heading', text: `${serviceName} Gizlilik Sözleşmesi` },
  {
    type: 'paragraph',
    text: 'Kişisel verilerinizi 6698 sayılı Kişisel Verilerin Korunması Kanunu’na uygun olarak işleriz. Bu bölüm, bilgilerinizi ne için kullandığımızı ve nasıl koruduğumuzu anlatır.',
  },

  { type: 'subheading', text: 'Bilgilerin Kullanılması ve Korunması' },
  ...[...UseOfInformation, NotificationEmails].map(
    (text): LegalBlock => ({ type: 'paragraph', text }),
  ),

  { type: 'subheading', text: 'İletişim' },
  {
    type: 'paragraph',
    text: `Gizlilik sözleşmesiyle ilgili sorularınız için bize ${contactEmail} adresinden veya ${supportPhone.national} numaralı telefondan ulaşabilirsiniz.`,
  },
  { type: 'paragraph', text: Cookies },
];
