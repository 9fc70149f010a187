import { ask } from '#/core/requests/ask';
import { createRunner } from '#/core/requests/runner';
import { createStore, getState, type Reducers, setAppStore } from '#/core/store';
import { ZelClubActions } from '#/features/clubs/actions';
import { clubWorkers } from '#/features/clubs/workers';
import { userReducer } from '#/features/profile/userSlice';
import { membershipWorkers } from './workers';

const record = (zelMemberId: number, membershipOfferId: number, zelMemberStatus: string) => ({
  zelMemberId,
  zelMemberStatus,
  membershipOffer: { membershipOfferId },
});

/** Every change fails without an answer; `zelMembers` is how the memberships stand afterwards. */
function serve(zelMembers: object[] | 'offline') {
  globalThis.fetch = jest.fn(async (_: string, { method }: RequestInit) => {
    if (method !== 'GET' || zelMembers === 'offline') throw new TypeError('Lost');
    return { ok: true, status: 200, text: async () => JSON.stringify({ zelMembers }) };
  }) as never;
  const reducers = { authentication: (state = {}) => state, user: userReducer };
  setAppStore(createStore(reducers as unknown as Reducers, createRunner([...clubWorkers, ...membershipWorkers])));
}

const originalFetch = globalThis.fetch;
afterEach(() => {
  globalThis.fetch = originalFetch;
});

const apply = () =>
  ask(
    ZelClubActions.onBecomeClubMembersRequest,
    [7, 8].map((membershipOfferId) => ({ membershipOffer: { membershipOfferId } }) as never),
  );

test('an application whose answer was lost goes on with what came of it', async () => {
  serve([record(1, 7, 'CANCELLED_EXPIRED'), record(2, 8, 'PENDING_APPROVAL'), record(3, 7, 'MEMBER')]);
  expect((await apply())?.map(({ zelMemberId }) => zelMemberId)).toEqual([3, 2]);
});

test.each([
  ['nothing of it arrived', [record(1, 7, 'CANCELLED_EXPIRED')]],
  ['one club still waits for answers', [record(2, 8, 'PENDING_USER_FEEDBACK'), record(3, 7, 'MEMBER')]],
  ['nobody can tell', 'offline' as const],
])('an application has failed when %s', async (_, members) => {
  serve(members);
  await expect(apply()).rejects.toThrow('No answer');
});

test('a request is withdrawn when the records say so, and else shows how it stands now', async () => {
  const withdraw = () => ask(ZelClubActions.onDeleteZelClubMemberRequest, { zelMemberId: 1 });
  serve([record(1, 7, 'CANCELLED_REQUEST_BY_USER')]);
  expect(await withdraw()).toMatchObject({ zelMemberStatus: 'CANCELLED_REQUEST_BY_USER' });
  serve([record(1, 7, 'MEMBER')]);
  await expect(withdraw()).rejects.toThrow('No answer');
  expect(getState().user.memberships).toMatchObject([{ zelMemberStatus: 'MEMBER' }]);
});
