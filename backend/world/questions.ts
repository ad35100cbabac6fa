import type { AnswerValue, LanguageName, QuestionFieldType } from '../../src/api/records';

/** One text in Turkish, English and German. */
export type Text = readonly [turkish: string, english: string, german: string];

export function inLanguage(language: LanguageName, [turkish, english, german]: Text): string {
  return { turkish, english, german }[language];
}

export type Option = { value: AnswerValue; text: Text; icon: string };

export type Question = {
  field: string;
  type: QuestionFieldType;
  title: Text;
  detail: Text;
  options: Option[];
  subQuestions: Question[];
};

const none: Text = ['', '', ''];
export const sameText = (text: string): Text => [text, text, text];

function question(
  field: string,
  type: QuestionFieldType,
  title: Text,
  more: Partial<Omit<Question, 'field' | 'type' | 'title'>> = {},
): Question {
  return { field, type, title, detail: none, options: [], subQuestions: [], ...more };
}

/** Options numbered from 1 in the order given. */
const options = (...texts: Text[]): Option[] =>
  texts.map((text, index) => ({ value: index + 1, text, icon: '' }));

const keyed = (...entries: [icon: string, ...text: Text][]): Option[] =>
  entries.map(([icon, ...text], index) => ({ value: index + 1, text, icon }));

const numbers = (from: number, to: number, unit = ''): Option[] =>
  Array.from({ length: to - from + 1 }, (_, index) => ({
    value: from + index,
    text: sameText(`${from + index}${unit}`),
    icon: '',
  }));

const yesNo = (): Option[] => [
  { value: 1, text: ['Evet', 'Yes', 'Ja'], icon: '' },
  { value: 0, text: ['Hayır', 'No', 'Nein'], icon: '' },
];

const hide = (field: string): Question[] => [
  question(`${field}_hidden`, 'single-checkbox', [
    'Profilimde gizle',
    'Hide on my profile',
    'In meinem Profil verbergen',
  ]),
];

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

export const otherOccupation = 9999;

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
        ['hobby_coffe_fortune_telling', 'Kahve falı', 'Coffee cup reading', 'Kaffeesatz lesen'],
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

