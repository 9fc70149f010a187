import type { ZelClubDTO } from '#/features/clubs/types';
import type { ZelEventDTO } from '#/features/events/types';
import type { MembershipOfferDTO } from '#/features/memberships/types';
import type { MetadataDTO, StudentSmallDTO } from '#/features/profile/types';
import type { SavedCardDTO } from '#/features/wallet/types';

// Money is in whole Swedish kronor; times are Stockholm's, without a zone.

/** Whose shop it is: a club ("ZEL_CLUB") or an event ("ZEL_EVENT"). The cart has at most one open order a seller. */
export interface Seller {
  entityType: string;
  entityId: number;
}

export interface DeleteInformation {
  deleteAble?: boolean;
  textSe?: string;
  textEn?: string;
}

export interface QuestionDTO {
  questionId: number;
  questionText?: string;
  questionType: 'STRING' | 'ONE_CHOICE' | 'MULTI_CHOICE';
  mandatory?: boolean;
  position?: number;
  choices?: { choiceId: number; value: string }[];
}

/** A ticket's questions to its buyers. */
export interface DynamicInfoDTO {
  dynamicInfoId: number;
  description?: string;
  questions?: QuestionDTO[];
}

/** One page of a deal's gallery. */
export interface ProductDetailDTO {
  productDetailId: number;
  title?: string;
  description?: string;
  image?: { default?: string };
  /** Behind the whole gallery while this page is in its middle. */
  backgroundImage?: { default?: string };
  metadatas?: MetadataDTO[];
}

/** Who supplies a deal. */
export interface MerchantDTO {
  zelMerchantId: number;
  name?: string;
  description?: string;
  image?: { default?: string };
}

/** What is behind one or more offers; a club can use it again. */
export interface ProductBaseDTO {
  productBaseId: number;
  name?: string;
  description?: string;
  image?: { default?: string; small?: string; imageId?: number };
  productCategory?: ProductCategory;
  productType?: 'TICKET' | 'PRODUCT';
  productPortfolio?: boolean;
  productDetails?: ProductDetailDTO[];
}

export type ProductCategory = 'FOOD' | 'DRINKS' | 'CLOTHES' | 'MERCH' | 'OTHER';

/** Something on sale. A missing date leaves its side of the sale open; a missing limit is none. */
export interface ProductOfferDTO extends Partial<Seller> {
  productOfferId: number;
  label?: string;
  price?: number;
  productBase?: ProductBaseDTO;
  productGroup?: { productGroupId: number };
  /** "FIXED" has a stock of its own, "FLOATING" draws on the event's tickets. */
  productSalesType?: 'FIXED' | 'FLOATING' | 'UNLIMITED';
  numberOfProducts?: number;
  numberOfProductsLeft?: number;
  numberOfSoldProducts?: number;
  /** Tickets only: some are left. */
  productsLeft?: boolean | number;
  productSalesFromDate?: string;
  productSalesToDate?: string;
  maxProductsPerUser?: number;
  /** How many more the student may buy under that limit. */
  loggedInUserProductsLeft?: number;
  /** Locked until a typed or a scanned code was verified. */
  hasProductCode?: boolean;
  hasQrCode?: boolean;
  productCode?: string;
  hasOnlyForMembershipOffers?: boolean;
  onlyForMembershipOffers?: MembershipOfferDTO[];
  onlyForZelClubs?: ZelClubDTO[];
  loggedInUserHasRequiredMembership?: boolean;
  /** Sold only together with one of `requiredProductOffers`. */
  hasRequiredProductOffers?: boolean;
  requiredProductOffers?: ProductOfferDTO[];
  loggedInUserHasRequiredProducts?: boolean;
  dynamicInfo?: DynamicInfoDTO;
  dynamicInfoId?: number;
  shareAble?: boolean;
  webSales?: boolean;
  hasCustomStripe?: boolean;
  stripeText?: string;
  stripeColor?: string;
  deleteInformation?: DeleteInformation;
  minNumberOfAllowedProducts?: number;
  maxNumberOfAllowedProducts?: number;
  /** Deals only: the ordinary price, what a bundle holds, and who supplies it. */
  standardPrice?: number;
  productOffers?: ProductOfferDTO[];
  zelMerchant?: MerchantDTO;
  termsAndConditionsUrl?: string;
}

export interface StoredOffer extends ProductOfferDTO {
  requiredProductOfferIds?: number[];
  relatedProductOfferIds?: number[];
}

/** A shelf of a shop. */
export interface ProductGroupDTO extends Partial<Seller> {
  productGroupId: number;
  id?: number;
  label?: string;
  image?: { default?: string };
  productCategory?: ProductCategory;
  hasOnlyForMembershipOffers?: boolean;
  onlyForMembershipOffers?: MembershipOfferDTO[];
  onlyForZelClubs?: ZelClubDTO[];
  loggedInUserHasRequiredMembership?: boolean;
  deleteInformation?: DeleteInformation;
}

export interface StoredGroup extends ProductGroupDTO {
  productOfferIds?: number[];
  numOfProducts?: number;
}

