import type { RequestCallback } from '#/core/requests/actions';
import { dispatch, getState } from '#/core/store';
import { ZelClubActions } from '#/features/clubs/actions';
import { ZelEventActions } from '#/features/events/actions';
import { MetadataActions, UserActions } from '#/features/profile/actions';
import { ZelProductActions } from '#/features/shop/actions';
import { CART_ORDERS } from '#/features/shop/orders/productOrderSlice';

/** What the rest of the app expects after a start: the lists that are the same for everybody, and the student. */
export function requestStartData() {
  const { metadata, user } = getState();
  if (!metadata.characteristics.list.length) dispatch(MetadataActions.onGetCharacteristicsRequest());
  if (!metadata.hobbies.list.length) dispatch(MetadataActions.onGetHobbiesRequest());
  if (!metadata.experience.list.length) dispatch(MetadataActions.onGetAllMetadataRequest());
  if (!user.current.firstName) {
    dispatch(UserActions.onGetCurrentUserRequest());
    dispatch(UserActions.onGetCurrentUserMembershipsRequest());
  }
  // So that the clubs' tab opens with its clubs.
  dispatch(ZelClubActions.onGetUserClubsRequest());
}

/** What stands around the posts: events, deals, and the cart, which the student may have changed on another device. */
export function requestSurroundings(onFailed: () => void) {
  const cb: RequestCallback<unknown> = (error) => error && onFailed();
  dispatch(ZelProductActions.onGetOrdersRequest({ orderStatuses: CART_ORDERS }, cb));
  dispatch(ZelEventActions.onGetEventRecommendationsRequest({ fromFeed: true }, cb));
  dispatch(ZelProductActions.onGetProductOfferRecommendationsRequest({}, cb));
}
