/*
 * Gathers the reducers of all features into the one object that describes the app's state. The
 * features own their slices, and this is the place in the shell where they meet; nothing is
 * computed or called here. The store contributes only a type, which is gone at run time, so this
 * module does not load the store. Some slice modules supply more than one reducer, such as
 * `ownedSlices` with three.
 */
import type { Reducers } from '#/core/store';
import { authenticationReducer } from '#/features/auth/authenticationSlice';
import { chatReducer } from '#/features/chat/chatSlice';
import { zelClubReducer } from '#/features/clubs/zelClubSlice';
import { companyReducer } from '#/features/education/companySlice';
import { courseReducer } from '#/features/education/courseSlice';
import { searchReducer } from '#/features/education/searchSlice';
import { universityReducer } from '#/features/education/universitySlice';
import { electionCandidateReducer, electionPostReducer } from '#/features/events/elections/electionSlices';
import { ticketReducer } from '#/features/events/ticketSlice';
import { zelEventReducer } from '#/features/events/zelEventSlice';
import { commentReducer } from '#/features/feed/commentSlice';
import { companyPostReducer } from '#/features/feed/companyPostSlice';
import { feedReducer } from '#/features/feed/feedSlice';
import { inspirationCollectionReducer } from '#/features/feed/inspirationCollectionSlice';
import { inspirationReducer } from '#/features/feed/inspirationSlice';
import { likeReducer } from '#/features/feed/likeSlice';
import { zelNowReducer } from '#/features/feed/zelNowSlice';
import { membershipReducer } from '#/features/memberships/membershipSlice';
import { pushNotificationReducer } from '#/features/notifications/pushNotificationSlice';
import { statusReducer } from '#/features/notifications/statusSlice';
import { paymentReducer } from '#/features/payments/paymentSlice';
import { buddyReducer } from '#/features/profile/buddySlice';
import { metadataReducer } from '#/features/profile/metadataSlice';
import { userReducer } from '#/features/profile/userSlice';
import { feedbackReducer } from '#/features/settings/feedbackSlice';
import { productGroupReducer, productOfferReducer } from '#/features/shop/offerSlices';
import { productOrderReducer } from '#/features/shop/orders/productOrderSlice';
import { productItemReducer, transactionReducer, userDynamicInfoReducer } from '#/features/shop/owned/ownedSlices';

/**
 * Each key is the name under which the state is read elsewhere: `session.ts` finds the signed-in
 * student at `authentication.instance`, so renaming a key moves that part of the state for all its
 * readers. The annotation, unlike the cast in `session.test.tsx`, lets the compiler report a slice
 * that `Reducers` names and this object lacks, or the other way round. A new slice therefore needs
 * its key in `Reducers` as well as here.
 */
export const rootReducers: Reducers = {
  authentication: authenticationReducer,
  metadata: metadataReducer,
  user: userReducer,
  feed: feedReducer,
  companyPost: companyPostReducer,
  inspiration: inspirationReducer,
  inspirationCollection: inspirationCollectionReducer,
  buddy: buddyReducer,
  zelEvent: zelEventReducer,
  ticket: ticketReducer,
  electionPost: electionPostReducer,
  electionCandidate: electionCandidateReducer,
  status: statusReducer,
  chat: chatReducer,
  pushNotification: pushNotificationReducer,
  comment: commentReducer,
  like: likeReducer,
  zelNow: zelNowReducer,
  productOffer: productOfferReducer,
  productGroup: productGroupReducer,
  productOrder: productOrderReducer,
  productItem: productItemReducer,
  userDynamicInfo: userDynamicInfoReducer,
  transaction: transactionReducer,
  payment: paymentReducer,
  zelClub: zelClubReducer,
  membership: membershipReducer,
  course: courseReducer,
  university: universityReducer,
  company: companyReducer,
  search: searchReducer,
  feedback: feedbackReducer,
};
