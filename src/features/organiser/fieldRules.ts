import type { FieldRules } from '#/core/layOver';
import { questionName } from './questions/questionForm';

/** Of all the organisers' forms. */
export const FIELD_RULES: FieldRules = {
  switches: {
    ticketPrice: 'ticketIsFree',
    price: 'productIsFree',
    totalNumberOfTickets: 'ticketTypeType',
    numberOfProducts: 'limitedNumberOfProducts',
    maxProductsPerUser: 'limitedMaxProductsPerUser',
    productSalesFromDate: 'hasSalesPeriod',
    productSalesToDate: 'hasSalesPeriod',
    requiredProductOffers: 'hasTicketRequirement',
    productCode: 'hasProductCode',
    ticketCode: 'ticketCodeNeeded',
    stripeText: 'hasCustomStripe',
    stripeColor: 'hasCustomStripe',
    onlyForZelClubs: 'onlyForMembers',
    onlyForMembershipOffers: 'onlyForMembers',
    additionalZelClubs: 'hasCoOrganizers',
    additionalCompanies: 'hasCoOrganizers',
    ticketFormDescription: 'addTicketForm',
    questions: 'addTicketForm',
  },
  choices: ['productCategory', 'stripeColor'],
  names: { questions: questionName },
};
