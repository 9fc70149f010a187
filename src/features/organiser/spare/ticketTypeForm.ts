import * as v from 'valibot';
import { pickerText } from '#/core/dateTimeUtils';
import type { TicketTypeDTO, TicketTypeFormValues } from '#/features/events/types';
import type { Translate } from '#/i18n';
import { getBanner } from '../banner';
import { countOf } from '../count';
import { getMemberAccess } from '../memberAccess';
import {
  filledForm,
  getDynamicInfoDefaultValues,
  getDynamicInfoValidationSchema,
  type QuestionItem,
} from '../questions/questionForm';
import { type FormOf, rule } from '../rule';
import {
  newTicketTerms,
  storedDate,
  type TicketLimits,
  ticketTermsFields,
  ticketTermsRules,
  typedNumber,
} from '../tickets/ticketTerms';

/** A ticket type of the first generation travels together with its questions. */
const typeFields = {
  ...ticketTermsFields,
  addTicketForm: v.boolean(),
  ticketFormDescription: v.string(),
  questions: v.array(v.custom<QuestionItem>(Boolean)),
};

export type TicketTypeForm = FormOf<typeof typeFields>;

/** Without a record the form is for a new type. */
export function getTicketDefaultValues({ ticket }: { ticket?: Partial<TicketTypeDTO> } = {}): TicketTypeForm {
  const { onlyForMembershipOffers = [], onlyForZelClubs } = ticket ?? {};
  const questions = getDynamicInfoDefaultValues(ticket);
  const choices = {
    ...getBanner(ticket),
    ...getMemberAccess({
      hasOnlyForMembershipOffers: onlyForMembershipOffers.length > 0,
      onlyForMembershipOffers,
      onlyForZelClubs,
    }),
    ...questions,
    addTicketForm: questions.questions.length > 0,
  };
  if (!ticket) return { ...newTicketTerms, ...choices };
  return {
    ...choices,
    name: ticket.name ?? '',
    description: ticket.description ?? '',
    ticketIsFree: !ticket.ticketHasAPrice,
    ticketPrice: String(Math.trunc(ticket.ticketPrice ?? 0)),
    ticketTypeType: ticket.ticketTypeType === 'FIXED',
    totalNumberOfTickets: typedNumber(ticket.totalNumberOfTickets),
    maxTicketsPerUser: typedNumber(ticket.maxTicketsPerUser),
    ticketDate: storedDate(ticket.ticketDate),
    ticketEndDate: storedDate(ticket.ticketEndDate),
    ticketCodeNeeded: ticket.ticketCodeNeeded ?? false,
    ticketCode: ticket.ticketCode ?? '',
  };
}

export function getTicketValidationSchema(t: Translate, limits: TicketLimits = {}) {
  const form = getDynamicInfoValidationSchema(t);
  const words = { message: () => t('general.inputError.required') };
  return v.pipe(
    v.object(typeFields),
    ...ticketTermsRules<TicketTypeForm>(t, limits),
    // What is hidden holds nothing up.
    v.rawCheck<TicketTypeForm>(({ dataset, addIssue }) => {
      if (!dataset.typed || !dataset.value.addTicketForm) return;
      for (const { message, path } of v.safeParse(form, dataset.value, words).issues ?? []) addIssue({ message, path });
    }),
    rule<TicketTypeForm>(
      'ticketFormDescription',
      ({ addTicketForm, ticketFormDescription }) => !addTicketForm || ticketFormDescription.trim() !== '',
    ),
  );
}

interface Filled {
  values: TicketTypeForm;
  /** What is changed: dates that were left alone go back as they came. */
  ticket?: Partial<TicketTypeDTO>;
}

export function formatTicketValues({ values, ticket }: Filled): TicketTypeFormValues {
  const isFixed = values.ticketTypeType;
  return {
    name: values.name,
    description: values.description,
    ticketTypeType: isFixed ? 'FIXED' : 'FLOATING',
    totalNumberOfTickets: isFixed ? countOf(values.totalNumberOfTickets) : 0,
    maxTicketsPerUser: countOf(values.maxTicketsPerUser),
    ticketDate: pickerText(values.ticketDate, ticket?.ticketDate),
    ticketEndDate: pickerText(values.ticketEndDate, ticket?.ticketEndDate),
    ticketHasAPrice: !values.ticketIsFree,
    ticketPrice: values.ticketPrice,
    ticketCodeNeeded: values.ticketCodeNeeded,
    ticketCode: values.ticketCodeNeeded ? values.ticketCode.toUpperCase() : '',
    hasCustomStripe: values.hasCustomStripe,
    stripeText: values.stripeText,
    stripeColor: values.hasCustomStripe ? values.stripeColor[0] : '',
    onlyForMembershipOffers: values.onlyForMembers ? values.onlyForMembershipOffers : [],
    dynamicInfo: values.addTicketForm ? filledForm(values) : null,
  };
}
