/*
 * Builds the Turkish notice that tells members how their personal data is processed, as one flat
 * array of typed blocks put together once, when the module loads. The operator's details come from
 * Operator, and the rights and ways to apply from dataSubjectRights, which the privacy policy also
 * draws on, so a change there reaches both texts. The order of the blocks carries meaning: a bold
 * purpose belongs to the paragraph after it, and one sentence runs on over several blocks.
 */
import { Operator } from '@/localization/operator';
import { DataSubjectRights, RulesForApplying, WaysToApply } from './dataSubjectRights';
import type { LegalBlock } from './LegalBlock';

/**
 * Read once at import, so the strings below keep these values for as long as the module stays
 * loaded. companyName goes into the opening paragraph and the signature, shortCompanyName into the
 * sections on who the notice is for and who decides about the processing.
 */
const { companyName, shortCompanyName, registerNumber, postalAddress } = Operator;

/**
 * Used twice over: alone, as the data needed for requests and complaints, and as the tail of
 * memberData. An edit here therefore changes three paragraphs of the notice. It has to stay above
 * memberData, whose template reads it as soon as the module loads.
 */
const accountAndDeviceData =
  'Hesap ve cihaz bilgileriniz: üye numarası, üyelik ve giriş tarihleri, hizmetteki işlemleriniz, dil tercihiniz, cihazınızın modeli ve işletim sistemi, cihaz ve reklam tanımlayıcıları, bildirim anahtarı.';

/**
 * The full list of a member's data, shared by two purposes, after-sales support and the contract,
 * so that both name the same data. Height, weight, disability and the like are left out on purpose
 * of the text: they have a paragraph of their own, based on explicit consent.
 */
const memberData = `Profil cevaplarınız ve tercihleriniz: ad, doğum tarihi, cinsiyet, medeni durum, çocuklarınıza ilişkin bilgiler, eğitim, meslek, gelir, yaşam tarzı, ilgi alanları, karakter analizi cevapları, fotoğraflar, paylaşımlar, mesajlar ve aradığınız kişide önem verdiğiniz özellikler. İletişim ve konum bilgileriniz: e-posta adresi, telefon numarası, yaşadığınız ülke ve şehir. ${accountAndDeviceData}`;

/**
 * Labels for the rights in the order of the Turkish alphabet, so ç follows c and ğ follows g. They
 * are matched by position: the right at index 3 gets "ç)". There are nine, and the template that
 * joins them has no fallback, so a tenth right needs a tenth label or its line would begin with
 * "undefined".
 */
const markers = ['a)', 'b)', 'c)', 'ç)', 'd)', 'e)', 'f)', 'g)', 'ğ)'];

/**
 * Under the heading on purposes and legal grounds the blocks go in pairs: a boldParagraph gives
 * purpose and ground, and the paragraph after it lists the data concerned. Adjacency alone links
 * them, so move both together. The rights form a single sentence over the list's leadIn, its items
 * and the next paragraph, which for that reason begins in lower case with "haklarına sahipsiniz";
 * a block put in between would cut it in two.
 */
