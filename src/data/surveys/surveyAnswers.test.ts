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

const ask = (...options: (string | number)[]) =>
  ['single_choice', 'multiple_choice', 'multiple_choice', 'open_text', 'nps'].map(
    (question_type, id) => ({
      id,
      title_i18n: '',
      question_type,
      metadata: { options: options.map((value_i18n) => ({ value_i18n })) },
    }),
  );

test('choices that a question no longer offers are given up, other answers are not', () => {
  const answers = {
    0: 'Training',
    1: ['Training', 'Sports', '4'],
    2: ['Training'],
    3: 'Tea',
    4: 0,
  };
  expect(keepOffered(ask('Sports', 4), answers)).toEqual({ 1: ['Sports', '4'], 3: 'Tea', 4: 0 });
});

test('choices that were made in another language are translated', () => {
  const answers = { 0: 'Sports', 1: ['Sports', 'Training'], 2: [], 3: 'Sports' };
  const arabic = ask('تدريب', 'رياضة');
  expect(keepOffered(arabic, answers, ask('Training', 'Sports'))).toEqual({
    0: 'رياضة',
    1: ['رياضة', 'تدريب'],
    2: [],
    3: 'Sports',
  });
  // Which option of the new list was meant can't be known.
  expect(keepOffered(arabic, { 0: 'Sports' }, ask('Sports'))).toEqual({});
});
