/*
 * Compares the action creators whose names end in Request with the types that rootWorkers handles,
 * and expects those without a worker to be exactly the ones in LOCAL. A new request therefore
 * needs a worker or an entry there, and an entry that gains a worker has to go.
 */
import * as groups from '#/features/actionsIndex';
import { rootWorkers } from './rootWorkers';

/** They change the store and reach no service. */
const LOCAL = [
  'AuthenticationActions.onContinueWithMagicLinkRequest',
  'AuthenticationActions.onResetRequest',
  'BuddyActions.onGetBuddiesRequest',
  'ChatActions.onCreateSingleChatMessageRequest',
  'ChatActions.onEnterChatRequest',
  'ChatActions.onLeaveChatRequest',
  'ChatActions.onResetSearchAvailableChatGroupParticipantsRequest',
  'ChatActions.onResetSearchChatGroupRequest',
  'ChatActions.onUserTypingDeleteAllRequest',
  'ChatActions.onUserTypingDeleteRequest',
  'SearchActions.onResetSearchRequest',
  'UserActions.onGetMemberObjectRequest',
  'UserActions.onKeepCourseMarksRequest',
  'ZelEventActions.onUpdateTicketReservationStartedRequest',
  'ZelProductActions.onAddProductOfferSelectionRequest',
  'ZelProductActions.onClearProductOfferSelectionRequest',
  'ZelProductActions.onKeepTicketAnswersRequest',
  'ZelProductActions.onUpdateProductOfferSelectionRequest',
];

test('every request is sent by a worker', () => {
  const sent = rootWorkers.map(({ type }) => type);
  const requests = Object.entries(groups).flatMap(([group, creators]) =>
    Object.entries(creators as Record<string, { type: string }>)
      .filter(([name]) => name.endsWith('Request'))
      .map(([name, { type }]) => ({ name: `${group}.${name}`, type })),
  );
  expect(requests.length).toBeGreaterThan(200);
  const unsent = requests.filter(({ type }) => !sent.includes(type)).map(({ name }) => name);
  // The order counts: toSorted goes by character code, so onUserTypingDeleteAllRequest stands
  // before onUserTypingDeleteRequest, as A comes before R.
  expect(unsent.toSorted()).toEqual(LOCAL);
});
