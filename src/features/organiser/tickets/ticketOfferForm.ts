import * as v from 'valibot';
import { pickerText } from '#/core/dateTimeUtils';
import type { ProductOfferDTO, Seller } from '#/features/shop/types';
import type { Translate } from '#/i18n';
import { getBanner } from '../banner';
import { countOf } from '../count';
import { formatMemberAccess, getMemberAccess } from '../memberAccess';
import { priceOf } from '../price';
import type { FormOf } from '../rule';
import {
  newTicketTerms,
  storedDate,
  type TicketLimits,
  ticketTermsFields,
  ticketTermsRules,
  typedNumber,
} from './ticketTerms';

const offerFields = {
  ...ticketTermsFields,
  /** Sold on a web page instead of in the app. */
  webSales: v.boolean(),
  shareAble: v.boolean(),
  hasQrCode: v.boolean(),
};

export type TicketOfferForm = FormOf<typeof offerFields>;

type StoredTicket = Partial<ProductOfferDTO>;

/** Without a record the form is for a new ticket. */
export function getProductOfferTicketDefaultValues({
  productOffer: offer,
}: {
  productOffer?: StoredTicket;
} = {}): TicketOfferForm {
  const choices = {
    ...getBanner(offer),
    ...getMemberAccess(offer),
    webSales: offer?.webSales ?? false,
    shareAble: offer?.shareAble ?? false,
    hasQrCode: offer?.hasQrCode ?? false,
  };
  if (!offer) return { ...newTicketTerms, ...choices };
  const { productBase, price, productCode } = offer;
  return {
    ...choices,
    name: productBase?.name ?? '',
    description: productBase?.description ?? '',
    ticketIsFree: price === 0,
    ticketPrice: String(Math.trunc(price ?? 0)),
    ticketTypeType: offer.productSalesType === 'FIXED',
    totalNumberOfTickets: typedNumber(offer.numberOfProducts),
    maxTicketsPerUser: typedNumber(offer.maxProductsPerUser),
    ticketDate: storedDate(offer.productSalesFromDate),
    ticketEndDate: storedDate(offer.productSalesToDate),
    ticketCodeNeeded: Boolean(productCode?.trim()),
    ticketCode: productCode ?? '',
  };
}

export const getProductOfferTicketValidationSchema = (t: Translate, limits: TicketLimits = {}) =>
  v.pipe(v.object(offerFields), ...ticketTermsRules<TicketOfferForm>(t, limits));

interface Filled extends Partial<Seller> {
  values: TicketOfferForm;
  /** What is changed: dates that were left alone go back as they came. */
  productOffer?: StoredTicket;
  /** The club that owns a new ticket's template. */
  parentEntityId?: number;
}

export function formatProductOfferTicketValues({ values, productOffer, parentEntityId, ...seller }: Filled) {
  const { name, description, ticketTypeType: isFixed } = values;
  return {
    label: name,
    productSalesType: isFixed ? 'FIXED' : 'FLOATING',
    hasQrCode: values.hasQrCode,
    productCode: values.ticketCodeNeeded ? values.ticketCode.toUpperCase() : '',
    numberOfProducts: isFixed ? countOf(values.totalNumberOfTickets) : 0,
    maxProductsPerUser: countOf(values.maxTicketsPerUser),
    price: values.ticketIsFree ? 0 : priceOf(values.ticketPrice),
    productSalesFromDate: pickerText(values.ticketDate, productOffer?.productSalesFromDate) || null,
    productSalesToDate: pickerText(values.ticketEndDate, productOffer?.productSalesToDate) || null,
    hasCustomStripe: values.hasCustomStripe,
    stripeText: values.stripeText,
    stripeColor: values.hasCustomStripe ? values.stripeColor[0] : '',
    shareAble: values.shareAble,
    webSales: values.webSales,
    ...formatMemberAccess(values),
    productBase: productOffer
      ? { productBaseId: productOffer.productBase?.productBaseId, description, name }
      : {
          entityId: parentEntityId,
          entityType: 'ZEL_CLUB',
          name,
          description,
          logoInput: null,
          productType: 'TICKET',
          productPortfolio: false,
          productCategory: null,
        },
    ...seller,
  };
}
