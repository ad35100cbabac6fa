/*
 * Holds the privacy policy in two forms: single passages that the combined terms page reuses, and
 * a numbered list of entry blocks for the popup. The popup numbers the passages of
 * UseOfInformation by position and goes on with markers written by hand, so the length of that
 * array and the later numbers must agree. The rights and application rules come from
 * dataSubjectRights, shared with the personal data notice.
 */
import { Operator } from '@/localization/operator';
import { DataSubjectRights, RulesForApplying, WaysToApply } from './dataSubjectRights';
import { type LegalBlock, withoutBoldRuns } from './LegalBlock';

/**
 * The closing entry gives supportEmail, while the contact section of the terms page gives
 * contactEmail; a change to one of these operator fields does not reach the other text.
 */
const { serviceName, website, supportPhone, supportEmail, postalAddress } = Operator;

/** What happens to the information that the service collects. */
export const UseOfInformation = [
  'Ziyaretçilerden toplanan bilgileri, Site’nin nasıl kullanıldığını analiz etmek ve hizmeti geliştirmek için kullanırız. Analiz sonuçlarını iş ortaklarımızla paylaşabiliriz; e-posta adresinizi ve diğer kişisel verilerinizi ise açık rızanız olmadan onlarla paylaşmayız.',
  'Üyelerimizin ve konuklarımızın iletişim bilgilerini yayımlamayız ve bunları kendi amaçları için kullanacak kişilere vermeyiz.',
  'Kimliğinizi belirleyen kişisel verileri yalnızca siz verdiğinizde toplarız. Bu verileri sizinle iletişim kurmak ve satış sonrası işlemleri izlemek için, açık rızanız varsa pazarlama ve pazar araştırması için de saklarız.',
  'Açık rızanız bulunmadıkça kişisel verilerinizi üçüncü kişilere yalnızca şu üç durumda açıklarız: a) yasal bir yükümlülük veya yetkili makamların yasaya uygun talebi bunu gerektirdiğinde, b) sizinle yaptığımız sözleşmeyi yerine getirmek için gerekli olduğunda, c) bir hakkın tesisi, kullanılması veya korunması için zorunlu olduğunda.',
  'Kişisel verilerinizi satmayız, kiralamayız ve takas etmeyiz.',
  'Kişisel verilerinizi sektör standartlarına uygun güvenlik önlemleriyle saklarız. Hiçbir sistem eksiksiz güvenlik sağlayamadığı için bu konuda mutlak bir garanti veremeyiz.',
  'Bilgilerinizi dilediğiniz zaman hesabınızdan değiştirebilirsiniz. Gizlilik sözleşmesine veya üyelik sözleşmesine aykırı davranan üyelerin üyeliğini askıya alabilir veya silebiliriz.',
  'İnternet üzerinden veri iletiminin, bizim denetleyemediğimiz riskleri vardır. Kendi kusurumuz bulunmadıkça bu risklerden doğan zararlardan sorumlu olmayız.',
  'Tarayıcınızın türü, işletim sisteminiz ve Site’ye hangi alan adından geldiğiniz gibi, kimliğinizi belirlemeyen teknik bilgileri de toplarız.',
  'Üyelerin fotoğraflarını yalnızca üyeler görebilir. Fotoğraflarınızı dilediğiniz zaman silebilir veya bizden silmemizi isteyebilirsiniz. Başka kişilerin fotoğraflarını yüklemek yasaktır.',
] as const;

/**
 * Entry 11 in the popup, but the very last paragraph of the terms page, after the contact details.
 * The wording must make sense in both places.
 */
export const Cookies =
  'Site, oturumunuzu açık tutmak, tercihlerinizi hatırlamak ve kullanımını ölçmek için çerezlerden yararlanır. Çerezleri tarayıcınızın ayarlarından silebilir veya engelleyebilirsiniz; bu durumda Site’nin bazı bölümleri çalışmayabilir.';

