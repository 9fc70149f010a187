import type { MerchantDTO, ProductOfferDTO } from '#/features/shop/types';

interface Supplier {
  merchant: MerchantDTO;
  termsUrl?: string;
}

const supplierOf = ({ zelMerchant, termsAndConditionsUrl }: ProductOfferDTO): Supplier[] =>
  zelMerchant ? [{ merchant: zelMerchant, termsUrl: termsAndConditionsUrl }] : [];

export const isBundle = ({ productOffers = [] }: Partial<ProductOfferDTO>) => productOffers.length > 1;

/** Who supplies a deal, and on what terms: each of a bundle's offers has its own. */
export const merchantsOf = (deal: ProductOfferDTO) =>
  isBundle(deal) ? (deal.productOffers ?? []).flatMap(supplierOf) : supplierOf(deal);
