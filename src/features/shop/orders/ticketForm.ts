import * as v from 'valibot';
import { ask } from '#/core/ask';
import { getState } from '#/core/store';
import { t } from '#/i18n';
import { ZelProductActions } from '../actions';
import type { AnswerDTO, LoadedOrderForm, OrderDTO, OrderForm, QuestionDTO, SubmittedAnswers } from '../types';

/** One question to the holder of one ticket, with its answer so far: a text, or the ids of what was chosen. */
export interface QuestionEntry extends Pick<QuestionDTO, 'questionId' | 'questionType' | 'mandatory'> {
  dynamicInfoId: number;
  userProductId: number;
  questionValue: string | number[];
}

export interface TicketFormValues {
  questions: QuestionEntry[];
}

const KNOWN_TYPES: string[] = ['STRING', 'ONE_CHOICE', 'MULTI_CHOICE'] satisfies QuestionDTO['questionType'][];

/** Questions that this version of the app can't put hold up no purchase. */
export const askable = (questions: QuestionDTO[] = []) =>
  questions.filter(({ questionType }) => KNOWN_TYPES.includes(questionType));

/** An order's lines whose tickets ask something. */
export const formsOfOrder = ({ orderItems = [] }: Partial<OrderDTO>): OrderForm[] =>
  orderItems.flatMap(({ productOffer, userProducts = [] }) => {
    const dynamicInfoId = productOffer?.dynamicInfo?.dynamicInfoId;
    if (!dynamicInfoId) return [];
    const { label, productBase, productOfferId } = productOffer;
    return {
      dynamicInfoId,
      userProductIds: userProducts.map(({ userProductId }) => userProductId),
      entity: {
        entityName: label,
        entityType: productBase?.productType,
        entityLogoUrl: productBase?.image?.default,
        entityId: productOfferId,
      },
    };
  });

/** What is asked about each ticket of an order. */
export async function loadOrderForms(orderId: number) {
  const forms = formsOfOrder(getState().productOrder.items[orderId] ?? {});
  // Lists of orders tell the lines, but not the single tickets.
  const isWhole = forms.length > 0 && forms.every(({ userProductIds }) => userProductIds.length > 0);
  const dynamicInfoIds = isWhole
    ? forms
    : formsOfOrder((await ask(ZelProductActions.onGetOrderRequest, { orderId })) ?? {});
  return (await ask(ZelProductActions.onGetOrderDynamicInfoRequest, { dynamicInfoIds })) ?? [];
}

export const entriesOf = (sections: LoadedOrderForm[]): QuestionEntry[] =>
  sections.flatMap(({ data }) =>
    data.flatMap(({ userProductId, dynamicInfo: { dynamicInfoId, questions } }) =>
      askable(questions).map(({ questionId, questionType, mandatory }) => ({
        dynamicInfoId,
        userProductId,
        questionId,
        questionType,
        mandatory,
        questionValue: questionType === 'STRING' ? '' : [],
      })),
    ),
  );

const isAnswered = ({ questionValue }: { questionValue: string | number[] }) =>
  (typeof questionValue === 'string' ? questionValue.trim() : questionValue).length > 0;

const entry = v.pipe(
  v.looseObject({ mandatory: v.nullish(v.boolean()), questionValue: v.union([v.string(), v.array(v.number())]) }),
  v.forward(
    v.check(
      (value) => !value.mandatory || isAnswered(value),
      () => t('general.inputError.required'),
    ),
    ['questionValue'],
  ),
);

export const ticketFormSchema = v.object({ questions: v.array(entry) });

const answerOf = ({ questionId, questionValue }: QuestionEntry): AnswerDTO =>
  typeof questionValue === 'string'
    ? { question: { questionId }, textAnswer: questionValue }
    : { question: { questionId }, choiceAnswers: questionValue.map((choiceId) => ({ choiceId })) };

/** The answers as the service takes them, ticket by ticket. */
export function submittedAnswers({ questions }: TicketFormValues): SubmittedAnswers[] {
  const tickets = new Map<number, SubmittedAnswers>();
  for (const question of questions) {
    const { userProductId, dynamicInfoId } = question;
    const ticket = tickets.get(userProductId) ?? {
      userProductId,
      studentDynamicInfo: { dynamicInfo: { dynamicInfoId }, answers: [] },
    };
    ticket.studentDynamicInfo.answers.push(answerOf(question));
    tickets.set(userProductId, ticket);
  }
  return [...tickets.values()];
}
