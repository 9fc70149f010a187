import * as v from 'valibot';
import { buildTicketFormBody } from '#/features/events/editing/formBodies';
import type { QuestionDTO } from '#/features/shop/types';
import type { Translate } from '#/i18n';
import { type FormOf, rule } from '../rule';

const questionFields = {
  /** What it asked when its form was opened tells which one it is: questions get another id with each save. */
  openedAs: v.optional(v.string()),
  questionText: v.pipe(v.string(), v.regex(/\S/)),
  /** At most one, as a choice holds it. */
  questionType: v.array(v.custom<QuestionDTO['questionType']>(Boolean)),
  mandatory: v.boolean(),
  /** Kept while the question is one for a text, and then not sent. */
  choices: v.array(v.string()),
};

export type QuestionItem = FormOf<typeof questionFields>;

/** What buyers are asked. */
export interface QuestionForm {
  ticketFormDescription: string;
  questions: QuestionItem[];
}

/** One that was added here gets the text by which it is known from its first save on. */
export const questionName = ({ openedAs, questionText }: QuestionItem) => openedAs ?? questionText;

export const newQuestion = (): QuestionItem => ({ questionText: '', questionType: [], mandatory: true, choices: [] });

/** As tickets of both generations have it. */
interface StoredForm {
  description?: string;
  questions?: { questionText?: string; questionType: string; mandatory?: boolean; choices?: { value: string }[] }[];
}

const textsOf = (form: StoredForm | null | undefined) =>
  (form?.questions ?? []).map(({ questionText = '' }) => questionText);

interface Source {
  dynamicInfo?: StoredForm | null;
  /** The same when its form was opened, if that is longer ago. */
  opened?: StoredForm | null;
}

/** Without a record the form is a new one. */
export function getDynamicInfoDefaultValues({ dynamicInfo, opened = dynamicInfo }: Source = {}): QuestionForm {
  const [now, before] = [textsOf(dynamicInfo), textsOf(opened)];
  /** A new text in the place of one that is gone is the same question, which somebody has reworded. */
  const isReworded = (text: string, index: number) =>
    now.length === before.length && !before.includes(text) && !now.includes(before[index]);
  return {
    ticketFormDescription: dynamicInfo?.description ?? '',
    questions: (dynamicInfo?.questions ?? []).map(({ questionType, mandatory = false, choices }, index) => ({
      openedAs: isReworded(now[index], index) ? before[index] : now[index],
      questionText: now[index],
      questionType: [questionType as QuestionDTO['questionType']],
      mandatory,
      choices: (choices ?? []).map(({ value }) => value),
    })),
  };
}

const questionItem = (t: Translate) => {
  const atLeastOne = t('general.inputError.minimumNumber', { count: 1 });
  return v.pipe(
    v.object({ ...questionFields, questionType: v.pipe(questionFields.questionType, v.minLength(1, atLeastOne)) }),
    rule<QuestionItem>(
      'choices',
      ({ questionType, choices }) => questionType[0] === 'STRING' || choices.length > 0,
      atLeastOne,
    ),
  );
};

export const getDynamicInfoValidationSchema = (t: Translate) =>
  v.pipe(
    v.object({
      ticketFormDescription: v.pipe(v.string(), v.regex(/\S/)),
      questions: v.array(questionItem(t)),
    }),
    rule<QuestionForm>('questions.root', ({ questions }) => questions.length > 0),
  );

export const filledForm = ({ ticketFormDescription: description, questions }: QuestionForm) => ({
  description,
  questions: questions.map(({ questionType: [questionType], ...question }) => ({ ...question, questionType })),
});

/** In the order in which they stand. A form is always sent whole, and takes the place of the one before. */
export const formatDynamicInfoValues = ({ values }: { values: QuestionForm }) =>
  buildTicketFormBody(filledForm(values));
