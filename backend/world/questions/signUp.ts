/*
 * Holds the sign-up questions, from the e-mail address to the self-description, as plain data that
 * questions.ts files by field. Texts are written as triples of Turkish, English and German, and
 * the imported helpers turn them into questions and options. A question can carry sub-questions,
 * such as month and year below birthday_day, whose answers are kept under fields of their own
 * among a member's answers. The order matters, because Member.registration names the question that
 * comes next. Answers store option values and not texts, so a changed value or field changes what
 * answers already stored mean.
 */
import { sameText, type Text } from '../language';
import { hide, keyed, numbers, options, type Question, question } from './question';

/**
 * Must stay in calendar order, because an answer holds the position and not the name:
 * birthday_month takes its values from the map index, so Ocak is 0, Kasım is 10 and Aralık is 11.
 * Days are different, as numbers(1, 31) starts them at 1. The answers day 2, month 10, year 1996
 * in castRoles therefore mean 2 November 1996. An entry put in front, even a placeholder, would
 * move each stored birthday by a month. The years beside them are worked out once, when the module
 * loads: in 2030 they would run from 2012 back to 1935.
 */
const months: Text[] = [
  ['Ocak', 'January', 'Januar'],
  ['Şubat', 'February', 'Februar'],
  ['Mart', 'March', 'März'],
  ['Nisan', 'April', 'April'],
  ['Mayıs', 'May', 'Mai'],
  ['Haziran', 'June', 'Juni'],
  ['Temmuz', 'July', 'Juli'],
  ['Ağustos', 'August', 'August'],
  ['Eylül', 'September', 'September'],
  ['Ekim', 'October', 'Oktober'],
  ['Kasım', 'November', 'November'],
  ['Aralık', 'December', 'Dezember'],
];

/**
 * The value of the last occupation option, for whoever doesn't find theirs in the list; the
 * sub-question occupation_detail takes the words for it. It is fixed and far above the positions
 * in the list, so new occupations can be added without meeting it and without changing what stored
 * answers mean. The options are put together in three parts: the placeholder with 81, then the
 * listed occupations, then this one. Code that has to tell a listed occupation from a written one
 * should compare with this constant and not with the text, which differs by language.
 */
export const otherOccupation = 9999;

/**
 * Add new occupations at the end only, because their position is what answers refer to. Counted
 * from 1, Öğretmen is 1, Emekli is 19 and Öğrenci is 20, and answersOf in seedMembers.ts relies on
 * the last two: 19 gives work_status 4, and 20 sets currently_studying to 1. An entry inserted
 * further up would turn the retired into students there. The placeholder "Seçiniz" already has the
 * value 81, so with this counting the list has room for 80 entries before two options would share
 * a value.
 */
const occupations: Text[] = [
  ['Öğretmen', 'Teacher', 'Lehrer/in'],
  ['Hemşire', 'Nurse', 'Pflegefachkraft'],
  ['Doktor', 'Doctor', 'Arzt / Ärztin'],
  ['Mühendis', 'Engineer', 'Ingenieur/in'],
  ['Mimar', 'Architect', 'Architekt/in'],
  ['Muhasebeci', 'Accountant', 'Buchhalter/in'],
  ['Avukat', 'Lawyer', 'Rechtsanwalt / Rechtsanwältin'],
  ['Esnaf', 'Shop owner', 'Ladeninhaber/in'],
  ['Memur', 'Civil servant', 'Beamter / Beamtin'],
  ['Bankacı', 'Bank employee', 'Bankangestellte/r'],
  ['Yazılım geliştirici', 'Software developer', 'Softwareentwickler/in'],
  ['Eczacı', 'Pharmacist', 'Apotheker/in'],
  ['Aşçı', 'Cook', 'Koch / Köchin'],
  ['Grafik tasarımcı', 'Graphic designer', 'Grafikdesigner/in'],
  ['Psikolog', 'Psychologist', 'Psychologe / Psychologin'],
  ['Veteriner', 'Vet', 'Tierarzt / Tierärztin'],
  ['Teknisyen', 'Technician', 'Techniker/in'],
  ['Çiftçi', 'Farmer', 'Landwirt/in'],
  ['Emekli', 'Retired', 'Im Ruhestand'],
  ['Öğrenci', 'Student', 'Student/in'],
];

