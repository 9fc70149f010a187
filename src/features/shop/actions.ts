/*
 * Declares the action creators through which the shop asks for something and hears what came of
 * it. A request names its parameters first and its answer second; the matching success turns that
 * round, answer first, and a failure carries parameters at most. Where success and failure repeat
 * the parameters, a reader can tell which offer, order or page was meant even with several
 * requests under way. The two searches for product bases and receivers have no success action. The
 * last four requests name no answer type: they hold choices made before anything is sent.
 */
import { failure, request, success } from '#/core/requests/actions';
import { ZELPRODUCT } from '#/core/requests/actionTypes';
import type { Page } from '#/core/usePages';
import type { buildTicketFormBody } from '#/features/events/editing/formBodies';
import type { StudentSmallDTO } from '#/features/profile/types';
import type {
  CheckInResult,
  DynamicInfoDTO,
  LoadedOrderForm,
  NewHolder,
  OfferSelection,
  OrderDTO,
  OrderForm,
  ProductBaseDTO,
  ProductGroupDTO,
  ProductOfferDTO,
  Seller,
  StudentDynamicInfoDTO,
  SubmittedAnswers,
  TicketAnswer,
  UserProductDTO,
} from './types';

/**
 * Mixed into the parameters of paged lists. As success and failure mostly carry the same
 * parameters, the page asked for travels with the answer, and a first page can be told from a
 * later one without keeping it elsewhere.
 */
interface PageParams {
  /**
   * May be left out, and no default is filled in here. Code that compares pages in a success
   * action must therefore reckon with undefined as well as with a number.
   */
  page?: number;
  /**
   * Independent of `page`: a caller may set either one alone. Keep it the same while going through
   * one list, since with another size the same page number covers other entries: page 2 does not
   * begin at the same entry for sizes 10 and 20.
   */
  size?: number;
}

/**
 * Spells out its own `page` instead of mixing in PageParams, so a size cannot be given. The club
 * is required, the text is not: a search with only `zelClubId` is valid and names no text to
 * match. Its failure action is declared without parameters, so it does not say which club or text
 * had been asked for.
 */
type BaseSearch = { zelClubId: number; searchValue?: string; page?: number };
/**
 * Kept as an object rather than a bare number so that it can be intersected with other parameters,
 * as in `OfferId & { q: string }`. It is also nested whole inside AddedOffer, and made optional
 * where an offer may not exist yet. Renaming its field changes all of these payloads at once.
 */
type OfferId = { productOfferId: number };
/**
 * Required when a group is read or deleted, but optional in DeletedOffer and GroupValues: an offer
 * can be listed outside a group, and a group that is being created has no id to send.
 */
type GroupId = { productGroupId: number };
/**
 * Order actions carry this beside the OrderDTO, with one exception to mind: onGetOrderSuccess
 * takes it as Partial, because an order that arrives over the socket answers no request. A handler
 * of that action has to take the id from the order itself, not from the parameters.
 */
type OrderId = { orderId: number };
/**
 * Without `productType` the request does not say whether tickets or products are wanted. The type
 * is part of the parameters that success and failure repeat, so one seller's ticket list and
 * product list can be kept apart although both come through the same three actions.
 */
type SellerOffers = Seller & PageParams & { productType?: 'TICKET' | 'PRODUCT' };
/**
 * The group is required and the paging is not. Offers of a group have their own three actions,
 * separate from those for a seller's offers, and their parameters do not name the seller; whoever
 * handles the answer has the group id alone to file the page under.
 */
type GroupOffers = GroupId & PageParams;
/** Where the offer was listed: on a shelf, or among an event's tickets. */
type DeletedOffer = OfferId & Partial<GroupId & Seller>;
/**
 * Names the seller as well as the group, and both are required, unlike in DeletedOffer. The
 * request declares this same type as its answer, so the success action tells which group is gone
 * and from whose list to take it, without a lookup of the deleted record.
 */
