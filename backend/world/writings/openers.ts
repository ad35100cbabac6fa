import type { LanguageName } from '../../../src/api/records';

/** How members begin a conversation. They write in the language of whom they write to. */
export const openers: Record<LanguageName, string[]> = {
  turkish: [
    'Merhaba, aramıza hoş geldin! Profilini okudum, tanışmak isterim 🙂',
    'Selam, nasılsın? Hafta sonları neler yaparsın?',
    'Merhaba, seni burada görmek ne güzel. Biraz sohbet edelim mi?',
    'İyi akşamlar! Bugün günün nasıl geçti?',
    'Merhaba, ortak yönlerimiz var gibi. Çay mı kahve mi?',
  ],
  english: [
    'Hello, and welcome! I read your profile and would like to get to know you 🙂',
    'Hi, how was your day?',
    'Hi, how nice to see you here. Shall we chat a little?',
    'Good evening! What do you like to do at the weekend?',
    'Hello, we seem to have a lot in common. Tea or coffee?',
  ],
  german: [
    'Hallo und willkommen! Ihr Profil hat mir gefallen. Wollen wir uns kennenlernen? 🙂',
    'Guten Abend, wie war Ihr Tag?',
    'Hallo, schön, Sie hier zu sehen. Wollen wir ein wenig plaudern?',
    'Guten Abend! Was machen Sie am Wochenende am liebsten?',
    'Hallo, wir haben wohl einiges gemeinsam. Tee oder Kaffee?',
  ],
};

/** What can be said to nearly every question. */
export const answers: Record<LanguageName, string[]> = {
  turkish: [
    'Güzel soru, biraz düşüneyim 😄 Sen ne dersin?',
    'Anlatması uzun sürer, bir kahve içerken olur mu?',
    'Bugün biraz yoğundum, şimdi oturdum. Önce sen anlat 🙂',
    'Anlatacak çok şey var 😄 Ama önce sen!',
    'Aslında ben de sana aynısını soracaktım 😄',
  ],
  english: [
    'Good question, let me think 😄 What would you say?',
    'That’s a long story. Over a coffee, maybe?',
    'I was about to ask you the same 🙂',
    'There’s a lot to tell 😄 But you first!',
    'It was a busy day, and I have only just sat down. You first 🙂',
  ],
  german: [
    'Gute Frage, da muss ich überlegen 😄 Was meinen Sie?',
    'Das ist eine lange Geschichte. Vielleicht bei einem Kaffee?',
    'Dasselbe wollte ich Sie gerade fragen 🙂',
    'Da gibt es viel zu erzählen 😄 Aber zuerst Sie!',
    'Heute war viel los, ich sitze gerade zum ersten Mal. Erzählen Sie zuerst 🙂',
  ],
};

/** What can be said to nearly everything else. */
export const replies: Record<LanguageName, string[]> = {
  turkish: [
    'Ne güzel 😊 Biraz daha anlatsana.',
    'Güldürdün beni 😄 Peki sen en çok neye gülersin?',
    'Bunu sevdim. Bugün günün nasıl geçti?',
    'Haklısın galiba. Ben de öyle düşünüyorum.',
    'Şimdi işten çıktım, rahat rahat yazabiliyorum. Sen ne yapıyorsun?',
    'Yazmana sevindim 🙂',
    'Bunu bir gün kahve içerken konuşsak daha güzel olur.',
    'Merak ettim, devamını da anlat.',
  ],
  english: [
    'That’s lovely 😊 Tell me more.',
    'You made me laugh 😄 What else do you enjoy?',
    'I think so, too. How was your day?',
    'We should talk about that over a coffee one day.',
    'I’m glad you wrote 🙂',
    'Now I’m curious. What happened then?',
    'I like that. What are you doing right now?',
  ],
  german: [
    'Das klingt schön 😊 Erzählen Sie mir mehr.',
    'Sie haben mich zum Lachen gebracht 😄 Was machen Sie sonst gern?',
    'Das sehe ich auch so. Wie war Ihr Tag?',
    'Darüber sollten wir einmal bei einem Kaffee sprechen.',
    'Schön, dass Sie schreiben 🙂',
    'Jetzt bin ich neugierig. Wie ging es weiter?',
    'Das gefällt mir. Was machen Sie gerade?',
  ],
};