/**
 * Entry 12 in the popup. The terms page appends it to the passages of UseOfInformation instead,
 * without a number.
 */
export const NotificationEmails =
  'Bildirim e-postaları almak istemezseniz her e-postada bulunan bağlantıya dokunarak gönderimi durdurabilirsiniz.';

/**
 * Makes a top-level row and passes its text through withoutBoldRuns, so a passage shared with
 * another document can be handed over as it is. It takes neither level nor isHeading; rows that
 * need one of these are written out as objects and their text is used unchanged.
 */
const entry = (marker: string, text: string): LegalBlock => ({
  type: 'entry',
  marker,
  text: withoutBoldRuns(text),
});
/**
 * Plain Latin letters, unlike the Turkish ones in the personal data notice: the right at index 3
 * is "d." here and "ç)" there. A right beyond the ninth gets the fallback marker rather than
 * undefined.
 */
const rightMarkers = ['a.', 'b.', 'c.', 'd.', 'e.', 'f.', 'g.', 'h.', 'i.'];

/**
 * UseOfInformation has ten passages, so index 0 becomes "1." and index 9 becomes "10.", and the
 * fixed markers take over at "11.". Adding or removing a passage means renumbering 11 to 16 by
 * hand. The rights are nested at level 2 between the two halves of one sentence, which starts
 * before them and ends with "haklarına sahipsiniz", so these rows must stay together. The
 * LegalBlock return type on the callback keeps 'entry' a literal instead of a plain string.
 */
export const PrivacyPolicyPopup: readonly LegalBlock[] = [
  {
    type: 'boldNote',
    text: `Bu gizlilik sözleşmesi, ${serviceName} hizmetinde toplanan bilgilerin hangi koşullarla kullanıldığını ve nasıl korunduğunu düzenler. ${website} adresindeki web sitesi ve mobil uygulamalar metinde “Site”, bunları kullanan kişi “Kullanıcı” veya “siz” olarak anılır. Site’ye giren veya Site’deki formları dolduran her Kullanıcı, gizlilik sözleşmesini ve üyelik sözleşmesini okumuş ve kabul etmiş sayılır.`,
  },
  ...UseOfInformation.map((text, index) => entry(`${index + 1}.`, text)),
  entry('11.', Cookies),
  entry('12.', NotificationEmails),
  entry(
    '13.',
    'Site’de başka web sitelerine bağlantılar bulunabilir. O sitelerde, kendi kullanım koşulları ve gizlilik metinleri geçerlidir.',
  ),
  entry(
    '14.',
    'Kişisel verilerinizle ilgili bir talebiniz varsa önce veri sorumlusuna başvurmanız gerekir. Başvurunuz reddedilirse, cevabı yetersiz bulursanız veya süresinde cevap alamazsanız Kişisel Verileri Koruma Kuruluna şikâyette bulunabilirsiniz.',
  ),
  entry(
    '',
    '6698 sayılı Kişisel Verilerin Korunması Kanunu’nun (“Kanun”) 11. maddesine göre ilgili kişi olarak;',
  ),
  ...DataSubjectRights.map(
    (text, index): LegalBlock => ({
      type: 'entry',
      marker: rightMarkers[index] ?? '',
      level: 2,
      text,
    }),
  ),
  entry('', 'haklarına sahipsiniz. Bu hakları veri sorumlusuna başvurarak kullanırsınız.'),
  { type: 'entry', marker: '', text: 'Veri Sorumlusuna Başvuru', isHeading: true },
  entry('15.', WaysToApply),
  entry('', RulesForApplying),
  entry(
    '16.',
    'Bu metni değiştirebiliriz. Güncel metin Site’de yayımlanır; Site’yi kullanmaya devam ettiğinizde değişiklikleri kabul etmiş olursunuz.',
  ),
  entry(
    '',
    `Bize telefonla (${supportPhone.national}), e-postayla (${supportEmail}) veya postayla (${postalAddress}) ulaşabilirsiniz.`,
  ),
];
