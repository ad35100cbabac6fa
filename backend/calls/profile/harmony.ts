import type {
  HarmonyParagraph,
  HarmonyRecord,
  HarmonyScale,
  HarmonyTraits,
  PersonalityReportAnswer,
  ProfileHarmony,
  TraitItem,
} from '../../../src/api/records';
import { ageOf } from '../../world/answers';
import { inLanguage } from '../../world/language';
import { portraitUrl } from '../../world/members';
import { type CharacterAxis, characterQuestions } from '../../world/questions/character';
import { findQuestion } from '../../world/questions/questions';
import type { Member } from '../../world/world';
import { zodiacOf } from '../../world/zodiac';
import { hasPersonalityReport } from '../entry/session';

type TraitField = 'hobbies' | 'life_types' | 'character_general';

const chosen = ({ answers }: Member, field: string): unknown[] => {
  const answer = answers[field];
  return Array.isArray(answer) ? answer : [];
};

/** What a member chose in a list, marked where the viewer chose it too. */
export function traitsOf(viewer: Member, member: Member, field: TraitField): TraitItem[] {
  const mine = chosen(viewer, field);
  const options = findQuestion(field)?.options ?? [];
  return options
    .filter(({ value }) => chosen(member, field).includes(value))
    .map(({ value, text, icon }) => ({
      key: icon,
      value: inLanguage(viewer.language, text),
      is_mutual: mine.includes(value),
    }));
}

function sharedScore(viewer: Member, member: Member, fields: TraitField[]): number {
  const [mine, theirs] = [viewer, member].map((one) =>
    fields.flatMap((field) => chosen(one, field).map((value) => `${field} ${value}`)),
  );
  if (!mine?.length || !theirs?.length) return -1;
  const shared = theirs.filter((trait) => mine.includes(trait)).length;
  return 48 + Math.round((50 * shared) / Math.min(mine.length, theirs.length));
}

/** 10 to 90: how far the answers lean to an axis's first side. */
function leaning(member: Member, axis: CharacterAxis): number {
  const questions = characterQuestions.filter((question) => question.axis === axis);
  const first = questions.filter(({ field }) => member.answers[field] === 1).length;
  return 10 + Math.round((80 * first) / questions.length);
}

const axes: CharacterAxis[] = ['e', 's', 't', 'j'];

function characterScore(viewer: Member, member: Member): number {
  if (!hasPersonalityReport(viewer) || !hasPersonalityReport(member)) return -1;
  const distance = axes.reduce(
    (sum, axis) => sum + Math.abs(leaning(viewer, axis) - leaning(member, axis)),
    0,
  );
  return 98 - Math.round(distance / 6);
}

function zodiacScore(viewer: Member, member: Member): number {
  const [mine, theirs] = [zodiacOf(viewer).key, zodiacOf(member).key].sort();
  const mixed = [...`${mine}${theirs}`].reduce((sum, letter) => sum * 7 + letter.charCodeAt(0), 3);
  return 45 + (mixed % 53);
}

export function harmonyOf(viewer: Member, member: Member): ProfileHarmony {
  const scores = {
    character: characterScore(viewer, member),
    hobby: sharedScore(viewer, member, ['hobbies']),
    lifestyle: sharedScore(viewer, member, ['life_types', 'character_general']),
    zodiac: zodiacScore(viewer, member),
  };
  const known = Object.values(scores).filter((score) => score >= 0);
  const total = Math.round(known.reduce((sum, score) => sum + score, 0) / known.length);
  return { total, ...scores, is_perfect_match: total >= 80 };
}

function traitsOfBoth(viewer: Member, member: Member, field: TraitField): HarmonyTraits {
  const theirs = traitsOf(viewer, member, field);
  return {
    shared: theirs.filter((trait) => trait.is_mutual),
    theirs: theirs.filter((trait) => !trait.is_mutual),
    mine: traitsOf(member, viewer, field).filter((trait) => !trait.is_mutual),
  };
}

