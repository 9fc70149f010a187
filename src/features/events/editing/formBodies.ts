/*
 * Builds the bodies of requests for events and ticket types. An event, already shaped by
 * formatEventValues, becomes form data; a ticket type stays a plain object, with its questions
 * converted by buildTicketFormBody.
 */
import { formOf } from '#/core/requests/formOf';
import { priceOf } from '#/features/organiser/price';
import type { TicketTypeFormValues } from '../types';
import type { EventFormValues } from './eventForm';

/**
 * Fields are named one by one, so a new form value is not sent until it is added here. A null
 * image is passed as undefined.
 */
export const buildEventFormData = ({ image, ...values }: EventFormValues) =>
  formOf<keyof EventFormValues>({
    name: values.name,
    eventDate: values.eventDate,
    visible: values.visible,
    ticketsHandledByZeltora: values.ticketsHandledByZeltora,
    hobbyIds: values.hobbyIds,
    promoterIds: values.promoterIds,
    additionalZelClubIds: values.additionalZelClubIds,
    additionalCompanyIds: values.additionalCompanyIds,
    totalNumberOfTickets: values.totalNumberOfTickets,
    description: values.description,
    eventPlaceDescription: values.eventPlaceDescription,
    eventEndDate: values.eventEndDate,
    image: image || undefined,
  });

/**
 * Questions of other types are sent without a choices key, even if they hold some.
 */
const WITH_CHOICES = ['ONE_CHOICE', 'MULTI_CHOICE'];

/**
 * Positions follow the array from 1, so the third question gets 3.
 */
export const buildTicketFormBody = ({
  description,
  questions = [],
}: NonNullable<TicketTypeFormValues['dynamicInfo']>) => ({
  description,
  questions: questions.map(({ questionText, questionType, mandatory, choices = [] }, index) => ({
    questionText,
    questionType,
    mandatory,
    position: index + 1,
    ...(WITH_CHOICES.includes(questionType) && { choices: choices.map((value) => ({ value })) }),
  })),
});

/**
 * An empty offer list and an unused price leave their keys out, while missing dynamicInfo is sent
 * as null. Offers [4, 9] become two objects with one id each.
 */
export function buildTicketTypeBody({
  ticketPrice,
  onlyForMembershipOffers,
  dynamicInfo,
  ...values
}: TicketTypeFormValues) {
  return {
    ...values,
    ...(onlyForMembershipOffers?.length && {
      onlyForMembershipOffers: onlyForMembershipOffers.map((membershipOfferId) => ({ membershipOfferId })),
    }),
    ...(values.ticketHasAPrice && { ticketPrice: priceOf(String(ticketPrice)) }),
    dynamicInfo: dynamicInfo ? buildTicketFormBody(dynamicInfo) : null,
  };
}
