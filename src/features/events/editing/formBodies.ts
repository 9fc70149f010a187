import { priceOf } from '#/features/organiser/price';
import { appendPicture } from '#/platform/pictures/upload';
import type { TicketTypeFormValues } from '../types';
import type { EventFormValues } from './eventForm';

/** The service reads the parts in this order. */
export async function buildEventFormData({ image, ...values }: EventFormValues) {
  const form = new FormData();
  const parts: Record<keyof typeof values, unknown> = {
    name: values.name,
    eventDate: values.eventDate,
    visible: values.visible,
    ticketsHandledByZeltora: values.ticketsHandledByZeltora,
    hobbyIds: values.hobbyIds.join(','),
    promoterIds: values.promoterIds.join(','),
    additionalZelClubIds: values.additionalZelClubIds.join(','),
    additionalCompanyIds: values.additionalCompanyIds.join(','),
    totalNumberOfTickets: values.totalNumberOfTickets,
    description: values.description,
    eventPlaceDescription: values.eventPlaceDescription,
    eventEndDate: values.eventEndDate,
  };
  for (const [name, value] of Object.entries(parts)) form.append(name, String(value));
  if (image && 'name' in image) await appendPicture(form, 'image', image);
  return form;
}

const WITH_CHOICES = ['ONE_CHOICE', 'MULTI_CHOICE'];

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
