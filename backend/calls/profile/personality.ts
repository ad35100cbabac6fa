/*
 * Turns the answers to the character questions into a leaning on each of four axes, and those into
 * a written report. The leaning is the shared measure: the report uses it to choose a side, and
 * the harmony scores compare two members by it. The report needs every question answered, while a
 * leaning can be told from some of them.
 */
import type { PersonalityReportAnswer } from '../../../src/api/records';
import { Refusal } from '../../callTable';
import { inLanguage, type Text } from '../../world/language';
import { type CharacterAxis, characterQuestions } from '../../world/questions/character';
import type { Member } from '../../world/world';

/**
 * The order matters: the report takes its percentages apart by position and joins its sentences in
 * this order, so moving an axis without changing the report would mix up the values.
 */
export const characterAxes: CharacterAxis[] = ['e', 's', 't', 'j'];

/**
 * One unanswered question is enough to make this false. The popups use it to ask for the rest, and
 * the harmony score to tell whether a comparison counts.
 */
export const hasPersonalityReport = ({ answers }: Member) =>
  characterQuestions.every(({ field }) => answers[field]);

/** 10 to 90: how far the answers lean to an axis's first side; without answers there is no telling. */
export function leaning({ answers }: Member, axis: CharacterAxis): number | undefined {
  // Only answered questions count, so a half-finished set gives a leaning from what is there
  // instead of pulling towards one side.
  const given = characterQuestions.filter((entry) => entry.axis === axis && answers[entry.field]);
  if (given.length === 0) return undefined;
  // The answer 1 stands for the first side, and whatever else was answered for the second.
  const first = given.filter(({ field }) => answers[field] === 1).length;
  // With 3 of 4 answers on the first side this is 10 + 60 = 70; with none it is 10 and with all
  // 90. The harmony code is built on this range and its middle of 50, so its formulas have to
  // change along with this one.
  return 10 + Math.round((80 * first) / given.length);
}

/**
 * The three things the report says of one side: a word for the short summary, a sentence about the
 * member, and one about who would suit them. The report picks a part by its key, so each must be a
 * text in all languages.
 */
type Pole = { brief: Text; about: Text; partner: Text };

