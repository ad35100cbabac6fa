/*
 * Holds the passages about a person's data rights and how to use them, kept apart from any one
 * document. The texts are plain strings, built once at import with the operator's contact data
 * filled in; a document wraps them in blocks of its own.
 */
import { Operator } from '@/localization/operator';

const { postalAddress, registeredEmail, contactEmail } = Operator;

/** Each goes on with the sentence before the list; the sentence ends after the last one. */
export const DataSubjectRights = [
  'kişisel verilerinizin işlenip işlenmediğini öğrenme,',
  'işlenmişse buna ilişkin bilgi isteme,',
  'işlenme amacını ve verilerinizin bu amaca uygun kullanılıp kullanılmadığını öğrenme,',
  'verilerinizin yurt içinde veya yurt dışında aktarıldığı üçüncü kişileri bilme,',
  'eksik veya yanlış işlenmiş verilerinizin düzeltilmesini isteme,',
  'Kanun’un 7. maddesindeki koşullar çerçevesinde verilerinizin silinmesini veya yok edilmesini isteme,',
  'düzeltme, silme ve yok etme işlemlerinin, verilerinizin aktarıldığı üçüncü kişilere bildirilmesini isteme,',
  'verilerinizin yalnızca otomatik sistemlerle analiz edilmesi sonucunda aleyhinize çıkan bir sonuca itiraz etme,',
  'verilerinizin Kanun’a aykırı işlenmesi nedeniyle zarara uğrarsanız zararınızın giderilmesini isteme',
] as const;

/**
 * The double asterisks make the three contact values bold. They are resolved in paragraphs and
 * items; for a note or an entry they have to be taken out first with `withoutBoldRuns`, or they
 * would be printed.
 */
export const WaysToApply = `Başvurunuzu yazılı olarak **${postalAddress}** adresine gönderebilir veya kayıtlı elektronik posta (KEP) ile **${registeredEmail}** adresine iletebilirsiniz. Güvenli elektronik imza ya da mobil imza kullanarak veya daha önce bize bildirdiğiniz ve sistemimizde kayıtlı olan e-posta adresinizden yazarak **${contactEmail}** adresine de başvurabilirsiniz.`;

/**
 * Carries no bold marks, so it fits any type of block unchanged.
 */
export const RulesForApplying =
  'Başvuruda yer alması gereken bilgiler ve izlenecek yol, Kişisel Verileri Koruma Kurumu tarafından yayımlanan Veri Sorumlusuna Başvuru Usul ve Esasları Hakkında Tebliğ’de açıklanmıştır.';
