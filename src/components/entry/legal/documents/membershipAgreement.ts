/*
 * Holds the membership agreement once and derives two presentations from it. The full document
 * uses the contract's blocks directly, under a greeting and the introduction in bold. The popup
 * puts the introduction and the title in grey boxes and passes the contract through `asEntries`,
 * which flattens each block into plain paragraphs. An edit to the contract or the introduction
 * therefore reaches both, provided that new blocks use a type which `asEntries` converts.
 * Everything is computed once, when the module loads.
 */
import { Operator } from '@/localization/operator';
import { MembershipAgreementTitle } from '../legalTitles';
import { type LegalBlock, withoutBoldRuns } from './LegalBlock';

/**
 * Filled into the templates at import, so the texts are fixed from then on. Many templates set the
 * service name between double asterisks; the values themselves must not contain any, or bold and
 * normal text would change places after them.
 */
const { serviceName, companyName, registerNumber, postalAddress, website } = Operator;

/**
 * Appears as a bold paragraph in the document and as a note in the popup. A note is drawn without
 * resolving bold marks, so this text has to stay free of them.
 */
const introduction = `Bu metin, ${serviceName} hizmeti ile üyesi arasındaki üyelik sözleşmesidir. Üye olmadan önce lütfen tamamını okuyun. Kayıt formunda, metni okuduğunuzu belirten bir kutu bulunur; bu kutuyu işaretlediğinizde sözleşmenin bütün maddelerini kabul etmiş olursunuz.`;

/**
 * Section numbers and clause letters are written by hand and nothing counts them, so inserting a
 * clause means relettering those after it in the same section. Letters start again at 'a.' in 4.1,
 * 4.2 and 8, and 4.1 ends with 'o.' and 'ö.'. Bold marks enclose the defined term and leave its
 * suffix outside, as in '**Üye**’nin', and they must come in pairs. Headings carry none, because
 * they are drawn, and copied into the popup, without any treatment of the marks.
 */
