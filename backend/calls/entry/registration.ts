/*
 * Runs the sign-up questionnaire one question at a time and stores profile answers, both during
 * sign-up and afterwards. A member's `registration` holds the field of the open question, or
 * 'done'; the reading calls turn that field into a place in registrationQuestions and build a
 * record for it in the member's language. The PUT on `me` has check refuse bad input first, lets
 * save change the member, then moves `registration` on and answers with the next question. Check
 * has to come before save, because save writes straight into the member and undoes nothing.
 */
import type {
  AboutDetailQuestion,
  AnswerValue,
  CharacterAnalysisQuestion,
  DistrictCityAnswer,
  NextQuestionAnswer,
  PreviousQuestionAnswer,
  ProfileUpdateAnswer,
  QuestionRecord,
  SingleQuestionAnswer,
} from '../../../src/api/records';
import { type Calls, Refusal } from '../../callTable';
import { ageOf } from '../../world/facts/answers';
import { citiesOf, countriesIn, districtsOf, findDistrict, turkey } from '../../world/facts/places';
import { inLanguage } from '../../world/language';
import { receive } from '../../world/life/happenings';
import { endMembership } from '../../world/members';
import { aboutDetailQuestions } from '../../world/questions/aboutDetail';
import { characterQuestions } from '../../world/questions/character';
import type { Question } from '../../world/questions/question';
import { findQuestion } from '../../world/questions/questions';
import { registrationQuestions } from '../../world/questions/signUp';
import type { Answers, Member, World } from '../../world/world';
import { contactOf, findByContact, isAbandoned, newPassword } from './contacts';

/** Where the wheels of an unanswered question stand. */
const startValues: Answers = {
  birthday_day: 1,
  birthday_month: 0,
  birthday_year: 1995,
  country_id: turkey,
  height: 170,
  weight: 70,
};

/**
 * Name, gender and contact live on the member itself, so they are laid over the stored answers to
 * be looked up by field like the rest. The result is an array whatever the question: a stored
 * height of 182 gives [182], an unanswered height gives [170] from the start values, and a field
 * with neither gives [].
 */
function currentAnswer(member: Member, field: string): AnswerValue[] {
  const kept: Answers = {
    ...member.answers,
    name: member.name,
    gender: member.gender,
    email_or_phone_number: member.email || member.phone,
  };
  // Because of `??` a stored 0, such as gender 0, counts as an answer and isn't replaced by a
  // start value. Start values are merely shown; nothing here writes them to the member.
  const answer = kept[field] ?? startValues[field];
  if (answer === undefined || answer === '') return [];
  return Array.isArray(answer) ? answer : [answer];
}

/**
 * Calls itself for the sub-questions, so a compound question such as a birthday carries complete
 * records for its parts. A question that isn't itself in registrationQuestions gets -1 from
 * indexOf and therefore no back button, just like the first one at 0.
 */
function questionRecord(member: Member, question: Question): QuestionRecord {
  const { language } = member;
  const isPlace = question.field === 'district_id';
  // A member who hasn't chosen a country yet gets the start value here, so the city and district
  // lists are those of `turkey` until an answer is stored.
  const country = Number(currentAnswer(member, 'country_id')[0]);
  return {
    field_name: question.field,
    field_type: question.type,
    question_text: inLanguage(language, question.title),
    question_detail: inLanguage(language, question.detail),
    show_back_button: registrationQuestions.indexOf(question) > 0,
    pre_selected_answer: currentAnswer(member, question.field),
    answers: question.options.map(({ value, text, icon }) => ({
      value,
      text_value: inLanguage(language, text),
      image_keyword: icon,
    })),
    sub_question: question.subQuestions.map((part) => questionRecord(member, part)),
    answers_country: isPlace ? countriesIn(language) : [],
    answers_city: isPlace ? citiesOf(country) : [],
    answers_district: isPlace ? districtsOf(country) : [],
  };
}

/**
 * Counts the questions before this one and not the one being shown: with 8 questions, index 0
 * gives 0 and index 2 gives 25.
 */
const percentBefore = (index: number) => Math.round((100 * index) / registrationQuestions.length);

/**
 * Gives -1 when no question has the field, which questionAt then treats as the first place.
 */
const placeOf = (field: string | undefined) =>
  registrationQuestions.findIndex((question) => question.field === field);

