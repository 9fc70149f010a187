import { ZelEventActions } from './actions';
import type { ZelEventState } from './eventRecords';
import { zelEventReducer } from './zelEventSlice';

type Action = Parameters<typeof zelEventReducer>[1];
const run = (...actions: Action[]) => actions.reduce(zelEventReducer, undefined as unknown as ZelEventState).items[5];

const EVENT = { zelEventId: 5 };
const refusal = new Error() as never;
const fetched = ZelEventActions.onGetZelEventSuccess(
  { id: 5, zelEventPromoters: [{ student: { id: 1, studentId: 1 } }, { student: { id: 2, studentId: 2 } }] },
  EVENT,
);
const post = (id: number, important = false) =>
  ({ feedPostType: 'studentPost', object: { id, targetEntityType: 'STUDENT_POST', important } }) as never;
const posts = (page: number, ...zelEventPosts: never[]) =>
  ZelEventActions.onGetZelEventFeedSuccess({ zelEventPosts, zelEventId: 5, size: 2, page }, EVENT);

test('who leaves the promoters does not run the event any more', () => {
  const leave = { zelEventId: 5, studentId: 1, loggedInUserIsPromoter: false } as const;
  const own = ZelEventActions.onGetZelEventSuccess({ id: 5, loggedInUserIsPromoter: true }, EVENT);
  const asked = [fetched, own, ZelEventActions.onRemoveZelEventPromoterRequest(leave)];
  expect(run(...asked, ZelEventActions.onRemoveZelEventPromoterFailure(refusal, leave)).loggedInUserIsPromoter).toBe(
    true,
  );
  expect(run(...asked, ZelEventActions.onRemoveZelEventPromoterSuccess({}, leave)).loggedInUserIsPromoter).toBe(false);
});

test('a new post stands under the pinned ones, and a repeated one stands once', () => {
  const event = run(posts(0, post(1, true), post(2)), posts(1, post(2), post(3, true)), {
    type: 'ZELTORA__USER_CREATE_STUDENT_POST_SUCCESS',
    payload: { object: { id: 9, targetEntityType: 'STUDENT_POST', zelEvent: { id: 5 } } },
  } as Action);
  expect(event.zelEventPosts).toEqual(['STUDENT_POST-1', 'STUDENT_POST-2', 'STUDENT_POST-9', 'STUDENT_POST-3']);
});

test('an empty ballot is no vote', () => {
  const vote = (electionVoteId?: string) => ZelEventActions.onGetElectionVoteTicketSuccess({ electionVoteId }, EVENT);
  expect(run(fetched, vote()).loggedInUserHasVoted).toBeUndefined();
  expect(run(fetched, vote('K7')).loggedInUserHasVoted).toBe(true);
});

test('what others have deleted leaves the lists of what an event sells', () => {
  const seller = { entityType: 'ZEL_EVENT', entityId: 5 };
  const page = (list: string, number: number, ...ids: number[]) =>
    ({
      type: `ZELTORA__ZELPRODUCT_${list}_SUCCESS`,
      payload: { number, content: ids.map((id) => ({ id, productOfferId: id, ...seller })) },
      params: seller,
    }) as Action;
  const event = run(
    ...['GET_ENTITY_OFFERS', 'GET_GROUP'].flatMap((list) => [page(list, 0, 1, 2), page(list, 0, 2), page(list, 1, 3)]),
  );
  expect(event).toMatchObject({ productOfferTicketIds: [2, 3], productGroupIds: [2, 3] });
});