/** The rest of the profile, answered later. */
const profileQuestions: Question[] = [
  question('lookingfor', 'textarea', [
    'Nasıl birini arıyorsun?',
    'Who are you looking for?',
    'Wen suchen Sie?',
  ]),
  question(
    'numberofchildren',
    'select',
    ['Kaç çocuğun var?', 'How many children do you have?', 'Wie viele Kinder haben Sie?'],
    { options: numbers(1, 6), subQuestions: hide('numberofchildren') },
  ),
  question(
    'livewithchildren',
    'radio',
    [
      'Çocukların seninle mi yaşıyor?',
      'Do your children live with you?',
      'Leben Ihre Kinder bei Ihnen?',
    ],
    { options: yesNo() },
  ),
  question(
    'wantchildren',
    'radio',
    ['Çocuk istiyor musun?', 'Do you want children?', 'Wünschen Sie sich Kinder?'],
    {
      options: options(
        ['Evet', 'Yes', 'Ja'],
        ['Hayır', 'No', 'Nein'],
        ['Birlikte karar veririz', 'Time will tell', 'Das wird sich zeigen'],
      ),
    },
  ),
  question('height', 'select', ['Boyun kaç?', 'How tall are you?', 'Wie groß sind Sie?'], {
    options: numbers(140, 210, ' cm'),
  }),
  question('weight', 'select', ['Kilon kaç?', 'How much do you weigh?', 'Wie viel wiegen Sie?'], {
    options: numbers(40, 140, ' kg'),
    subQuestions: hide('weight'),
  }),
  question('eyecolor', 'select', ['Göz rengin', 'Your eye color', 'Ihre Augenfarbe'], {
    options: options(
      ['Kahverengi', 'Brown', 'Braun'],
      ['Ela', 'Hazel', 'Haselnussbraun'],
      ['Yeşil', 'Green', 'Grün'],
      ['Mavi', 'Blue', 'Blau'],
    ),
  }),
  question('haircolor', 'select', ['Saç rengin', 'Your hair color', 'Ihre Haarfarbe'], {
    options: options(
      ['Siyah', 'Black', 'Schwarz'],
      ['Kahverengi', 'Brown', 'Braun'],
      ['Kumral', 'Light brown', 'Hellbraun'],
      ['Sarı', 'Blond', 'Blond'],
      ['Kızıl', 'Red', 'Rot'],
      ['Kır', 'Gray', 'Grau'],
    ),
  }),
  question('weightdescription', 'radio', ['Fiziksel görünümün', 'Your build', 'Ihre Figur'], {
    options: options(
      ['İnce', 'Slim', 'Schlank'],
      ['Atletik', 'Athletic', 'Sportlich'],
      ['Ortalama', 'Average', 'Durchschnittlich'],
      ['Balık etli', 'Curvy', 'Kurvig'],
    ),
  }),
  question('style', 'radio', ['Giyim tarzın', 'How you dress', 'Ihr Kleidungsstil'], {
    options: options(
      ['Spor', 'Casual', 'Sportlich'],
      ['Klasik', 'Classic', 'Klassisch'],
      ['Şık', 'Elegant', 'Elegant'],
      ['Muhafazakâr', 'Modest', 'Konservativ'],
    ),
  }),
  question('educationlevel', 'radio', ['Eğitim durumun', 'Your education', 'Ihre Ausbildung'], {
    options: options(
      ['İlköğretim', 'Primary school', 'Grundschule'],
      ['Lise', 'High school', 'Gymnasium'],
      ['Ön lisans', 'Associate degree', 'Fachschule'],
      ['Lisans', 'Bachelor’s degree', 'Bachelor'],
      ['Yüksek lisans', 'Master’s degree', 'Master'],
      ['Doktora', 'Doctorate', 'Promotion'],
    ),
  }),
  question(
    'currently_studying',
    'radio',
    ['Öğrenci misin?', 'Are you studying?', 'Studieren Sie zurzeit?'],
    { options: yesNo() },
  ),
  question('last_school_name', 'text', [
    'En son hangi okulda okudun?',
    'Which school did you attend last?',
    'Welche Schule oder Hochschule haben Sie zuletzt besucht?',
  ]),
  question(
    'languages',
    'multi-checkbox',
    [
      'Hangi dilleri konuşuyorsun?',
      'Which languages do you speak?',
      'Welche Sprachen sprechen Sie?',
    ],
    {
      options: options(
        ['Türkçe', 'Turkish', 'Türkisch'],
        ['İngilizce', 'English', 'Englisch'],
        ['Almanca', 'German', 'Deutsch'],
        ['Fransızca', 'French', 'Französisch'],
        ['Arapça', 'Arabic', 'Arabisch'],
        ['Kürtçe', 'Kurdish', 'Kurdisch'],
        ['İspanyolca', 'Spanish', 'Spanisch'],
      ),
    },
  ),
  question('smoker', 'radio', ['Sigara içiyor musun?', 'Do you smoke?', 'Rauchen Sie?'], {
    options: options(
      ['Hayır', 'No', 'Nein'],
      ['Ara sıra', 'Sometimes', 'Gelegentlich'],
      ['Evet', 'Yes', 'Ja'],
    ),
  }),
  question(
    'alcohol',
    'radio',
    ['Alkol kullanıyor musun?', 'Do you drink?', 'Trinken Sie Alkohol?'],
    {
      options: options(
        ['Hayır', 'No', 'Nein'],
        ['Özel günlerde', 'On special occasions', 'Zu besonderen Anlässen'],
        ['Ara sıra', 'Sometimes', 'Gelegentlich'],
      ),
    },
  ),
  question(
    'liveswith',
    'radio',
    ['Kiminle yaşıyorsun?', 'Who do you live with?', 'Mit wem wohnen Sie zusammen?'],
    {
      options: options(
        ['Yalnız', 'Alone', 'Allein'],
        ['Aileyle', 'With family', 'Mit der Familie'],
        ['Çocuklarla', 'With children', 'Mit Kindern'],
        ['Arkadaşlarla', 'With friends', 'Mit Freunden'],
      ),
      subQuestions: hide('liveswith'),
    },
  ),
  question('work_status', 'radio', ['Çalışma durumun', 'Your employment', 'Ihre Berufstätigkeit'], {
    options: options(
      ['Tam zamanlı', 'Full-time', 'Vollzeit'],
      ['Yarı zamanlı', 'Part-time', 'Teilzeit'],
      ['Kendi işi', 'Self-employed', 'Selbstständig'],
      ['Çalışmıyor', 'Not working', 'Nicht berufstätig'],
    ),
  }),
  question(
    'work_position',
    'radio',
    ['İşteki pozisyonun', 'Your job position', 'Ihre berufliche Position'],
    {
      options: options(
        ['Çalışan', 'Employee', 'Angestellt'],
        ['Uzman', 'Specialist', 'Fachkraft'],
        ['Yönetici', 'Manager', 'Führungskraft'],
        ['İşletme sahibi', 'Owner', 'Inhaber/in'],
      ),
    },
  ),
  question(
    'own_house',
    'radio',
    ['Kendi evin var mı?', 'Do you own a home?', 'Haben Sie Wohneigentum?'],
    {
      options: yesNo(),
      subQuestions: hide('own_house'),
    },
  ),
  question('disabilities', 'radio', ['Engel durumun', 'Disability', 'Behinderung'], {
    options: options(
      ['Yok', 'None', 'Keine'],
      ['Görme', 'Visual impairment', 'Sehbehinderung'],
      ['İşitme', 'Hearing impairment', 'Hörbehinderung'],
      ['Hareket', 'Reduced mobility', 'Gehbehinderung'],
    ),
  }),
  question(
    'life_types',
    'multi-checkbox',
    ['Seni en iyi ne anlatır?', 'What describes you best?', 'Was beschreibt Sie am besten?'],
    {
      options: keyed(
        ['life_types_friendly', 'Cana yakın', 'Friendly', 'Herzlich'],
        ['life_types_energetic', 'Enerjik', 'Energetic', 'Energiegeladen'],
        ['life_types_ambitious', 'Hırslı', 'Ambitious', 'Ehrgeizig'],
        ['life_types_introvert', 'İçe dönük', 'Introverted', 'Introvertiert'],
        ['life_types_patient', 'Sabırlı', 'Patient', 'Geduldig'],
        ['life_types_adventurous', 'Maceracı', 'Adventurous', 'Abenteuerlustig'],
        ['life_types_sincere', 'İçten', 'Sincere', 'Aufrichtig'],
        ['life_types_fragile', 'Kırılgan', 'Sensitive', 'Sensibel'],
        ['life_types_cheerful', 'Neşeli', 'Cheerful', 'Fröhlich'],
        ['life_types_smart', 'Zeki', 'Smart', 'Klug'],
      ),
    },
  ),
  question(
    'character_general',
    'multi-checkbox',
    ['Hangileri sana uyar?', 'Which of these fit you?', 'Was davon passt zu Ihnen?'],
    {
      options: keyed(
        [
          'character_general_tight_family_relations',
          'Ailesine bağlı',
          'Close to family',
          'Familienmensch',
        ],
        ['character_general_organized', 'Düzenli', 'Organized', 'Organisiert'],
        ['character_general_charity', 'Yardımsever', 'Helpful', 'Hilfsbereit'],
        [
          'character_general_tidy_house',
          'Evi derli toplu',
          'Keeps a tidy home',
          'Ordentliches Zuhause',
        ],
        ['character_general_traveler', 'Gezmeyi sever', 'Loves to travel', 'Reist gern'],
        ['character_general_likes_children', 'Çocukları sever', 'Likes children', 'Mag Kinder'],
        ['character_general_savings', 'Tutumlu', 'Good with money', 'Sparsam'],
      ),
    },
  ),
];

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

