import * as v from 'valibot';
import type { LoadedOrderForm, QuestionDTO } from '../types';
import { entriesOf, submittedAnswers, ticketFormSchema } from './ticketForm';

const question = (questionId: number, questionType: string, mandatory: boolean) =>
  ({ questionId, questionType, mandatory }) as QuestionDTO;
const dynamicInfo = {
  dynamicInfoId: 5,
  questions: [
    question(1, 'STRING', true),
    question(2, 'MULTI_CHOICE', false),
    question(3, 'ONE_CHOICE', true),
    // Of a later version of the service: nobody can answer it here.
    question(4, 'DRAWING', true),
  ],
};
const sections: LoadedOrderForm[] = [
  {
    entity: { entityName: 'Sittning' },
    data: [
      { userProductId: 11, dynamicInfo },
      { userProductId: 12, dynamicInfo },
    ],
  },
];
const answered = (...values: (string | number[])[]) => ({
  questions: entriesOf(sections).map((entry, index) => ({
    ...entry,
    questionValue: values[index] ?? entry.questionValue,
  })),
});

test.each([
  ['nothing', answered(), ['questions.0', 'questions.2', 'questions.3', 'questions.5']],
  ['blanks', answered('  ', [], [7], 'ost', [], [8]), ['questions.0']],
  ['all that must be', answered('nötter', [], [7], 'ost', [], [8]), []],
])('who has answered %s', (_, values, missing) => {
  const { issues = [] } = v.safeParse(ticketFormSchema, values);
  expect(issues.map((issue) => v.getDotPath(issue))).toEqual(missing.map((path) => `${path}.questionValue`));
});

test('answers are sent ticket by ticket, as they were written', () => {
  expect(submittedAnswers(answered(' nötter ', [3, 4], [7], 'ost', [], [8]))).toEqual([
    {
      userProductId: 11,
      studentDynamicInfo: {
        dynamicInfo: { dynamicInfoId: 5 },
        answers: [
          { question: { questionId: 1 }, textAnswer: ' nötter ' },
          { question: { questionId: 2 }, choiceAnswers: [{ choiceId: 3 }, { choiceId: 4 }] },
          { question: { questionId: 3 }, choiceAnswers: [{ choiceId: 7 }] },
        ],
      },
    },
    {
      userProductId: 12,
      studentDynamicInfo: {
        dynamicInfo: { dynamicInfoId: 5 },
        answers: [
          { question: { questionId: 1 }, textAnswer: 'ost' },
          { question: { questionId: 2 }, choiceAnswers: [] },
          { question: { questionId: 3 }, choiceAnswers: [{ choiceId: 8 }] },
        ],
      },
    },
  ]);
});