/** The question at a place, or the first one when there is none. */
function questionAt(member: Member, place: number) {
  // A place of -1 or one past the end finds nothing in the list and becomes 0, so the percentage
  // is worked out from the question really shown and not from the place asked for.
  const index = registrationQuestions[place] ? place : 0;
  const question = registrationQuestions[index];
  // Reached only when the list is empty. That is a mistake in the setup and not in what a member
  // sent, hence a plain Error instead of a Refusal.
  if (!question) throw new Error('There are no questions');
  return { question: questionRecord(member, question), percent_complete: percentBefore(index) };
}

/**
 * The condition is what must hold, not what is wrong. The texts go in the order Turkish, English,
 * German, which every other Refusal in these calls keeps as well.
 */
function refuseUnless(isFine: boolean, turkish: string, english: string, german: string) {
  if (!isFine) throw new Refusal([turkish, english, german]);
}

/** What no member may be saved with, at registration or later. */
function check(world: World, member: Member, given: Record<string, unknown>) {
  const { email_or_phone_number: contact, password, name, district_id } = given;
  // Undefined means that the field wasn't sent. An update may carry a single field, so each test
  // here has to let missing ones pass.
  if (contact !== undefined) {
    contactOf(contact);
    const owner = findByContact(world, contact);
    // Members may send their own contact again. An abandoned owner is let through too, and save
    // then ends that membership before the contact is given to this member.
    refuseUnless(
      !owner || owner === member || isAbandoned(owner),
      'Bu adres veya numara başka bir üyeye ait.',
      'This address or number belongs to another member.',
      'Diese Adresse oder Nummer gehört einem anderen Mitglied.',
    );
  }
  if (password !== undefined) {
    newPassword(password);
    // Members who are done can change their password without agreeing again. During sign-up the
    // agreement must come in the same update as the password and be the number 1; true or '1' is
    // refused.
    refuseUnless(
      member.registration === 'done' || given.agreetoterms === 1,
      'Devam etmek için üyelik sözleşmesini kabul etmelisin.',
      'Please accept the membership agreement to continue.',
      'Bitte akzeptieren Sie den Mitgliedsvertrag, um fortzufahren.',
    );
  }
  // A name of nothing but spaces is refused, since save trims it and would store an empty one.
  refuseUnless(
    name === undefined || String(name).trim() !== '',
    'Adını yazar mısın?',
    'Please enter your name.',
    'Bitte geben Sie Ihren Namen ein.',
  );
  // A district that is sent has to be a known one, because save takes the city and the country
  // from it.
  refuseUnless(
    district_id === undefined || findDistrict(Number(district_id)) !== undefined,
    'Lütfen yaşadığın ilçeyi seç.',
    'Please choose your district.',
    'Bitte wählen Sie Ihren Bezirk.',
  );
  // The age is worked out on a copy with the new answers laid over the stored ones, so a refused
  // birthday leaves the member untouched. Exactly 18 is enough.
  refuseUnless(
    given.birthday_year === undefined ||
      ageOf({ ...member, answers: { ...member.answers, ...(given as Answers) } }) >= 18,
    'Velvano’ya üye olmak için 18 yaşını doldurmuş olmalısın.',
    'You must be at least 18 to join Velvano.',
    'Bei Velvano können Sie ab 18 Jahren Mitglied werden.',
  );
}

function save(world: World, member: Member, given: Record<string, unknown>) {
  // Whatever isn't picked out by name here is stored as an answer under its own field.
  // `agreetoterms` is picked out without being used, which keeps it from ending up among the
  // answers.
  const { email_or_phone_number, password, name, gender, agreetoterms, ...answers } = given;
  if (email_or_phone_number !== undefined) {
    // An earlier attempt that came no further than this address gives it up.
    const owner = findByContact(world, email_or_phone_number);
    // After check this other owner can only be an abandoned one. The membership ends before the
    // contact is assigned, so two members don't hold the same contact.
    if (owner && owner !== member) endMembership(world, owner.id);
    Object.assign(member, contactOf(email_or_phone_number));
  }
  if (password !== undefined) member.password = String(password);
  if (name !== undefined) member.name = String(name).trim();
  // Gender is kept as 0 or 1: '0' and 0 become 0, and any value that doesn't convert to 0 becomes
  // 1.
  if (gender !== undefined) member.gender = Number(gender) === 0 ? 0 : 1;
  Object.assign(member.answers, answers);
  // Read from the merged answers, so this has to follow the assignment above. The district
  // decides: if an update sends just a country while a known district is stored, city and country
  // are set back to those of the district.
  const district = findDistrict(Number(member.answers.district_id));
  if (district)
    Object.assign(member.answers, { city_id: district.city_id, country_id: district.country_id });
}