/** The questions that a new member answers, in this order. */
export const registrationQuestions: Question[] = [
  question(
    'email_or_phone_number',
    'text',
    [
      'E-posta adresin veya telefon numaran nedir?',
      'What is your e-mail address or phone number?',
      'Wie lautet Ihre E-Mail-Adresse oder Telefonnummer?',
    ],
    {
      detail: [
        'Giriş yaparken bunu kullanacaksın.',
        'You will use it to log in.',
        'Damit melden Sie sich später an.',
      ],
    },
  ),
  question(
    'password',
    'password',
    ['Bir şifre belirle', 'Choose a password', 'Wählen Sie ein Passwort'],
    {
      detail: ['En az 6 karakter olsun.', 'At least 6 characters.', 'Mindestens 6 Zeichen.'],
      subQuestions: [
        question('agreetoterms', 'single-checkbox', [
          'Üyelik sözleşmesini kabul ediyorum',
          'I accept the membership agreement',
          'Ich akzeptiere den Mitgliedsvertrag',
        ]),
      ],
    },
  ),
  question('name', 'text', ['Adın nedir?', 'What is your name?', 'Wie ist Ihr Vorname?'], {
    detail: [
      'Diğer üyeler seni bu adla görecek.',
      'Other members will see this name.',
      'Diesen Namen sehen die anderen Mitglieder.',
    ],
  }),
  question(
    'gender',
    'radio-gender',
    ['Cinsiyetin nedir?', 'What is your gender?', 'Ihr Geschlecht'],
    {
      options: [
        { value: 1, text: ['Kadın', 'Woman', 'Frau'], icon: '' },
        { value: 0, text: ['Erkek', 'Man', 'Mann'], icon: '' },
      ],
    },
  ),
  question(
    'birthday_day',
    'birthday',
    ['Doğum tarihin nedir?', 'When were you born?', 'Wann sind Sie geboren?'],
    {
      detail: [
        'Profilinde yalnızca yaşın görünür.',
        'Your profile shows only your age.',
        'In Ihrem Profil steht nur Ihr Alter.',
      ],
      options: numbers(1, 31),
      subQuestions: [
        question('birthday_month', 'select', ['Ay', 'Month', 'Monat'], {
          // Counted from 0, as calendars in programs do: the app works out the age with them.
          options: months.map((text, value) => ({ value, text, icon: '' })),
        }),
        question('birthday_year', 'select', ['Yıl', 'Year', 'Jahr'], {
          options: numbers(1935, new Date().getFullYear() - 18).reverse(),
        }),
      ],
    },
  ),
  question(
    'district_id',
    'select-district',
    ['Nerede yaşıyorsun?', 'Where do you live?', 'Wo wohnen Sie?'],
    {
      subQuestions: [
        question('city_id', 'select', ['Şehir', 'City', 'Stadt']),
        question('country_id', 'select', ['Ülke', 'Country', 'Land']),
      ],
    },
  ),
  question(
    'maritalstatus',
    'radio',
    ['Medeni durumun nedir?', 'What is your marital status?', 'Wie ist Ihr Familienstand?'],
    {
      options: options(
        ['Bekâr', 'Never married', 'Nie verheiratet'],
        ['Boşanmış', 'Divorced', 'Geschieden'],
        ['Eşini kaybetmiş', 'Widowed', 'Verwitwet'],
      ),
    },
  ),
  question(
    'havechildren',
    'radio-full',
    ['Çocuğun var mı?', 'Do you have children?', 'Haben Sie Kinder?'],
    {
      options: options(
        ['Yok', 'No', 'Nein'],
        ['Var', 'Yes', 'Ja'],
        ['Söylemek istemiyorum', 'Rather not say', 'Keine Angabe'],
      ),
    },
  ),
  question(
    'occupation_id',
    'select',
    ['Mesleğin nedir?', 'What is your occupation?', 'Was machen Sie beruflich?'],
    {
      options: [
        // The app knows this one by its Turkish text and leaves it out.
        { value: 81, text: sameText('Seçiniz'), icon: '' },
        ...options(...occupations),
        { value: otherOccupation, text: ['Diğer', 'Other', 'Anderes'], icon: '' },
      ],
      subQuestions: [
        question('occupation_detail', 'text', ['Mesleğini yaz', 'Your occupation', 'Ihr Beruf']),
      ],
    },
  ),
  question(
    'income',
    'select',
    [
      'Aylık gelirin ne kadar?',
      'What is your monthly income?',
      'Wie hoch ist Ihr Monatseinkommen?',
    ],
    {
      options: options(
        ['Gelir yok', 'No income', 'Kein Einkommen'],
        ['25.000 TL’ye kadar', 'Up to 25,000 TL', 'Bis 25.000 TL'],
        ['25.000 – 50.000 TL', '25,000 – 50,000 TL', '25.000 – 50.000 TL'],
        ['50.000 – 100.000 TL', '50,000 – 100,000 TL', '50.000 – 100.000 TL'],
        ['100.000 TL’den fazla', 'More than 100,000 TL', 'Mehr als 100.000 TL'],
      ),
      subQuestions: hide('income'),
    },
  ),
  question(
    'hobbies',
    'multi-checkbox',
    ['Nelerden hoşlanırsın?', 'What do you enjoy?', 'Was machen Sie gern?'],
    {
      detail: [
        'İstediğin kadarını seç.',
        'Choose as many as you like.',
        'Wählen Sie so viele, wie Sie möchten.',
      ],
      options: keyed(
        ['hobby_book_reading', 'Kitap okumak', 'Reading books', 'Bücher lesen'],
        ['hobby_cinema', 'Sinema', 'Movies', 'Kino'],
        ['hobby_theatre', 'Tiyatro', 'Theater', 'Theater'],
        ['hobby_concerts', 'Konserler', 'Concerts', 'Konzerte'],
        ['hobby_listening_music', 'Müzik dinlemek', 'Listening to music', 'Musik hören'],
        [
          'hobby_musical_instruments',
          'Enstrüman çalmak',
          'Playing an instrument',
          'Ein Instrument spielen',
        ],
        ['hobby_cooking', 'Yemek yapmak', 'Cooking', 'Kochen'],
        ['hobby_photography', 'Fotoğrafçılık', 'Photography', 'Fotografieren'],
        ['hobby_travelling', 'Seyahat', 'Traveling', 'Reisen'],
        ['hobby_camping', 'Kamp yapmak', 'Camping', 'Camping'],
        ['hobby_trekking', 'Doğa yürüyüşü', 'Hiking', 'Wandern'],
        ['hobby_cycling', 'Bisiklet', 'Cycling', 'Radfahren'],
        ['hobby_running', 'Koşu', 'Running', 'Laufen'],
        ['hobby_swimming', 'Yüzmek', 'Swimming', 'Schwimmen'],
        [
          'hobby_yoga_n_maditation',
          'Yoga ve meditasyon',
          'Yoga and meditation',
          'Yoga und Meditation',
        ],
        ['hobby_football', 'Futbol', 'Soccer', 'Fußball'],
        ['hobby_basketball', 'Basketbol', 'Basketball', 'Basketball'],
        ['hobby_volleyball', 'Voleybol', 'Volleyball', 'Volleyball'],
        ['hobby_tennis', 'Tenis', 'Tennis', 'Tennis'],
        ['hobby_chess', 'Satranç', 'Chess', 'Schach'],
        ['hobby_table_top_games', 'Kutu oyunları', 'Board games', 'Brettspiele'],
        ['hobby_puzzle', 'Yapboz', 'Jigsaw puzzles', 'Puzzeln'],
        ['hobby_gardening', 'Bahçe işleri', 'Gardening', 'Gartenarbeit'],
        ['hobby_handicraft', 'El işi', 'Crafts', 'Handarbeit'],
        ['hobby_painting', 'Resim yapmak', 'Painting', 'Malen'],
        ['hobby_dance', 'Dans', 'Dancing', 'Tanzen'],
        ['hobby_fishing', 'Balık tutmak', 'Fishing', 'Angeln'],
        ['hobby_visiting_museums', 'Müze gezmek', 'Visiting museums', 'Museen besuchen'],
        ['hobby_documentaries', 'Belgesel izlemek', 'Documentaries', 'Dokumentarfilme'],
        ['hobby_learning_languages', 'Dil öğrenmek', 'Learning languages', 'Sprachen lernen'],
        ['hobby_charity', 'Gönüllü çalışmalar', 'Volunteering', 'Ehrenamt'],
        ['hobby_coffe_fortune_telling', 'Kahve falı', 'Reading coffee grounds', 'Kaffeesatz lesen'],
      ),
    },
  ),
  question(
    'aboutyourself',
    'textarea',
    ['Kendinden bahseder misin?', 'Tell us about yourself', 'Erzählen Sie etwas über sich'],
    {
      detail: [
        'Birkaç içten cümle, uzun bir listeden iyidir.',
        'A few honest sentences say more than a long list.',
        'Ein paar ehrliche Sätze sagen mehr als eine lange Liste.',
      ],
    },
  ),
];