const zodiacParagraphs: HarmonyParagraph[] = [
  {
    key: 'heart_arrow',
    title: 'Aşkta',
    content:
      'İkiniz de sözden çok davranışa bakarsınız. Küçük ilgiler aranızda büyük bir güvene dönüşür.',
  },
  {
    key: 'tada',
    title: 'Birlikte',
    content:
      'Biriniz planlar, diğeriniz neşe katar. Ortak bir hedefiniz olduğunda sizi durdurmak zor.',
  },
  {
    key: 'magnet',
    title: 'Aranızdaki çekim',
    content:
      'Olaylara farklı bakmanız sohbetinizi canlı tutar. Birbirinizi dinledikçe yakınlaşırsınız.',
  },
];

const characterParagraphs: HarmonyParagraph[] = [
  {
    key: 'together',
    title: 'Birbirinizi nasıl tamamlıyorsunuz?',
    content:
      'Kararlarınızı farklı yollardan verseniz de ikiniz de karşınızdakini kırmamaya özen gösterirsiniz.',
  },
  {
    key: 'care',
    title: 'Nelere dikkat etmelisiniz?',
    content: 'Biriniz yalnız kalmak istediğinde bunu soğukluk sanmayın, o böyle dinleniyor.',
  },
];

const atLeastNone = (score: number) => Math.max(score, 0);

export function harmonyRecord(viewer: Member, member: Member): HarmonyRecord {
  const { total, character, hobby, lifestyle, zodiac } = harmonyOf(viewer, member);
  const user = (one: Member) => ({
    thumbnail: portraitUrl(viewer, one, 140),
    name: one.name,
    age: String(ageOf(one)),
  });
  const signs = (one: Member) => {
    const sun = inLanguage(viewer.language, zodiacOf(one).text);
    return { sun, moon: sun };
  };
  const scale = (axis: CharacterAxis): HarmonyScale => ({
    me: (leaning(viewer, axis) - 50) * 2,
    them: (leaning(member, axis) - 50) * 2,
  });
  return {
    summary: {
      zodiac: atLeastNone(zodiac),
      character: atLeastNone(character),
      hobby: atLeastNone(hobby),
      lifestyle: atLeastNone(lifestyle),
      total: atLeastNone(total),
    },
    users: { me: user(viewer), them: user(member) },
    zodiac: { me: signs(viewer), others: signs(member), paragraphs: zodiacParagraphs },
    life_style: traitsOfBoth(viewer, member, 'character_general'),
    hobbies: traitsOfBoth(viewer, member, 'hobbies'),
    character: {
      social_relations: scale('e'),
      data_collection: scale('s'),
      decision_making: scale('t'),
      evaluation: scale('j'),
      paragraphs: characterParagraphs,
    },
  };
}

const brief: Record<CharacterAxis, [first: string, second: string]> = {
  e: ['Sakin', 'Sosyal'],
  s: ['Gerçekçi', 'Hayalperest'],
  t: ['Mantıklı', 'Duyarlı'],
  j: ['Planlı', 'Esnek'],
};

export function personalityReport(viewer: Member): PersonalityReportAnswer {
  return {
    data_percentage_values: {
      e_percentage_value: leaning(viewer, 'e'),
      s_percentage_value: leaning(viewer, 's'),
      t_percentage_value: leaning(viewer, 't'),
      j_percentage_value: leaning(viewer, 'j'),
    },
    data_text_values: {
      your_detailed_personality_report_text:
        'Çevrendekiler sana güvenir, çünkü söylediğinle yaptığın birbirini tutar. Yeni bir ortamda önce biraz izler, sonra içtenliğinle kendini sevdirirsin. Zor zamanlarda sakin kalman yakınlarına güç verir.',
      your_potential_match_personality_text:
        'Duygularını açıkça konuşabilen, sabırlı ve gülmeyi seven biriyle uzun ve huzurlu bir ilişki kurabilirsin. Birlikte vakit geçirmek kadar, ikinizin de kendine vakit ayırabilmesi sizi mutlu eder.',
      personality_in_brief: axes.map((axis) => brief[axis][leaning(viewer, axis) >= 50 ? 0 : 1]),
    },
  };
}
