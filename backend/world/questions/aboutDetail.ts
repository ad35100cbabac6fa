import { type Question, question } from './question';

/** The short texts of a profile that others see once they have answered the same question. */
export const aboutDetailQuestions: Question[] = (
  [
    [
      'wantthreethings',
      'Tanışacağın kişide istediğin 3 özellik',
      'Three qualities you look for',
      'Drei Eigenschaften, die Sie sich wünschen',
    ],
    [
      'donotwantthreethings',
      'Tanışacağın kişide istemediğin 3 özellik',
      'Three qualities you don’t want',
      'Drei Eigenschaften, die Sie nicht mögen',
    ],
    [
      'keepthreethings',
      'Yanından ayırmadığın 3 şey',
      'Three things you always carry',
      'Drei Dinge, die Sie immer dabeihaben',
    ],
    ['animals', 'Hayvanları sever misin?', 'Do you like animals?', 'Mögen Sie Tiere?'],
    [
      'tv',
      'Televizyonda neler izlersin?',
      'What do you watch on TV?',
      'Was sehen Sie gern im Fernsehen?',
    ],
    [
      'music',
      'Nasıl müzikler dinlersin?',
      'What music do you like?',
      'Welche Musik hören Sie gern?',
    ],
    ['movie', 'Hangi filmleri seversin?', 'Which movies do you like?', 'Welche Filme mögen Sie?'],
    ['book', 'Neler okursun?', 'What do you read?', 'Was lesen Sie gern?'],
    ['sports', 'Sporla aran nasıl?', 'Do you like sports?', 'Mögen Sie Sport?'],
    [
      'holiday',
      'Nasıl bir tatil seversin?',
      'What kind of vacation do you like?',
      'Wie machen Sie am liebsten Urlaub?',
    ],
    [
      'foreigncountries',
      'Hangi ülkeleri gördün?',
      'Which countries have you been to?',
      'Welche Länder haben Sie schon besucht?',
    ],
    [
      'cooking',
      'Sofrada en çok neyi seversin?',
      'What do you like to eat?',
      'Was essen Sie am liebsten?',
    ],
    [
      'boardgames',
      'Hangi oyunları oynarsın?',
      'Which games do you play?',
      'Welche Spiele spielen Sie gern?',
    ],
    [
      'cartoon',
      'En sevdiğin çizgi film?',
      'Your favorite cartoon?',
      'Ihr liebster Zeichentrickfilm?',
    ],
    [
      'astrology',
      'Burçlara inanır mısın?',
      'Do you believe in astrology?',
      'Glauben Sie an Astrologie?',
    ],
  ] as const
).map(([name, ...title]) =>
  question(`aboutdetail_${name}`, 'textarea', title, {
    detail: [
      'Cevabın profilinde görünür. Cevapladığın soruda diğer üyelerin cevaplarını da okuyabilirsin.',
      'Your answer appears on your profile and lets you see what others wrote.',
      'Ihre Antwort steht in Ihrem Profil. Dafür sehen Sie, was andere geantwortet haben.',
    ],
  }),
);