export const PersonalDataNotice: readonly LegalBlock[] = [
  {
    type: 'paragraph',
    text: `**${companyName}**, 6698 sayılı Kişisel Verilerin Korunması Kanunu (“Kanun”) kapsamında **veri sorumlusu sıfatıyla** kişisel verilerinizi işler. Kanun’un 10. maddesi, veri sorumlusuna ilgili kişileri aydınlatma yükümlülüğü getirir. Bu metinde hangi verilerinizi neden işlediğimizi, kimlerle paylaştığımızı ve haklarınızı nasıl kullanacağınızı bulabilirsiniz.`,
  },

  { type: 'heading', text: 'İlgili Kişi' },
  {
    type: 'paragraph',
    text: `Bu metin, **${shortCompanyName}** hizmetine kaydolan ve hizmeti web sitesinden veya mobil uygulamadan kullanan kişiler içindir. Bu kişiler metinde **Web Sitesi Üyesi** olarak anılır.`,
  },

  { type: 'heading', text: 'Veri Sorumlusu' },
  {
    type: 'paragraph',
    text: `Kişisel verilerinizin hangi amaçlarla ve hangi yollarla işleneceğini **${shortCompanyName}** belirler. Şirketin merkezi: ${postalAddress}. MERSİS numarası: ${registerNumber}.`,
  },

  {
    type: 'heading',
    text: 'İşlenen Kişisel Veriler, İşleme Amaçları ve Hukuki Sebepler',
  },
  {
    type: 'boldParagraph',
    text: 'Bilgi güvenliği süreçlerinin yürütülmesi. Hukuki sebep: hukuki yükümlülüğümüzü yerine getirebilmemiz için işlemenin zorunlu olması (Kanun m. 5/2, ç bendi).',
  },
  {
    type: 'paragraph',
    text: 'Ağ trafiği bilgileriniz: IP adresi, bağlantı noktası, bağlantının başlangıç ve bitiş zamanı, aktarılan veri miktarı.',
  },
  {
    type: 'boldParagraph',
    text: 'Satış sonrası destek hizmetlerinin yürütülmesi. Hukuki sebep: sözleşmenin ifasıyla doğrudan doğruya ilgili olarak işlemenin gerekli olması (Kanun m. 5/2, c bendi).',
  },
  { type: 'paragraph', text: memberData },
  {
    type: 'boldParagraph',
    text: 'Sözleşme süreçlerinin yürütülmesi. Hukuki sebep: sözleşmenin kurulması veya ifasıyla doğrudan doğruya ilgili olarak işlemenin gerekli olması (Kanun m. 5/2, c bendi).',
  },
  { type: 'paragraph', text: memberData },
  {
    type: 'boldParagraph',
    text: 'Talep ve şikâyetlerin takibi. Hukuki sebep: bir hakkın tesisi, kullanılması veya korunması için işlemenin zorunlu olması (Kanun m. 5/2, e bendi).',
  },
  { type: 'paragraph', text: accountAndDeviceData },
  {
    type: 'boldParagraph',
    text: 'Özel nitelikli kişisel verilere ilişkin sözleşme süreçlerinin yürütülmesi. Hukuki sebep: açık rızanız (Kanun m. 6/3, a bendi).',
  },
  {
    type: 'paragraph',
    text: 'Fiziksel özellikleriniz ve engel durumunuz: boy, kilo, göz rengi, saç rengi, fiziksel görünüm ve varsa engelinize ilişkin verdiğiniz bilgi.',
  },

  { type: 'heading', text: 'Kişisel Verilerin Aktarılması' },
  {
    type: 'paragraph',
    text: 'Hizmetin amacı insanları tanıştırmak olduğu için profiliniz, fotoğraflarınız ve paylaşımlarınız diğer üyelere gösterilir; mesajlarınız yazıştığınız üyeye iletilir.',
  },
  {
    type: 'paragraph',
    text: 'Kişisel verilerinizi, Kanun’un 8. maddesine uygun olarak ve yalnızca gerektiği kadar, barındırma ile e-posta ve kısa mesaj gönderimi gibi işleri bizim adımıza yürüten hizmet sağlayıcılara aktarırız. Yasal bir talep olduğunda yetkili kamu kurumlarına da bilgi veririz.',
  },
  {
    type: 'paragraph',
    text: 'Anlık bildirim, hata kaydı, kullanım ölçümü ve sosyal medya hesabıyla giriş gibi hizmetlerin sunucuları yurt dışında bulunabilir. Yurt dışına aktarım, Kanun’un 9. maddesine uygun olarak, yeterlilik kararına veya standart sözleşme gibi uygun bir güvenceye dayanılarak yapılır.',
  },

  { type: 'heading', text: 'Kişisel Verilerin Toplanma Yöntemi' },
  {
    type: 'paragraph',
    text: 'Kişisel verilerinizi, web sitemizdeki ve mobil uygulamamızdaki formlar, yüklediğiniz içerikler, destek ekibimizle yazışmalarınız, çerezler ve cihazınızın ilettiği teknik kayıtlar aracılığıyla, tamamen veya kısmen otomatik yollarla toplarız. Facebook veya Apple hesabınızla kaydolursanız, paylaşılmasına izin verdiğiniz bilgileri bu hesaptan alırız.',
  },

  { type: 'heading', text: 'İlgili Kişinin Hakları' },
  {
    type: 'paragraph',
    text: 'Kanun’un 11. maddesi, kişisel verileri işlenen herkese haklar tanır. Başvurunuzu en kısa sürede, en geç otuz gün içinde sonuçlandırırız.',
  },
  {
    type: 'list',
    leadIn: 'Veri sorumlusuna başvurarak;',
    items: DataSubjectRights.map((right, index) => `${markers[index]} ${right}`),
  },
  {
    type: 'paragraph',
    text: 'haklarına sahipsiniz. Başvurular ücretsizdir; yapılacak işlem ayrıca bir maliyet gerektirirse Kişisel Verileri Koruma Kurulunun belirlediği ücret istenebilir. Açık rızanızı da dilediğiniz zaman, hesabınızdaki yasal bilgiler sayfasından geri alabilirsiniz; bu durumda üyeliğiniz silinir.',
  },

  { type: 'heading', text: 'Veri Sorumlusuna Başvuru' },
  { type: 'paragraph', text: WaysToApply },
  { type: 'paragraph', text: RulesForApplying },
  { type: 'signature', text: companyName },
];