/** The place after the question just answered; the open one's again when it got no answer. */
function nextPlace(member: Member, given: Record<string, unknown>): number {
  // A screen may answer several questions at once, so the last one counts: fields at places 2 and
  // 3 lead to place 4. It is enough that the field is present, whatever its value. Answering the
  // final question gives the length of the list, a place without a question.
  const answered = registrationQuestions.findLastIndex(({ field }) => field in given);
  return answered < 0 ? placeOf(member.registration) : answered + 1;
}

export function addRegistration(calls: Calls) {
  calls.get('questions/registration/first', ({ viewer }) => {
    const { question, percent_complete } = questionAt(viewer, placeOf(viewer.registration));
    const data: NextQuestionAnswer = { next_question: question, percent_complete };
    return { data };
  });

  calls.get('questions/registration/previous', ({ viewer, query }) => {
    // For the first question this is -1 and for an unknown field -2; questionAt answers both with
    // the first question.
    const before = placeOf(query.current_field_name) - 1;
    const { question, percent_complete } = questionAt(viewer, before);
    const data: PreviousQuestionAnswer = { previous_question: question, percent_complete };
    return { data };
  });

  calls.get('questions/registration/single', ({ viewer, query }) => {
    const question = findQuestion(query.field_name ?? '');
    // An unknown field is refused here, whereas the two calls above fall back to the first
    // question.
    if (!question)
      throw new Refusal([
        'Bu soru bulunamadı.',
        'This question couldn’t be found.',
        'Diese Frage wurde nicht gefunden.',
      ]);
    const data: SingleQuestionAnswer = { question: questionRecord(viewer, question) };
    return { data };
  });

  calls.put('me', ({ world, viewer, body }) => {
    const given = (body.profile_parameters ?? {}) as Record<string, unknown>;
    check(world, viewer, given);
    save(world, viewer, given);
    // Later profile edits end here. Without this return they would go on to nextPlace and could
    // reopen the questionnaire of a member who has finished it.
    if (viewer.registration === 'done') return {};
    const next = nextPlace(viewer, given);
    // A place past the last question has no field, and that is what turns the registration to
    // 'done'.
    viewer.registration = registrationQuestions[next]?.field ?? 'done';
    if (viewer.registration === 'done') {
      // Runs once per member, at the step from the last question to 'done', because later updates
      // return above.
      receive(world, viewer);
      return { data: { move_to_picture_upload: true } };
    }
    // Built after save, so the record already reflects the answers just given, for example a new
    // country in the place lists.
    const { question, percent_complete } = questionAt(viewer, next);
    const data: ProfileUpdateAnswer = { next_question: question, percent_complete };
    return { data };
  });

  calls.get('countries/:id/district_city', ({ params }) => {
    const country = Number(params.id);
    const data: DistrictCityAnswer = {
      full_city_list: citiesOf(country),
      full_district_list: districtsOf(country),
    };
    return { data };
  });

  calls.get('questions/about_detail', ({ viewer }) => {
    // These answers are free text, so a missing one is sent as an empty string.
    const items: AboutDetailQuestion[] = aboutDetailQuestions.map(({ field, title, detail }) => ({
      field_name: field,
      field_type: 'textarea',
      question_text: inLanguage(viewer.language, title),
      question_detail: inLanguage(viewer.language, detail),
      answer_value: String(viewer.answers[field] ?? ''),
    }));
    return { items };
  });

  calls.get('questions/character_analysis', ({ viewer }) => {
    // The record has room for one value, so the first entry of currentAnswer is taken, and 0
    // stands for a question not answered yet.
    const items: CharacterAnalysisQuestion[] = characterQuestions.map((question) => ({
      field_name: question.field,
      question_text: inLanguage(viewer.language, question.title),
      answers: question.options.map(({ value, text }) => ({
        value,
        text_value: inLanguage(viewer.language, text),
      })),
      answer_value: currentAnswer(viewer, question.field)[0] ?? 0,
    }));
    return { items };
  });
}