/** One bought ticket or product. */
export interface UserProductDTO {
  userProductId: number;
  userProductStatus?: 'PAID' | 'PAID_NOT_CONFIRMED' | 'USED';
  /** What its QR code says. */
  identifier?: string;
  usedDate?: string;
  price?: number;
  /** Who holds it now. */
  student?: Pick<StudentSmallDTO, 'studentId' | 'firstName' | 'lastName' | 'pictureUrl'>;
  studentDynamicInfo?: { studentDynamicInfoId: number };
  productOffer?: ProductOfferDTO;
  order?: { orderId: number; entityObject?: OrderDTO['entityObject'] };
  orderItem?: { orderItemId: number };
}

export interface OrderItemDTO {
  orderItemId: number;
  productOffer?: ProductOfferDTO;
  quantity?: number;
  unitPrice?: number;
  orderItemPrice?: number;
  /** "DECLINED" when it could not be reserved. */
  orderItemStatus?: string;
  orderItemDeclinedCodeTextSv?: string;
  orderItemDeclinedCodeTextEn?: string;
  /** Missing until the whole order was fetched. */
  userProducts?: UserProductDTO[];
}

export type OrderStatus =
  'OPEN' | 'VALIDATED' | 'ACCEPTED' | 'DECLINED' | 'ERROR' | 'CANCELLED' | 'PAID' | 'PAID_NOT_CONFIRMED';

/** One student's order with one seller, from the cart to the paid tickets. */
export interface OrderDTO extends Partial<Seller> {
  orderId: number;
  orderStatus?: OrderStatus;
  /** The service's words about the status. */
  orderStatusTextSv?: string;
  orderStatusTextEn?: string;
  orderItems?: OrderItemDTO[];
  orderAmount?: number;
  /** The reservation ends. */
  expireDate?: string;
  orderPaidDate?: string;
  entityObject?: ZelClubDTO & Partial<ZelEventDTO>;
  /** What is still to be done before it is bought. */
  hasDynamicInfo?: boolean;
  hasPayment?: boolean;
  hasRelatedProducts?: boolean;
  /** Whom the payment sheet pays. */
  stripeAccountId?: string;
  sumUpMerchantId?: string;
  /** A subscription, paid by a saved card: it never lies in the cart. */
  useSavedCard?: boolean;
  savedCard?: SavedCardDTO;
  recipientEmail?: string;
  subscription?: { subscriptionId: number };
}

export interface StoredOrder extends OrderDTO {
  relatedProductOfferIds?: number[];
}

export interface AnswerDTO {
  question: { questionId: number; questionText?: string; questionType?: QuestionDTO['questionType'] };
  textAnswer?: string;
  choiceAnswers?: { choiceId: number; value?: string }[];
}

/** What a buyer has answered to one question about one of the tickets in the cart, which have no numbers yet. */
export interface TicketAnswer {
  /** Once it was asked at the till. Other orders begin without it, however this one was paid. */
  orderId?: number;
  dynamicInfoId: number;
  /** Which of the tickets with that form it is. */
  place: number;
  questionId: number;
  /** A text, or the ids of what was chosen. */
  questionValue: string | number[];
}

/** What one buyer answered to a ticket's questions. */
export interface StudentDynamicInfoDTO {
  studentDynamicInfoId: number;
  dynamicInfo?: { dynamicInfoId: number };
  answers?: AnswerDTO[];
}

export interface TransactionDTO {
  transactionId: number;
  transactionAmount?: number;
  paidDate?: string;
  description?: string;
  /** What was paid for; "ORDER" opens that order. */
  entityType?: string;
  entityId?: number;
}

/** What the buyer has chosen of one offer and not sent yet. */
export interface OfferSelection {
  productOfferId: number;
  /** In the cart already, and the change wanted to it. */
  quantityInOrder?: number;
  quantitySelected?: number;
  /** The older ticket screen counts by itself. */
  quantity?: number;
  /** What unlocked the offer. */
  qrCode?: string;
  productCode?: string;
}

/** The answer to a check-in or a check-out: anything but "SUCCESS" says why not. */
export interface CheckInResult {
  status: string;
  userProduct?: UserProductDTO;
}

export interface NewHolder extends Partial<Seller> {
  userProductId: number;
  studentId: number;
  firstName?: string;
  lastName?: string;
  pictureUrl?: string | null;
  orderId?: number;
  orderItemId?: number;
}

/** One line of an order whose ticket asks questions. */
export interface OrderForm {
  dynamicInfoId: number;
  userProductIds: number[];
  /** What stands above the questions. */
  entity: { entityName?: string; entityType?: string; entityLogoUrl?: string; entityId?: number };
}

export interface LoadedOrderForm {
  entity: OrderForm['entity'];
  data: { userProductId: number; dynamicInfo: DynamicInfoDTO }[];
}

export interface SubmittedAnswers {
  userProductId: number;
  studentDynamicInfo: { dynamicInfo: { dynamicInfoId: number }; answers: AnswerDTO[] };
}
