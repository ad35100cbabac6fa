import { hide, keyed, numbers, options, type Question, question, yesNo } from './question';

/** The rest of the profile, answered later. */
export const lifeQuestions: Question[] = [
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
    options: numbers(140, 210),
  }),
  question('weight', 'select', ['Kilon kaç?', 'How much do you weigh?', 'Wie viel wiegen Sie?'], {
    options: numbers(40, 140),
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
