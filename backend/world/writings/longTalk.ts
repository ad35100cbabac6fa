/**
 * Short exchanges of two who have known each other for a while, she a teacher and he a doctor; strung
 * together they make a long thread, so none of them belongs to an hour of the day.
 */
export const longTalk: string[][] = [
  ['>Ne yapıyorsun?', '<Mola verdim, seni düşünüyordum.', '>İyi denk geldi o zaman 😊'],
  [
    '>Bugün yol nasıldı?',
    '<Köprü yine kilitti, kırk dakika sürdü.',
    '>Ben olsam bir şarkı açardım.',
    '<Açtım. Yan arabadaki amca da eşlik etti.',
  ],
  ['>Yemek yedin mi?', '<Mercimek çorbası içtim, bol limonlu.', '>İyi yapmışsın.'],
  [
    '<Çocukken ne olmak isterdin?',
    '>Dolmuş şoförü. Para üstü vermek çok havalı gelirdi.',
    '<Ben de vapur kaptanı.',
    '>İkimiz de yolcu taşıyacakmışız yani.',
  ],
  [
    '<Bugün küçük bir hastam benim resmimi çizdi.',
    '>Nasıl olmuşsun?',
    '<Üç kolum var ama gülümsüyorum.',
    '>Üçüncü kol çıkartma dağıtmak içindir.',
  ],
  [
    '>Yağmur başladı, şemsiyen var mı?',
    '<Var ama evde.',
    '>Hiç şaşırmadım 😄',
    '<Islanmak da güzel bazen.',
  ],
  [
    '>Annem seni sordu.',
    '<Ne dedi?',
    '>“O kibar doktor nasıl” dedi.',
    '<İyiyim, ellerinden öperim.',
    '>Söylerim, bir hafta bunu anlatır.',
  ],
  [
    '<Verdiğin kitabı bitirdim.',
    '>Nasıl buldun?',
    '<Sonunda gözlerim doldu.',
    '>Biliyordum. Sıradakini getiriyorum.',
  ],
  ['>Bu akşam erken yatacağım.', '<Dün de öyle demiştin.', '>Bu sefer ciddiyim.'],
  ['<Kendini çok yorma Elif.', '>Yormam. Sen de biraz dinlen.'],
  [
    '>Bugün sınıfta dünyanın en uzun kelimesini aradık.',
    '<Buldunuz mu?',
    '>Bulduk ama tahtaya sığmadı.',
  ],
  [
    '<Cumartesi sinemaya gidelim mi?',
    '>Gidelim. Filmi sen seç, mısırı ben alırım.',
    '<Tuzlu olsun ama.',
    '>Başka türlüsü olmaz zaten.',
  ],
  ['>Dün çok güldüm, iyi ki geldin.', '<İyi ki çağırdın.'],
  [
    '<Bugün canım biraz sıkkın.',
    '>Anlatmak ister misin?',
    '<Sonra ararım, anlatırım. Yazman bile iyi geldi.',
    '>Ne zaman istersen, buradayım.',
  ],
  [
    '>Neredesin şimdi?',
    '<Hastanenin bahçesinde, beş dakika hava alıyorum.',
    '>Benim yerime de al.',
    '<Aldım.',
  ],
  [
    '>Bence menemen soğansız olur.',
    '<İşte burada anlaşamıyoruz.',
    '>İki tava yaparız.',
    '<Evlilik bu galiba 😄',
  ],
  ['<Çay demledim, keşke burada olsan.', '>Ben de demledim. Uzaktan birlikte içelim ☕'],
  [
    '>Kardeşim haftaya geliyor, seninle tanışmak istiyor.',
    '<Heyecanlandım. Ne sever?',
    '>Soru sormayı.',
    '<O zaman önceden çalışayım.',
  ],
  [
    '<Asansör bozuldu, yedi kat çıktım.',
    '>Geçmiş olsun. İyi misin?',
    '<Ben iyiyim, dizlerim pek konuşmuyor.',
  ],
  [
    '>Bir şarkı buldum, çok seveceksin.',
    '<Adı ne?',
    '>Söylemem, buluşunca dinletirim.',
    '<Meraktan çatlatacaksın beni.',
  ],
  [
    '<Sence evlilikte en önemli şey ne?',
    '>Birbirinin gününü gerçekten merak etmek.',
    '<Ben güven diyecektim ama seninki daha güzel.',
    '>İkisi aynı yere çıkıyor bence.',
  ],
  ['>Bugün çok yoruldum.', '<Uzat ayaklarını, kalanı yarına kalsın.', '>Emredersiniz doktor bey.'],
  ['<Martı simidimi kaptı.', '>Hepsini mi?', '<Susamı kaldı.', '>Gelirken sana simit alırım.'],
  [
    '>Hafta sonu hava güzel olacakmış.',
    '<Adaya gidelim mi?',
    '>Olur, bisiklet de kiralarız.',
    '<Yokuşta beni beklersen varım.',
    '>Beklerim.',
  ],
  [
    '<Sana bir şey söyleyeceğim.',
    '>Söyle?',
    '<Seninle konuşunca günüm güzelleşiyor.',
    '>Benim de 🙂',
  ],
  ['>Kahveyi sütlü mü içiyordun?', '<Sütlü, şekersiz. Neden sordun?', '>Hiç, aklımda kalsın.'],
];

/** The long thread's end: a super like, a photo, an answer to a hobby on her profile, and plain texts. */
export const longTalkEnd = [
  '<Yeni fotoğrafın çok güzel olmuş, süper beğeni göndermeden geçemedim.',
  '>',
  '<Bu ay ne okuyorsun?',
  '>Bir polisiye. Bitince sana vereceğim.',
  '<Kenarına not aldıysan daha da güzel.',
  '>Aldım, hem de çok 😄',
  '<Cumartesi Kuzguncuk’a gidelim mi?',
  '>Gidelim. Bostanın yanındaki kahveci açık mıdır?',
  '<Açık, sordum bile.',
  '>Her şeyi düşünmüşsün.',
  '<Annemin de selamı var bu arada.',
  '>Aleykümselam, benden de çok selam söyle 😊',
];