type DeletedGroup = GroupId & Seller;
/** `orderStatuses` joined by commas, as are the other lists here. */
export type OrderSearch = Partial<Seller> & PageParams & { orderStatuses: string };
/**
 * The statuses are required and go as one string, not as an array. Each date bound is optional by
 * itself, so a search can be open at either end: with only `minEventDate` there is no upper bound.
 * The bounds are plain strings, so the compiler does not check their format.
 */
type UserTickets = PageParams & { userProductStatuses: string; minEventDate?: string; maxEventDate?: string };
/**
 * Every field is optional, so even an empty object is a valid search. `productOfferIds` is a
 * joined string here, '4,9' for offers 4 and 9, whereas onUseProductRequest takes a field of the
 * same name as an array of numbers; the two cannot be passed on to each other unchanged.
 */
type ItemSearch = PageParams & { productOfferIds?: string; userProductStatuses?: string; q?: string };
/** `quantity` is what the order is to hold afterwards. */
export interface AddedOffer {
  /**
   * The id is nested, not laid flat as in onAddProductOfferToOrderRequest: two of offer 7 are
   * written `{ productOffer: { productOfferId: 7 }, quantity: 2 }`. A payload built for one of the
   * two actions does not fit the other.
   */
  productOffer: OfferId;
  /**
   * An absolute amount, where onAddProductOfferToOrderRequest takes a difference. To go from 2 to
   * 3 pieces, send 3 here but 1 there; sending 1 here would ask for an order that holds a single
   * piece.
   */
  quantity: number;
  /**
   * Belongs to this entry alone, not to the whole request: the action takes an array, and each
   * entry may have its own code or none.
   */
  qrCode?: string;
  /**
   * Separate from `qrCode`, and neither excludes the other: the type accepts an entry with one of
   * them, with both or with neither.
   */
  productCode?: string;
}
/**
 * Here `q` is required, while in ItemSearch it may be left out. The answer is a Page, but there is
 * no page or size to send, so a caller narrows the result by changing the text. Since the failure
 * repeats both fields, it can be matched to the text that was searched for.
 */
type ReceiverSearch = OfferId & { q: string };
/**
 * Only the order id is required. The card and the recipient are independent, so a caller can send
 * the one that changes without knowing the other. The answer is the whole OrderDTO, from which the
 * state after the update can be read.
 */
type UpdatedOrder = OrderId & { savedCardId?: number; recipientEmail?: string };
/**
 * Reading a form takes both ids, but other actions use one of them: onDeleteDynamicInfoRequest
 * names the form by its offer, and onKeepTicketAnswersRequest files answers by `dynamicInfoId`.
 * Take care which id is at hand when moving between them.
 */
type OfferForm = { dynamicInfoId: number; productOfferId: number };
/**
 * Takes its shape from whatever buildTicketFormBody returns, so a change there reaches the create
 * and the update action, and code that no longer fits fails to compile. The function is imported
 * as a type, which leaves no import of the event editing code at run time.
 */
export type NewOfferForm = OfferId & ReturnType<typeof buildTicketFormBody>;
/** What the organisers' forms send; the service reads it as it comes. */
type OfferValues = Partial<OfferId & Seller>;
/**
 * Shared by create and update. All fields are optional, so the compiler accepts an update without
 * `productGroupId`; the caller has to see to it that the id is there. The same holds for
 * OfferValues and its `productOfferId`.
 */
type GroupValues = Partial<GroupId & Seller>;

