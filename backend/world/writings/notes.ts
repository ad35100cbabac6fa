/** What came along with a super like. */
export const superlikeNotes = [
  'Profilinizi okudum, tanışmak isterim 🙂',
  'Merhaba, epey ortak yönümüz var gibi. Konuşalım mı?',
  'Gülüşünüz çok içten, yazmadan geçemedim.',
  'Aradığınız kişiyi okurken kendimi gördüm sanki :)',
  'Benim için de aile çok kıymetli. Tanışabilir miyiz?',
];

export const statuses = [
  'Kahvaltı hazır, bir tek misafir eksik.',
  'Yağmurdan sonra toprak kokusu gibisi yok.',
  'Kayısı reçeli yaptım, mutfak hâlâ yapış yapış 😅',
  'Bugün ilk kez on kilometre koştum! Yarın yürüyebilirsem haber veririm.',
  'Uzun zamandır ertelediğim kitaba sonunda başladım.',
  'Annemin el yazısıyla tarif defterini buldum. Ölçülerin hepsi “göz kararı”.',
  'Bir dostun arayıp “iyi misin?” demesi bütün haftayı kurtarıyor.',
  'Bu akşam gökyüzü pembe. Başınızı kaldırıp bir bakın.',
  'Yeni komşum her gün ud çalıyor. Hiç şikâyetim yok.',
  'Tarife harfi harfine uydum, kek yine kabarmadı. Önerisi olan?',
  'Bugün kendime çiçek aldım 🌷',
  'Trende yanımdaki teyze elma soyup ikram etti. Günüm güzelleşti.',
  'Film önerisi olan var mı? Sonu mutlu bitsin lütfen.',
  'Hafta sonu için kolay bir yürüyüş rotası bilen var mı?',
  'Ailemize bir bebek katıldı. Herkes uykusuz ve çok mutlu.',
  'İnsanın yanında rahatça susabildiği biri olması ne büyük nimet.',
  'Balkondaki ilk domates! Fotoğrafını çekemeden yedim.',
];