/** What the report says of each side of an axis, the first one first. */
const poles: Record<CharacterAxis, [first: Pole, second: Pole]> = {
  e: [
    {
      brief: ['Sakin', 'Calm', 'Ruhig'],
      about: [
        'Yeni bir ortamda önce biraz izler, sonra içtenliğinle kendini sevdirirsin.',
        'Among new people you watch for a while before your warmth wins them over.',
        'In neuer Gesellschaft beobachten Sie erst und gewinnen dann durch Ihre Herzlichkeit.',
      ],
      partner: [
        'Sessiz akşamlarının kıymetini bilen biriyle rahat edersin.',
        'You feel at ease with someone who values your quiet evenings.',
        'Sie fühlen sich bei jemandem wohl, der Ihre ruhigen Abende schätzt.',
      ],
    },
    {
      brief: ['Sosyal', 'Sociable', 'Gesellig'],
      about: [
        'İnsanların arasında canlanır, girdiğin odaya neşe getirirsin.',
        'You come alive among people and bring cheer into every room.',
        'Unter Menschen leben Sie auf und bringen gute Laune mit.',
      ],
      partner: [
        'Kalabalık sofraları senin kadar seven biri sana iyi gelir.',
        'Someone who loves a full table as much as you do will do you good.',
        'Jemand, der volle Tische so liebt wie Sie, tut Ihnen gut.',
      ],
    },
  ],
  s: [
    {
      brief: ['Gerçekçi', 'Down-to-earth', 'Bodenständig'],
      about: [
        'Ayakların yere basar; söylediğinle yaptığın birbirini tutar.',
        'You stand with both feet on the ground, and your deeds match your words.',
        'Sie stehen mit beiden Beinen im Leben und halten, was Sie sagen.',
      ],
      partner: [
        'Sözünün arkasında duran biriyle kolayca güven kurarsın.',
        'You soon trust someone who stands by their word.',
        'Wer zu seinem Wort steht, gewinnt schnell Ihr Vertrauen.',
      ],
    },
    {
      brief: ['Hayalperest', 'Imaginative', 'Fantasievoll'],
      about: [
        'Başkalarının görmediği ihtimalleri görür, hayal kurmaktan vazgeçmezsin.',
        'You see possibilities that others miss, and you never stop dreaming.',
        'Sie sehen Möglichkeiten, die anderen entgehen, und hören nie auf zu träumen.',
      ],
      partner: [
        'Hayallerini küçümsemeyen, seninle plan kuran biri yanına yakışır.',
        'Someone who takes your dreams seriously and plans along suits you.',
        'Zu Ihnen passt jemand, der Ihre Träume ernst nimmt und mitplant.',
      ],
    },
  ],
  t: [
    {
      brief: ['Mantıklı', 'Level-headed', 'Besonnen'],
      about: [
        'Zor zamanlarda sakin kalman yakınlarına güç verir.',
        'Your calm in hard times gives strength to those around you.',
        'Ihre Ruhe in schweren Zeiten gibt anderen Kraft.',
      ],
      partner: [
        'Duygularını açıkça söyleyen biri, senin söylemediklerini tamamlar.',
        'Someone who speaks openly of feelings completes what you leave unsaid.',
        'Wer offen über Gefühle spricht, ergänzt, was Sie ungesagt lassen.',
      ],
    },
    {
      brief: ['Duyarlı', 'Sensitive', 'Feinfühlig'],
      about: [
        'Birinin canı sıkkınsa ilk sen fark edersin.',
        'You are the first to notice when somebody is troubled.',
        'Ihnen fällt sofort auf, wenn jemanden etwas bedrückt.',
      ],
      partner: [
        'Seni dinleyen ve kırmadan konuşan biriyle mutlu olursun.',
        'You will be happy with someone who listens and speaks gently.',
        'Glücklich werden Sie mit jemandem, der zuhört und behutsam spricht.',
      ],
    },
  ],
  j: [
    {
      brief: ['Planlı', 'Organized', 'Planvoll'],
      about: [
        'İşini son ana bırakmaz, verdiğin sözü takvimine yazarsın.',
        'You leave nothing to the last minute and keep your promises in a calendar.',
        'Sie lassen nichts bis zuletzt liegen und halten Verabredungen ein.',
      ],
      partner: [
        'Biraz esnek biri, planlarına güzel sürprizler katar.',
        'Someone a little more flexible adds good surprises to your plans.',
        'Jemand, der etwas spontaner ist, bringt schöne Überraschungen in Ihre Pläne.',
      ],
    },
    {
      brief: ['Esnek', 'Flexible', 'Spontan'],
      about: [
        'Planlar değişince keyfin kaçmaz, yolun kendisini de seversin.',
        'A change of plans does not spoil your mood: you like the journey, too.',
        'Geänderte Pläne verderben Ihnen nicht die Laune: Auch der Weg macht Ihnen Freude.',
      ],
      partner: [
        'Evin düzenini seven biriyle birbirinizi dengelersiniz.',
        'With someone who likes an orderly home you balance each other.',
        'Mit jemandem, der Ordnung mag, ergänzen Sie sich gut.',
      ],
    },
  ],
};

export function personalityReport(viewer: Member): PersonalityReportAnswer {
  // Refusing first means that the sides below rest on a full set of answers.
  if (!hasPersonalityReport(viewer))
    throw new Refusal([
      'Raporun için önce karakter sorularının hepsini cevapla.',
      'Please answer all character questions first: your report is made from them.',
      'Bitte beantworten Sie zuerst alle Fragen zum Charakter. Daraus entsteht Ihr Bericht.',
    ]);
  const sides = characterAxes.map((axis) => {
    // The fallback is for an axis without a leaning. It would choose the second side, since 0 is
    // below 50.
    const percentage = leaning(viewer, axis) ?? 0;
    // An even split goes to the first side: 2 of 4 answers give 50 and the first pole, 1 of 4
    // gives 30 and the second.
    return { percentage, pole: poles[axis][percentage >= 50 ? 0 : 1] };
  });
  const [e = 0, s = 0, t = 0, j = 0] = sides.map(({ percentage }) => percentage);
  // Collects one part of the chosen poles, one text for each axis in the order of the axes. The
  // long parts are then joined into a paragraph, while the brief words stay a list.
  const tell = (part: keyof Pole) =>
    sides.map(({ pole }) => inLanguage(viewer.language, pole[part]));
  return {
    data_percentage_values: {
      e_percentage_value: e,
      s_percentage_value: s,
      t_percentage_value: t,
      j_percentage_value: j,
    },
    data_text_values: {
      your_detailed_personality_report_text: tell('about').join(' '),
      your_potential_match_personality_text: tell('partner').join(' '),
      personality_in_brief: tell('brief'),
    },
  };
}