/** Lists and records that an answer leaves out stay as they were. */
export const ZelProductActions = {
  onGetProductOfferRequest: request<OfferId, ProductOfferDTO>(ZELPRODUCT.GET_OFFER_REQUEST),
  onGetProductOfferSuccess: success<ProductOfferDTO, OfferId>(ZELPRODUCT.GET_OFFER_SUCCESS),
  onGetProductOfferFailure: failure<OfferId>(ZELPRODUCT.GET_OFFER_FAILURE),

  onGetProductOfferRecommendationsRequest: request<PageParams, Page<ProductOfferDTO>>(
    ZELPRODUCT.GET_OFFER_RECOMMENDATIONS_REQUEST,
  ),
  onGetProductOfferRecommendationsSuccess: success<Page<ProductOfferDTO>, PageParams>(
    ZELPRODUCT.GET_OFFER_RECOMMENDATIONS_SUCCESS,
  ),
  onGetProductOfferRecommendationsFailure: failure<PageParams>(ZELPRODUCT.GET_OFFER_RECOMMENDATIONS_FAILURE),

  onGetProductOfferRelatedOffersRequest: request<OfferId, ProductOfferDTO[]>(
    ZELPRODUCT.GET_OFFER_RELATED_OFFERS_REQUEST,
  ),
  onGetProductOfferRelatedOffersSuccess: success<ProductOfferDTO[], OfferId>(
    ZELPRODUCT.GET_OFFER_RELATED_OFFERS_SUCCESS,
  ),
  onGetProductOfferRelatedOffersFailure: failure<OfferId>(ZELPRODUCT.GET_OFFER_RELATED_OFFERS_FAILURE),

  /** With what its form may change, and to what. */
  onGetProductOfferEditRequest: request<OfferId, ProductOfferDTO>(ZELPRODUCT.GET_OFFER_EDIT_REQUEST),
  onGetProductOfferEditSuccess: success<ProductOfferDTO, OfferId>(ZELPRODUCT.GET_OFFER_EDIT_SUCCESS),
  onGetProductOfferEditFailure: failure<OfferId>(ZELPRODUCT.GET_OFFER_EDIT_FAILURE),

  onGetEntityProductOffersRequest: request<SellerOffers, Page<ProductOfferDTO>>(ZELPRODUCT.GET_ENTITY_OFFERS_REQUEST),
  onGetEntityProductOffersSuccess: success<Page<ProductOfferDTO>, SellerOffers>(ZELPRODUCT.GET_ENTITY_OFFERS_SUCCESS),
  onGetEntityProductOffersFailure: failure<SellerOffers>(ZELPRODUCT.GET_ENTITY_OFFERS_FAILURE),

  onGetCreateProductOfferParamsRequest: request<Seller, { maxNumberOfAllowedProducts?: number }>(
    ZELPRODUCT.GET_CREATE_OFFER_PARAMS_REQUEST,
  ),
  onGetCreateProductOfferParamsSuccess: success<{ maxNumberOfAllowedProducts?: number }, Seller>(
    ZELPRODUCT.GET_CREATE_OFFER_PARAMS_SUCCESS,
  ),
  onGetCreateProductOfferParamsFailure: failure<Seller>(ZELPRODUCT.GET_CREATE_OFFER_PARAMS_FAILURE),

  onCreateProductOfferRequest: request<OfferValues, ProductOfferDTO>(ZELPRODUCT.CREATE_OFFER_REQUEST),
  onCreateProductOfferSuccess: success<ProductOfferDTO, OfferValues>(ZELPRODUCT.CREATE_OFFER_SUCCESS),
  onCreateProductOfferFailure: failure<OfferValues>(ZELPRODUCT.CREATE_OFFER_FAILURE),

  onUpdateProductOfferRequest: request<OfferValues, ProductOfferDTO>(ZELPRODUCT.UPDATE_OFFER_REQUEST),
  onUpdateProductOfferSuccess: success<ProductOfferDTO, OfferValues>(ZELPRODUCT.UPDATE_OFFER_SUCCESS),
  onUpdateProductOfferFailure: failure<OfferValues>(ZELPRODUCT.UPDATE_OFFER_FAILURE),

  onDeleteProductOfferRequest: request<DeletedOffer, DeletedOffer>(ZELPRODUCT.DELETE_OFFER_REQUEST),
  onDeleteProductOfferSuccess: success<DeletedOffer, DeletedOffer>(ZELPRODUCT.DELETE_OFFER_SUCCESS),
  onDeleteProductOfferFailure: failure<DeletedOffer>(ZELPRODUCT.DELETE_OFFER_FAILURE),

  onGetProductGroupsRequest: request<Seller & PageParams, Page<ProductGroupDTO>>(ZELPRODUCT.GET_GROUP_REQUEST),
  onGetProductGroupsSuccess: success<Page<ProductGroupDTO>, Seller & PageParams>(ZELPRODUCT.GET_GROUP_SUCCESS),
  onGetProductGroupsFailure: failure<Seller & PageParams>(ZELPRODUCT.GET_GROUP_FAILURE),

  onGetProductGroupEditRequest: request<GroupId, ProductGroupDTO>(ZELPRODUCT.GET_GROUP_EDIT_REQUEST),
  onGetProductGroupEditSuccess: success<ProductGroupDTO, GroupId>(ZELPRODUCT.GET_GROUP_EDIT_SUCCESS),
  onGetProductGroupEditFailure: failure<GroupId>(ZELPRODUCT.GET_GROUP_EDIT_FAILURE),

  onGetProductGroupOffersRequest: request<GroupOffers, Page<ProductOfferDTO>>(ZELPRODUCT.GET_GROUP_OFFERS_REQUEST),
  onGetProductGroupOffersSuccess: success<Page<ProductOfferDTO>, GroupOffers>(ZELPRODUCT.GET_GROUP_OFFERS_SUCCESS),
  onGetProductGroupOffersFailure: failure<GroupOffers>(ZELPRODUCT.GET_GROUP_OFFERS_FAILURE),

  onCreateZelProductGroupRequest: request<GroupValues, ProductGroupDTO>(ZELPRODUCT.CREATE_GROUP_REQUEST),
  onCreateZelProductGroupSuccess: success<ProductGroupDTO, GroupValues>(ZELPRODUCT.CREATE_GROUP_SUCCESS),
  onCreateZelProductGroupFailure: failure<GroupValues>(ZELPRODUCT.CREATE_GROUP_FAILURE),

  onUpdateProductGroupRequest: request<GroupValues, ProductGroupDTO>(ZELPRODUCT.UPDATE_GROUP_REQUEST),
  onUpdateProductGroupSuccess: success<ProductGroupDTO, GroupValues>(ZELPRODUCT.UPDATE_GROUP_SUCCESS),
  onUpdateProductGroupFailure: failure<GroupValues>(ZELPRODUCT.UPDATE_GROUP_FAILURE),

  onDeleteProductGroupRequest: request<DeletedGroup, DeletedGroup>(ZELPRODUCT.DELETE_GROUP_REQUEST),
  onDeleteProductGroupSuccess: success<DeletedGroup, DeletedGroup>(ZELPRODUCT.DELETE_GROUP_SUCCESS),
  onDeleteProductGroupFailure: failure<DeletedGroup>(ZELPRODUCT.DELETE_GROUP_FAILURE),

  /** A club's products that can be offered again. */
  onSearchProductBaseRequest: request<BaseSearch, Page<ProductBaseDTO>>(ZELPRODUCT.SEARCH_BASE_REQUEST),
  onSearchProductBaseFailure: failure(ZELPRODUCT.SEARCH_BASE_FAILURE),

  onGetUserProductsRequest: request<{ productTypes: string; userProductStatuses: string }, Page<UserProductDTO>>(
    ZELPRODUCT.GET_USER_PRODUCTS_REQUEST,
  ),
  onGetUserProductsSuccess: success<Page<UserProductDTO>>(ZELPRODUCT.GET_USER_PRODUCTS_SUCCESS),
  onGetUserProductsFailure: failure(ZELPRODUCT.GET_USER_PRODUCTS_FAILURE),

  onGetEntityUserProductsRequest: request<Seller, UserProductDTO[]>(ZELPRODUCT.GET_ENTITY_USER_PRODUCTS_REQUEST),
  onGetEntityUserProductsSuccess: success<UserProductDTO[], Seller>(ZELPRODUCT.GET_ENTITY_USER_PRODUCTS_SUCCESS),
  onGetEntityUserProductsFailure: failure<Seller>(ZELPRODUCT.GET_ENTITY_USER_PRODUCTS_FAILURE),

  onGetUserTicketsRequest: request<UserTickets, Page<UserProductDTO>>(ZELPRODUCT.GET_USER_TICKETS_REQUEST),
  onGetUserTicketsSuccess: success<Page<UserProductDTO>, UserTickets>(ZELPRODUCT.GET_USER_TICKETS_SUCCESS),
  onGetUserTicketsFailure: failure<UserTickets>(ZELPRODUCT.GET_USER_TICKETS_FAILURE),

  onSearchProductItemRequest: request<ItemSearch, Page<UserProductDTO>>(ZELPRODUCT.SEARCH_ITEM_REQUEST),
  onSearchProductItemSuccess: success<Page<UserProductDTO>, ItemSearch>(ZELPRODUCT.SEARCH_ITEM_SUCCESS),
  onSearchProductItemFailure: failure<ItemSearch>(ZELPRODUCT.SEARCH_ITEM_FAILURE),

  onUseProductRequest: request<{ identifier: string; productOfferIds?: number[] }, CheckInResult>(
    ZELPRODUCT.USE_REQUEST,
  ),
  onUseProductSuccess: success<CheckInResult>(ZELPRODUCT.USE_SUCCESS),
  onUseProductFailure: failure(ZELPRODUCT.USE_FAILURE),

  onUnUseProductRequest: request<{ identifier: string }, CheckInResult>(ZELPRODUCT.UNUSE_REQUEST),
  onUnUseProductSuccess: success<CheckInResult>(ZELPRODUCT.UNUSE_SUCCESS),
  onUnUseProductFailure: failure(ZELPRODUCT.UNUSE_FAILURE),

  onShareProductRequest: request<NewHolder, NewHolder>(ZELPRODUCT.SHARE_REQUEST),
  onShareProductSuccess: success<NewHolder, NewHolder>(ZELPRODUCT.SHARE_SUCCESS),
  onShareProductFailure: failure<NewHolder>(ZELPRODUCT.SHARE_FAILURE),

  /** Who may be given something of an offer. */
  onSearchReceiversRequest: request<ReceiverSearch, Page<StudentSmallDTO>>(ZELPRODUCT.SEARCH_RECEIVERS_REQUEST),
  onSearchReceiversFailure: failure<ReceiverSearch>(ZELPRODUCT.SEARCH_RECEIVERS_FAILURE),

  /** `quantity` is a change: 1 or -1. */
  onAddProductOfferToOrderRequest: request<OfferId & { quantity: number }, OrderDTO>(
    ZELPRODUCT.ADD_OFFER_TO_ORDER_REQUEST,
  ),
  onAddProductOfferToOrderSuccess: success<OrderDTO>(ZELPRODUCT.ADD_OFFER_TO_ORDER_SUCCESS),
  onAddProductOfferToOrderFailure: failure(ZELPRODUCT.ADD_OFFER_TO_ORDER_FAILURE),

  onAddMultipleProductOffersToOrderRequest: request<AddedOffer[], OrderDTO>(
    ZELPRODUCT.ADD_MULTIPLE_OFFERS_TO_ORDER_REQUEST,
  ),
  onAddMultipleProductOffersToOrderSuccess: success<OrderDTO, AddedOffer[]>(
    ZELPRODUCT.ADD_MULTIPLE_OFFERS_TO_ORDER_SUCCESS,
  ),
  onAddMultipleProductOffersToOrderFailure: failure<AddedOffer[]>(ZELPRODUCT.ADD_MULTIPLE_OFFERS_TO_ORDER_FAILURE),

  onUpdateOrderRequest: request<UpdatedOrder, OrderDTO>(ZELPRODUCT.UPDATE_ORDER_REQUEST),
  onUpdateOrderSuccess: success<OrderDTO, UpdatedOrder>(ZELPRODUCT.UPDATE_ORDER_SUCCESS),
  onUpdateOrderFailure: failure<UpdatedOrder>(ZELPRODUCT.UPDATE_ORDER_FAILURE),

  /** Asks for everything in the order to be reserved. */
  onProcessOrderRequest: request<OrderId, OrderDTO>(ZELPRODUCT.PROCESS_ORDER_REQUEST),
  onProcessOrderSuccess: success<OrderDTO, OrderId>(ZELPRODUCT.PROCESS_ORDER_SUCCESS),
  onProcessOrderFailure: failure<OrderId>(ZELPRODUCT.PROCESS_ORDER_FAILURE),

  onProcessOrderPollRequest: request<OrderId, OrderDTO>(ZELPRODUCT.PROCESS_ORDER_POLL_REQUEST),
  onProcessOrderPollSuccess: success<OrderDTO, OrderId>(ZELPRODUCT.PROCESS_ORDER_POLL_SUCCESS),
  onProcessOrderPollFailure: failure<OrderId>(ZELPRODUCT.PROCESS_ORDER_POLL_FAILURE),

  /** Its success also comes from the socket. */
  onGetOrderRequest: request<OrderId, OrderDTO>(ZELPRODUCT.GET_ORDER_REQUEST),
  onGetOrderSuccess: success<OrderDTO, Partial<OrderId>>(ZELPRODUCT.GET_ORDER_SUCCESS),
  onGetOrderFailure: failure<OrderId>(ZELPRODUCT.GET_ORDER_FAILURE),

  onGetOrdersRequest: request<OrderSearch, Page<OrderDTO>>(ZELPRODUCT.GET_ORDERS_REQUEST),
  onGetOrdersSuccess: success<Page<OrderDTO>, OrderSearch>(ZELPRODUCT.GET_ORDERS_SUCCESS),
  onGetOrdersFailure: failure<OrderSearch>(ZELPRODUCT.GET_ORDERS_FAILURE),

  /** Takes an order out of the cart. */
  onCancelOrderRequest: request<OrderId, OrderId>(ZELPRODUCT.CANCEL_ORDER_REQUEST),
  onCancelOrderSuccess: success<OrderId, OrderId>(ZELPRODUCT.CANCEL_ORDER_SUCCESS),
  onCancelOrderFailure: failure<OrderId>(ZELPRODUCT.CANCEL_ORDER_FAILURE),

  /** Gives a reservation up; the order stays in the cart. */
  onAbortOrderRequest: request<OrderId, OrderId>(ZELPRODUCT.ABORT_ORDER_REQUEST),
  onAbortOrderSuccess: success<OrderId, OrderId>(ZELPRODUCT.ABORT_ORDER_SUCCESS),
  onAbortOrderFailure: failure<OrderId>(ZELPRODUCT.ABORT_ORDER_FAILURE),

  onGetOrderRelatedProductsRequest: request<OrderId, ProductOfferDTO[]>(ZELPRODUCT.GET_ORDER_RELATED_PRODUCTS_REQUEST),
  onGetOrderRelatedProductsSuccess: success<ProductOfferDTO[], OrderId>(ZELPRODUCT.GET_ORDER_RELATED_PRODUCTS_SUCCESS),
  onGetOrderRelatedProductsFailure: failure<OrderId>(ZELPRODUCT.GET_ORDER_RELATED_PRODUCTS_FAILURE),

  onSetOrderPaidRequest: request<OrderId, OrderDTO>(ZELPRODUCT.SET_ORDER_PAID_REQUEST),
  onSetOrderPaidSuccess: success<OrderDTO, OrderId>(ZELPRODUCT.SET_ORDER_PAID_SUCCESS),
  onSetOrderPaidFailure: failure<OrderId>(ZELPRODUCT.SET_ORDER_PAID_FAILURE),

  onGetDynamicInfoRequest: request<OfferForm, DynamicInfoDTO>(ZELPRODUCT.GET_DYNAMIC_INFO_REQUEST),
  onGetDynamicInfoSuccess: success<DynamicInfoDTO, OfferForm>(ZELPRODUCT.GET_DYNAMIC_INFO_SUCCESS),
  onGetDynamicInfoFailure: failure<OfferForm>(ZELPRODUCT.GET_DYNAMIC_INFO_FAILURE),

  onGetOrderDynamicInfoRequest: request<{ dynamicInfoIds: OrderForm[] }, LoadedOrderForm[]>(
    ZELPRODUCT.GET_ORDER_DYNAMIC_INFO_REQUEST,
  ),
  onGetOrderDynamicInfoSuccess: success<LoadedOrderForm[]>(ZELPRODUCT.GET_ORDER_DYNAMIC_INFO_SUCCESS),
  onGetOrderDynamicInfoFailure: failure(ZELPRODUCT.GET_ORDER_DYNAMIC_INFO_FAILURE),

  onCreateDynamicInfoRequest: request<NewOfferForm, DynamicInfoDTO>(ZELPRODUCT.CREATE_DYNAMIC_INFO_REQUEST),
  onCreateDynamicInfoSuccess: success<DynamicInfoDTO, NewOfferForm>(ZELPRODUCT.CREATE_DYNAMIC_INFO_SUCCESS),
  onCreateDynamicInfoFailure: failure<NewOfferForm>(ZELPRODUCT.CREATE_DYNAMIC_INFO_FAILURE),

  onUpdateDynamicInfoRequest: request<NewOfferForm, DynamicInfoDTO>(ZELPRODUCT.UPDATE_DYNAMIC_INFO_REQUEST),
  onUpdateDynamicInfoSuccess: success<DynamicInfoDTO, NewOfferForm>(ZELPRODUCT.UPDATE_DYNAMIC_INFO_SUCCESS),
  onUpdateDynamicInfoFailure: failure<NewOfferForm>(ZELPRODUCT.UPDATE_DYNAMIC_INFO_FAILURE),

  onDeleteDynamicInfoRequest: request<OfferId, OfferId>(ZELPRODUCT.DELETE_DYNAMIC_INFO_REQUEST),
  onDeleteDynamicInfoSuccess: success<OfferId, OfferId>(ZELPRODUCT.DELETE_DYNAMIC_INFO_SUCCESS),
  onDeleteDynamicInfoFailure: failure<OfferId>(ZELPRODUCT.DELETE_DYNAMIC_INFO_FAILURE),

  onSubmitProductDynamicInfoRequest: request<{ data: SubmittedAnswers[] }, unknown>(
    ZELPRODUCT.SUBMIT_DYNAMIC_INFO_REQUEST,
  ),
  onSubmitProductDynamicInfoSuccess: success<unknown, { data: SubmittedAnswers[] }>(
    ZELPRODUCT.SUBMIT_DYNAMIC_INFO_SUCCESS,
  ),
  onSubmitProductDynamicInfoFailure: failure(ZELPRODUCT.SUBMIT_DYNAMIC_INFO_FAILURE),

  onGetUserDynamicInfoRequest: request<{ studentDynamicInfoId: number }, StudentDynamicInfoDTO>(
    ZELPRODUCT.GET_USER_DYNAMIC_INFO_REQUEST,
  ),
  onGetUserDynamicInfoSuccess: success<StudentDynamicInfoDTO>(ZELPRODUCT.GET_USER_DYNAMIC_INFO_SUCCESS),
  onGetUserDynamicInfoFailure: failure(ZELPRODUCT.GET_USER_DYNAMIC_INFO_FAILURE),

  // What the buyer chooses before anything is sent.

  onAddProductOfferSelectionRequest: request<OfferSelection>(ZELPRODUCT.ADD_OFFER_SELECTION_REQUEST),
  onUpdateProductOfferSelectionRequest: request<OfferSelection>(ZELPRODUCT.UPDATE_OFFER_SELECTION_REQUEST),
  onClearProductOfferSelectionRequest: request(ZELPRODUCT.CLEAR_OFFER_SELECTION_REQUEST),
  /** In place of all earlier answers to that form. */
  onKeepTicketAnswersRequest: request<{ dynamicInfoId: number; answers: TicketAnswer[] }>(
    ZELPRODUCT.KEEP_TICKET_ANSWERS_REQUEST,
  ),
};
