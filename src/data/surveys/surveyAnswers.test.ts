import { expect, test } from 'vitest';
import { getAnswerItems, isSettled, keepOffered, type SurveyAnswer } from './surveyAnswers';

test.each<
  [type: string, isRequired: boolean, answer: SurveyAnswer | undefined, isSettled: boolean]
>([
  ['nps', true, undefined, false],
  ['nps', true, 0, true],
  ['nps', false, undefined, true],
  ['multiple_choice', true, [], true],
  ['open_text', false, undefined, false],
  ['open_text', false, ' \n', false],
  ['open_text', true, ' a', true],
])(
  'a question of type %s (required: %j) with the answer %j allows the next question: %j',
  (question_type, is_required, answer, expected) => {
    const question = { id: 1, title_i18n: '', question_type, metadata: { is_required } };
    expect(isSettled(question, answer)).toBe(expected);
  },
);

test('only answered questions are sent, in the order of their ids', () => {
  expect(getAnswerItems('12', { 7: 0, 5: 'agree', 6: '', 10: [] })).toEqual([
    { survey_question_id: 5, value: 'agree', survey_id: 12 },
    { survey_question_id: 7, value: 0, survey_id: 12 },
    { survey_question_id: 10, value: [], survey_id: 12 },
  ]);
});

test('choices that a question no longer offers are given up, other answers are not', () => {
  const options = [{ value_i18n: 'تدريب' }, { value_i18n: 4 }];
  const questions = ['single_choice', 'multiple_choice', 'multiple_choice', 'open_text', 'nps'].map(
    (question_type, id) => ({ id, title_i18n: '', question_type, metadata: { options } }),
  );
  const answers = { 0: 'Training', 1: ['Training', 'تدريب', '4'], 2: ['Training'], 3: 'Tea', 4: 0 };
  expect(keepOffered(questions, answers)).toEqual({ 1: ['تدريب', '4'], 3: 'Tea', 4: 0 });
});