export type CharacterAxis = 'e' | 's' | 't' | 'j';

/**
 * Either-or questions about character. The app draws a high value at an axis's right pole, so the first
 * answer is the reserved, factual, thoughtful or planning one.
 */
export const characterQuestions: (Question & { axis: CharacterAxis })[] = (
  [
    [
      'e',
      'Kalabalık bir davetten sonra kendini nasıl hissedersin?',
      'Yorgun ama mutlu',
      'Enerji dolu',
    ],
    [
      's',
      'Yeni bir aleti kullanmayı nasıl öğrenirsin?',
      'Kılavuzunu okurum',
      'Kurcalayarak çözerim',
    ],
    ['t', 'Zor bir kararda neye güvenirsin?', 'Aklıma', 'Kalbime'],
    ['j', 'Tatile çıkarken…', 'Planım hazırdır', 'Yolda karar veririm'],
    ['e', 'Hafta sonu seni daha çok ne mutlu eder?', 'Evde sakin bir gün', 'Dostlarla buluşmak'],
    ['s', 'Bir hikâyede seni ne çeker?', 'Gerçek ayrıntılar', 'Hayal gücü'],
    ['t', 'Bir arkadaşın dertleşirken ne yaparsın?', 'Çözüm ararım', 'Yanında olurum'],
    ['j', 'Masan genelde nasıldır?', 'Derli toplu', 'Yaratıcı bir karmaşa'],
    ['e', 'Yeni insanlarla tanışırken…', 'Önce dinlerim', 'Sözü ben açarım'],
    ['s', 'Hangisi sana daha yakın?', 'Bugünü yaşamak', 'Geleceği düşlemek'],
    ['t', 'Tartışırken senin için önemli olan nedir?', 'Doğruyu bulmak', 'Kimseyi kırmamak'],
    ['j', 'Bir işi ne zaman bitirirsin?', 'Vaktinden önce', 'Son anda'],
  ] as const
).map(([axis, title, first, second], index) => ({
  ...question(`character_analysis_${index + 1}`, 'radio', sameText(title), {
    options: options(sameText(first), sameText(second)),
  }),
  axis,
}));

const allQuestions = new Map(
  [
    ...registrationQuestions,
    ...profileQuestions,
    ...aboutDetailQuestions,
    ...characterQuestions,
  ].map((entry) => [entry.field, entry]),
);

export const findQuestion = (field: string): Question | undefined => allQuestions.get(field);

/** The questions whose answers the own profile lists, answered or not. */
export const listedQuestions: Question[] = [...allQuestions.values()].filter(
  ({ field }) =>
    !field.startsWith('character_analysis_') &&
    ![
      'email_or_phone_number',
      'password',
      'name',
      'gender',
      'birthday_day',
      'district_id',
      'hobbies',
      'life_types',
      'character_general',
    ].includes(field),
);
