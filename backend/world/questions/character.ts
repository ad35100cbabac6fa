/*
 * Turns a table of twelve rows into radio questions, each tagged with the axis it counts toward. A
 * row holds the axis, the title and two answers, with every text written in Turkish, English and
 * German order. The map step builds the field name from the row's position and lets options number
 * the answers 1 and 2. The fifth row, about the weekend, thus becomes character_analysis_5 on axis
 * e, where the quiet day is 1 and meeting friends is 2. Inserting, removing or moving a row
 * renames the fields after it, and swapping two answers reverses their values, so new rows belong
 * at the end.
 */
import type { Text } from '../language';
import { options, type Question, question } from './question';

/**
 * The rows below repeat e, s, t, j three times, so each axis gets three questions and any four in
 * a row cover all of them once. The satisfies clause checks every row's first entry against this
 * union, so a mistyped axis fails at compile time. It does not demand a question for every member:
 * a letter added here compiles even when no row uses it. The axis is added after question() has
 * built the shared fields, which is why the exported type is Question plus axis and not a wider
 * Question.
 */
export type CharacterAxis = 'e' | 's' | 't' | 'j';

/**
 * Either-or questions about character. The app draws a high value at an axis's right pole, so the first
 * answer is the reserved, factual, thoughtful or planning one.
 */
export const characterQuestions: (Question & { axis: CharacterAxis })[] = (
  [
    [
      'e',
      [
        'Kalabalık bir davetten sonra kendini nasıl hissedersin?',
        'How do you feel after a big party?',
        'Wie fühlen Sie sich nach einer großen Feier?',
      ],
      ['Yorgun ama mutlu', 'Tired but happy', 'Müde, aber glücklich'],
      ['Enerji dolu', 'Full of energy', 'Voller Energie'],
    ],
    [
      's',
      [
        'Yeni bir aleti kullanmayı nasıl öğrenirsin?',
        'How do you learn to use a new device?',
        'Wie lernen Sie ein neues Gerät kennen?',
      ],
      ['Kılavuzunu okurum', 'I read the manual', 'Ich lese die Anleitung'],
      ['Kurcalayarak çözerim', 'I just try things out', 'Ich probiere es aus'],
    ],
    [
      't',
      [
        'Zor bir kararda neye güvenirsin?',
        'What do you trust in a hard decision?',
        'Worauf hören Sie bei schwierigen Entscheidungen?',
      ],
      ['Aklıma', 'My head', 'Auf meinen Kopf'],
      ['Kalbime', 'My heart', 'Auf mein Herz'],
    ],
    [
      'j',
      ['Tatile çıkarken…', 'When you go on vacation…', 'Wenn Sie in den Urlaub fahren …'],
      ['Planım hazırdır', 'I have a plan', 'steht mein Plan'],
      ['Yolda karar veririm', 'I decide on the way', 'entscheide ich unterwegs'],
    ],
    [
      'e',
      [
        'Hafta sonu seni daha çok ne mutlu eder?',
        'What makes you happier on a weekend?',
        'Was macht Sie am Wochenende glücklicher?',
      ],
      ['Evde sakin bir gün', 'A quiet day at home', 'Ein ruhiger Tag zu Hause'],
      ['Dostlarla buluşmak', 'Meeting friends', 'Freunde treffen'],
    ],
    [
      's',
      [
        'Bir hikâyede seni ne çeker?',
        'What draws you into a story?',
        'Was fesselt Sie an einer Geschichte?',
      ],
      ['Gerçek ayrıntılar', 'Real details', 'Echte Einzelheiten'],
      ['Hayal gücü', 'Imagination', 'Fantasie'],
    ],
    [
      't',
      [
        'Bir arkadaşın dertleşirken ne yaparsın?',
        'What do you do when a friend has worries?',
        'Was tun Sie, wenn jemand Ihnen sein Herz ausschüttet?',
      ],
      ['Çözüm ararım', 'I look for a solution', 'Ich suche eine Lösung'],
      ['Yanında olurum', 'I am there for them', 'Ich bin einfach da'],
    ],
    [
      'j',
      [
        'Masan genelde nasıldır?',
        'What does your desk usually look like?',
        'Wie sieht Ihr Schreibtisch meistens aus?',
      ],
      ['Derli toplu', 'Tidy', 'Aufgeräumt'],
      ['Yaratıcı bir karmaşa', 'Creative chaos', 'Kreatives Chaos'],
    ],
    [
      'e',
      [
        'Yeni insanlarla tanışırken…',
        'When you meet new people…',
        'Wenn Sie neue Menschen kennenlernen …',
      ],
      ['Önce dinlerim', 'I listen first', 'höre ich erst einmal zu'],
      ['Sözü ben açarım', 'I start the conversation', 'beginne ich das Gespräch'],
    ],
    [
      's',
      ['Hangisi sana daha yakın?', 'Which is more like you?', 'Was liegt Ihnen näher?'],
      ['Bugünü yaşamak', 'Living for today', 'Im Heute leben'],
      ['Geleceği düşlemek', 'Dreaming of tomorrow', 'Von morgen träumen'],
    ],
    [
      't',
      [
        'Tartışırken senin için önemli olan nedir?',
        'What matters to you in an argument?',
        'Was ist Ihnen bei einem Streit wichtig?',
      ],
      ['Doğruyu bulmak', 'Finding the truth', 'Die Wahrheit zu finden'],
      ['Kimseyi kırmamak', 'Hurting nobody', 'Niemanden zu verletzen'],
    ],
    [
      'j',
      [
        'Bir işi ne zaman bitirirsin?',
        'When do you finish a task?',
        'Wann werden Sie mit einer Aufgabe fertig?',
      ],
      ['Vaktinden önce', 'Ahead of time', 'Vor der Zeit'],
      ['Son anda', 'At the last minute', 'Im letzten Moment'],
    ],
  ] satisfies [CharacterAxis, ...Text[]][]
).map(([axis, title, first, second], index) => ({
  ...question(`character_analysis_${index + 1}`, 'radio', title, {
    options: options(first, second),
  }),
  axis,
}));
