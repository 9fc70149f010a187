import * as v from 'valibot';
import { ask } from '#/core/requests/ask';
import { getState } from '#/core/store';
import { t } from '#/i18n';
import { ZelProductActions } from '../actions';
import type {
  AnswerDTO,
  LoadedOrderForm,
  OrderDTO,
  OrderForm,
  QuestionDTO,
  SubmittedAnswers,
  TicketAnswer,
} from '../types';

/** One question to the holder of one ticket, with its answer so far. */
export interface QuestionEntry extends TicketAnswer, Pick<QuestionDTO, 'questionType' | 'mandatory'> {
  userProductId: number;
}

export interface TicketFormValues {
  questions: QuestionEntry[];
}

const KNOWN_TYPES: string[] = ['STRING', 'ONE_CHOICE', 'MULTI_CHOICE'] satisfies QuestionDTO['questionType'][];

/** Questions that this version of the app can't put hold up no purchase. */
export const askable = (questions: QuestionDTO[] = []) =>
  questions.filter(({ questionType }) => KNOWN_TYPES.includes(questionType));

/** An order's lines whose tickets ask something. */
const formsOfOrder = ({ orderItems = [] }: Partial<OrderDTO>): OrderForm[] =>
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

/** The questions of all tickets, each with what has been answered to it before, on the way to the cart or at the till. */
export const entriesOf = (
  sections: LoadedOrderForm[],
  answers: TicketAnswer[] = [],
  orderId?: number,
): QuestionEntry[] =>
  sections.flatMap(({ data }) =>
    data.flatMap(({ userProductId, dynamicInfo: { dynamicInfoId, questions } }, place) =>
      askable(questions).map(({ questionId, questionType, mandatory }) => {
        const answer = answers.find(
          (given) =>
            given.dynamicInfoId === dynamicInfoId &&
            given.place === place &&
            given.questionId === questionId &&
            (given.orderId ?? orderId) === orderId,
        );
        return {
          dynamicInfoId,
          userProductId,
          place,
          questionId,
          questionType,
          mandatory,
          questionValue: answer?.questionValue ?? (questionType === 'STRING' ? '' : []),
        };
      }),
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
