/*
 * Keeps the surveys of a world, shows one to a person and takes that person's answers. A survey
 * has to be published before it can be found. Answers are checked against their questions and then
 * dropped: what stays is the note that this person answered this survey, which surveyRecord
 * reports and answerSurvey uses to turn down a second try.
 */
import { now } from './clock.ts';
import type { Person } from './people.ts';
import { Misuse, notFound, refuse } from './Refusal.ts';
import { type World, worldState } from './World.ts';
import { type Words, words } from './words.ts';

type Question = {
  id: number;
  title: Words;
  type: 'open_text' | 'rating' | 'nps' | 'single_choice' | 'multiple_choice';
  isRequired?: boolean;
  options?: Words[];
};

export type Survey = {
  id: number;
  title: Words;
  /**
   * Null means that no date ends the survey; isClosed still can.
   */
  endsAt: string | null;
  isClosed?: boolean;
  questions: Question[];
};

export type SurveyAnswer = { survey_question_id: number; value: unknown; survey_id: number };

/**
 * The answers hold who answered which survey, not what they said.
 */
type Surveys = { all: Survey[]; answers: { personId: number; surveyId: number }[] };
const getSurveys = worldState((): Surveys => ({ all: [], answers: [] }));

export const publishSurvey = (world: World, survey: Survey) => getSurveys(world).all.push(survey);

const findSurvey = (world: World, id: number): Survey =>
  getSurveys(world).all.find((survey) => survey.id === id) ?? notFound();

const hasAnswered = (world: World, person: Person, id: number) =>
  getSurveys(world).answers.some(
    ({ personId, surveyId }) => personId === person.id && surveyId === id,
  );

/**
 * Either the flag or a past end is enough. A survey that ends exactly now is still open.
 */
const isOver = (world: World, { isClosed, endsAt }: Survey) =>
  Boolean(isClosed || (endsAt && Date.parse(endsAt) < now(world)));

export function surveyRecord(world: World, person: Person, id: number) {
  const survey = findSurvey(world, id);
  return {
    survey_details: { id, title_i18n: survey.title, ended_at: survey.endsAt },
    survey_questions: survey.questions.map(({ id, title, type, isRequired = false, options }) => ({
      id,
      title_i18n: title,
      question_type: type,
      metadata: {
        is_required: isRequired,
        options: options?.map((option) => ({ value_i18n: option })),
      },
    })),
    is_submitted: hasAnswered(world, person, id),
    is_closed: isOver(world, survey),
  };
}

const RATINGS = ['strongly_disagree', 'disagree', 'neutral', 'agree', 'strongly_agree'];

function suits({ type, options = [] }: Question, value: unknown): boolean {
  // A choice counts in either language, since the client sends the text of an option rather than
  // an id.
  const isOffered = (choice: unknown) =>
    options.some(({ en, ar }) => choice === en || choice === ar);
  switch (type) {
    case 'open_text':
      return typeof value === 'string' && value !== '';
    case 'rating':
      return RATINGS.includes(String(value));
    case 'nps':
      // Whole numbers from 0 to 10. The text "7" fails, as isInteger doesn't convert.
      return Number.isInteger(value) && Number(value) >= 0 && Number(value) <= 10;
    case 'single_choice':
      return isOffered(value);
    case 'multiple_choice':
      // One value that isn't offered spoils the whole list.
      return Array.isArray(value) && value.every(isOffered);
  }
}

/** Takes all answers to one survey at once, and only once. */
export function answerSurvey(world: World, person: Person, answers: SurveyAnswer[]) {
  const id = answers[0]?.survey_id;
  // Without any answer, the call doesn't say which survey is meant.
  if (id === undefined) return;
  // The survey is taken from the first answer, so the others must name the same one.
  if (answers.some(({ survey_id }) => survey_id !== id))
    throw new Misuse('The answers must be those to one survey');
  // All checks come before anything is stored, so a failed call leaves the person free to try
  // again.
  const survey = findSurvey(world, id);
  if (isOver(world, survey)) refuse(words('This survey is closed.', 'تم إغلاق هذا الاستبيان.'));
  if (hasAnswered(world, person, id))
    refuse(words('You have answered this survey.', 'لقد أجبت عن هذا الاستبيان.'));
  for (const { survey_question_id, value } of answers) {
    const question = survey.questions.find((candidate) => candidate.id === survey_question_id);
    // Covers both an unknown question and a value that doesn't fit its type.
    if (!question || !suits(question, value))
      throw new Misuse(`${JSON.stringify(value)} is no answer to question ${survey_question_id}`);
  }
  // Optional questions may be left out; a required one must appear among these ids.
  const given = answers.map(({ survey_question_id }) => survey_question_id);
  if (survey.questions.some((question) => question.isRequired && !given.includes(question.id)))
    refuse(words('Please answer all questions.', 'يرجى الإجابة عن جميع الأسئلة.'));
  // From here on hasAnswered is true for this person and survey.
  getSurveys(world).answers.push({ personId: person.id, surveyId: id });
}