const contract: readonly LegalBlock[] = [
  { type: 'heading', text: '1. Taraflar' },
  {
    type: 'paragraph',
    text: `Bu sözleşme, **Site**’nin sahibi ve işletmecisi ${companyName} (“**${serviceName}**”; merkezi: ${postalAddress}; MERSİS numarası: ${registerNumber}) ile **Üye** arasında yapılır. **Üye** metni elektronik ortamda kabul ettiği anda sözleşme yürürlüğe girer.`,
  },

  { type: 'heading', text: '2. Tanımlar' },
  {
    type: 'paragraph',
    text: `**Site**: ${website} adresindeki web sitesi ve ${serviceName} adıyla sunulan mobil uygulamalar.`,
  },
  {
    type: 'paragraph',
    text: '**Üye**: Kayıt formunu dolduran, sözleşmeyi kabul ettiğini belirten kutuyu işaretleyen ve formdaki düğmeye basarak kaydolan kişi.',
  },
  {
    type: 'paragraph',
    text: '**Üye Profili**: **Üye**’nin cevapları, yazıları ve fotoğraflarıyla kendisini diğer **Üyeler**’e tanıttığı sayfa.',
  },

  { type: 'heading', text: '3. Sözleşmenin Konusu ve Kapsamı' },
  {
    type: 'paragraph',
    text: `Bu sözleşme, **Site**’de sunulan tanışma hizmetlerini, bu hizmetlerden yararlanma koşullarını ve tarafların hak ve yükümlülüklerini düzenler. **${serviceName}** tarafından **Site**’de yayımlanan kurallar ve duyurular da, bu sözleşmeye aykırı olmadıkça, sözleşmenin parçasıdır.`,
  },

  { type: 'heading', text: '4. Hak ve Yükümlülükler' },
  { type: 'subheading', text: '4.1. Üyelerin Hak ve Yükümlülükleri' },
  {
    type: 'item',
    marker: 'a.',
    text: '**Üye**, **Site**’yi evlenmek üzere tanışma amacına uygun, dürüstçe ve yasalar çerçevesinde kullanır; diğer **Üyeler**’e saygılı davranır.',
  },
  {
    type: 'item',
    marker: 'b.',
    text: 'Yalnızca on sekiz yaşını doldurmuş ve fiil ehliyetine sahip kişiler üye olabilir. Bu koşulları taşımadığı anlaşılan kişinin üyeliği sonlandırılır.',
  },
  {
    type: 'item',
    marker: 'c.',
    text: `Yetkili makamlar yasaya uygun biçimde istediğinde **${serviceName}**, **Üye**’ye ait bilgileri bu makamlara verir. Yalnızca istenen konunun gerektirdiği bilgiler paylaşılır.`,
  },
  {
    type: 'item',
    marker: 'd.',
    text: `**Üye**, şifresini ve diğer giriş bilgilerini gizli tutar, hesabını başkasına kullandırmaz. Bilgilerinin başkasının eline geçtiğinden şüphelenirse şifresini hemen değiştirir ve **${serviceName}** destek ekibine haber verir. Hesap, **Üye**’nin kusuru nedeniyle başkası tarafından kullanılırsa yapılan işlemlerden **Üye** sorumludur.`,
  },
  {
    type: 'item',
    marker: 'e.',
    text: '**Üye**, kayıt sırasında ve **Üye Profili**’nde doğru ve güncel bilgi verir, yalnızca kendi fotoğraflarını yükler. Başka bir kişinin adı, fotoğrafı veya bilgileriyle hesap açılamaz.',
  },
  {
    type: 'item',
    marker: 'f.',
    text: '**Üye Profili**’ne telefon numarası, e-posta adresi, açık adres veya sosyal medya hesabı gibi iletişim bilgileri yazılamaz. Bu kural **Üyeler**’in güvenliğini korur.',
  },
  {
    type: 'item',
    marker: 'g.',
    text: 'Üyelik kişiye özeldir; devredilemez, satılamaz ve başkasıyla ortak kullanılamaz.',
  },
  {
    type: 'item',
    marker: 'h.',
    text: '**Üye**, gönderdiği mesajlardan ve yayımladığı içeriklerden sorumludur. Bunlarla başkasının hakkını ihlal ederse doğan zararı karşılar.',
  },
  {
    type: 'item',
    marker: 'i.',
    text: '**Site** ticari amaçla kullanılamaz. **Üye**, reklam yapamaz, ürün veya hizmet satamaz, toplu mesaj gönderemez ve diğer **Üyeler**’den para isteyemez.',
  },
  {
    type: 'item',
    marker: 'j.',
    text: `**${serviceName}**, saklanan mesajların sayısını veya saklama süresini sınırlayabilir. Böyle bir sınır, uygulanmadan önce **Üyeler**’e duyurulur.`,
  },
  {
    type: 'item',
    marker: 'k.',
    text: '**Site**’deki yazılar, görseller ve diğer **Üyeler**’in içerikleri kopyalanamaz, çoğaltılamaz ve başka yerde yayımlanamaz. **Site**’den otomatik araçlarla veri toplanamaz.',
  },
  {
    type: 'item',
    marker: 'l.',
    text: '**Üye**, üyeliğini dilediği zaman ve neden göstermeden hesap ayarlarından sona erdirebilir.',
  },
  {
    type: 'item',
    marker: 'm.',
    text: 'Mesajların, yazıların ve fotoğrafların genel ahlaka uygun ve saygılı olması gerekir. Müstehcen, aşağılayıcı, ayrımcı veya tehdit içeren içerik paylaşılamaz.',
  },
  {
    type: 'item',
    marker: 'n.',
    text: '**Üye**, diğer **Üyeler**’den öğrendiği kişisel bilgileri ve aralarındaki yazışmaları, onların izni olmadan başkalarına açıklayamaz.',
  },
  {
    type: 'item',
    marker: 'o.',
    text: 'Aşağıdaki davranışlar yasaktır:',
    subItems: [
      { marker: 'i.', text: 'başka bir kişi veya kurum gibi davranmak,' },
      {
        marker: 'ii.',
        text: '**Site**’nin güvenliğini tehlikeye atmak veya sistemlerine izinsiz girmeye çalışmak,',
      },
      { marker: 'iii.', text: 'virüs veya başka bir zararlı yazılım yaymak,' },
      {
        marker: 'iv.',
        text: 'bir **Üye**’yi ısrarla rahatsız etmek veya kendisini engelleyen bir **Üye**’ye başka bir hesapla ulaşmaya çalışmak,',
      },
      { marker: 'v.', text: 'suç oluşturan bir davranışı özendirmek veya kolaylaştırmak.' },
    ],
  },
  {
    type: 'item',
    marker: 'ö.',
    text: '**Üye**, diğer **Üyeler**’in verdiği bilgileri kendisi değerlendirir ve **Site** dışında buluşurken güvenliği için gereken özeni gösterir. Kurallara aykırı bir durumla karşılaşırsa bunu **Site**’deki şikâyet seçeneğiyle bildirebilir.',
  },

  { type: 'subheading', text: '4.2. Hizmeti Sunan Tarafın Hak ve Yükümlülükleri' },
  {
    type: 'item',
    marker: 'a.',
    text: `**${serviceName}**, **Site**’nin içeriğini ve hizmetin özelliklerini değiştirebilir veya kaldırabilir. **Üyeler**’i önemli ölçüde etkileyen değişiklikleri makul bir süre önce duyurur.`,
  },
  {
    type: 'item',
    marker: 'b.',
    text: '**Site**’de başka sitelere bağlantılar bulunabilir. Bu sitelerin içeriğinden ve gizlilik uygulamalarından kendi işletmecileri sorumludur.',
  },
  {
    type: 'item',
    marker: 'c.',
    text: `**${serviceName}**, **Üye**’nin kişisel verilerini 6698 sayılı Kişisel Verilerin Korunması Kanunu’na uygun olarak, aydınlatma metninde ve gizlilik sözleşmesinde açıklanan amaçlarla işler.`,
  },
  {
    type: 'item',
    marker: 'd.',
    text: `**${serviceName}**, yasalara veya bu sözleşmeye aykırı mesajları, yazıları ve fotoğrafları yayımlamayabilir veya kaldırabilir. **Üye**, bu karara destek ekibine yazarak itiraz edebilir.`,
  },
  {
    type: 'item',
    marker: 'e.',
    text: `**${serviceName}**, hizmetin kesintisiz sürmesi için gereken özeni gösterir. Bakım, güncelleme veya arıza nedeniyle hizmete ara verilebilir; planlanan kesintiler olanaklar elverdiğince önceden duyurulur.`,
  },
  {
    type: 'item',
    marker: 'f.',
    text: `**${serviceName}**, **Site**’nin içeriğini tanıtım amacıyla başka mecralarda yayımlayabilir. **Üye**’nin adı, fotoğrafları ve mesajları gibi kişisel verileri, açık rızası olmadan bu yayınlarda yer almaz.`,
  },

  { type: 'heading', text: '5. Sınırlı Sorumluluk' },
  {
    type: 'paragraph',
    text: `**${serviceName}**, **Üyeler**’in tanışabileceği bir ortam sunar; verdikleri bilgilerin doğruluğunu, davranışlarını ve tanışmaların sonucunu garanti etmez. **Üyeler**’in birbirine verdiği zararlardan, kendi kusuru bulunmadıkça sorumlu değildir. Kast ve ağır kusur hâlleri ile **Üye**’nin yasalardan doğan ve sözleşmeyle kaldırılamayan hakları saklıdır.`,
  },

  { type: 'heading', text: '6. Mücbir Sebepler' },
  {
    type: 'paragraph',
    text: 'Doğal afet, savaş, salgın hastalık, yetkili makamların kararları ve yaygın elektrik veya internet kesintileri gibi, tarafların denetimi dışında gelişen ve gereken özene rağmen önlenemeyen olaylar mücbir sebep sayılır. Mücbir sebep sürdükçe taraflar, bu yüzden yerine getiremedikleri yükümlülüklerden sorumlu tutulmaz.',
  },

  { type: 'heading', text: '7. Uygulanacak Hukuk ve Yetkili Merciler' },
  {
    type: 'paragraph',
    text: 'Bu sözleşmeye Türk hukuku uygulanır. Uyuşmazlıklarda, 6502 sayılı Tüketicinin Korunması Hakkında Kanun’daki parasal sınıra göre tüketici hakem heyetleri veya tüketici mahkemeleri yetkilidir; mahkemede dava açmadan önce arabulucuya başvurulması gerekir. **Üye**, kendi yerleşim yerindeki hakem heyetine veya mahkemeye de başvurabilir.',
  },

  { type: 'heading', text: '8. Sözleşmenin Sona Ermesi' },
  {
    type: 'item',
    marker: 'a.',
    text: 'Sözleşme, üyelik sürdükçe yürürlükte kalır ve üyelik sona erdiğinde kendiliğinden sona erer.',
  },
  {
    type: 'item',
    marker: 'b.',
    text: `**Üye** sözleşmeye aykırı davranırsa **${serviceName}** sözleşmeyi feshedebilir ve üyeliği sonlandırabilir. Fesih, nedeniyle birlikte **Üye**’ye bildirilir.`,
  },
];

/** The contract's blocks as the popup shows them: plain paragraphs that carry their own letters. */
function asEntries(block: LegalBlock): LegalBlock[] {
  // Puts the marker into the text itself: marker 'a.' and text 'X' become 'a. X'. It serves items
  // and sub-items alike, since both have these two fields.
  const line = ({ marker, text }: { marker: string; text: string }) => `${marker} ${text}`;
  // Entries are printed as they stand, so the bold marks are removed here: '**Üye**, şifresini'
  // becomes 'Üye, şifresini'. No `marker` is set, which means that `LegalText` draws no marker
  // column and the paragraph starts at the left edge.
  const entry = (text: string): LegalBlock => ({ type: 'entry', text: withoutBoldRuns(text) });
  // Returns a list for each block because one block may turn into two entries or into none;
  // `flatMap` joins the lists and keeps the contract's order.
  switch (block.type) {
    case 'heading':
    case 'subheading':
      // Headings and subheadings end up alike. They look like any other entry, and the flag alone
      // lets screen readers find them, both at level 2.
      return [{ type: 'entry', text: block.text, isHeading: true }];
    case 'item':
      // An item without sub-items gives one entry. With them it gives two: clause 'o.' becomes its
      // opening sentence and a second paragraph of five lines, from 'i.' to 'v.', separated by
      // line breaks. An item that has no `subItems` must not add an empty entry, hence the check.
      return [
        entry(line(block)),
        ...(block.subItems ? [entry(block.subItems.map(line).join('\n'))] : []),
      ];
    case 'paragraph':
      return [entry(block.text)];
    default:
      // The contract uses none of the remaining types, so nothing is dropped at present. A clause
      // of another type, such as a list, needs its own case above; otherwise it would stand in the
      // document and be absent from the popup.
      return [];
  }
}

/**
 * The greeting and the introduction stay outside `contract`, because the popup shows the
 * introduction in its own way and has no greeting. Placed inside, they would also fall under the
 * default case of `asEntries` and vanish there. The contract's blocks are shared, not copied, so
 * they must not be changed at run time.
 */
export const MembershipAgreement: readonly LegalBlock[] = [
  { type: 'boldParagraph', text: 'Sayın Ziyaretçimiz,' },
  { type: 'boldParagraph', text: introduction },
  ...contract,
];

/** The same contract word for word, so that nobody accepts two different ones. */
export const MembershipAgreementPopup: readonly LegalBlock[] = [
  { type: 'note', text: introduction },
  { type: 'titleNote', text: MembershipAgreementTitle },
  { type: 'entry', text: MembershipAgreementTitle },
  ...contract.flatMap(asEntries),
];
