import { weakMapMemoize } from '@reduxjs/toolkit';
import type { RootState } from './rootState';
import { unique } from './unique';

// A selector that builds its result hands out the same one until what it was built from changes: whatever shows it is
// drawn anew for each new one.

type Id = number | string;

const NO_IDS: Id[] = [];
const NOBODY: RootState['user']['items'][string] = {};

const cartAndPaid = weakMapMemoize((cartOrderIds: number[], begun: RootState['payment']['begun']) => {
  const paid = Object.values(begun).filter(({ state }) => state === 'paid');
  return unique([...cartOrderIds, ...paid.flatMap(({ subject }) => subject.orderId ?? [])]);
});

/** What was paid for stays in sight until that is confirmed, whatever the service makes of it meanwhile. */
export const selectCartOrderIds = ({ productOrder, payment }: RootState) =>
  cartAndPaid(productOrder.cartOrderIds, payment.begun);

/** How many things the cart holds; orders that a saved card pays by itself never lie in it. */
export const selectCartCount = (state: RootState) =>
  selectCartOrderIds(state)
    .map((id) => state.productOrder.items[id])
    .filter((order) => order && order.useSavedCard !== true)
    .flatMap((order) => order.orderItems ?? [])
    .reduce((sum, { quantity = 0 }) => sum + quantity, 0);

export const currentUserSelector = (state: RootState) => state.user.current;

export const userSelector = (state: RootState, id: Id) => state.user.items[id] ?? NOBODY;

const wholeNumber = (id: Id | null | undefined) => Number.parseInt(String(id), 10);

/** Of several records of one club, left over from earlier memberships, the best says how the student stands to it. */
const STATUS_RANKS = [/^MEMBER$/, /^PENDING/, /^CANCELLED_BANNED$/, /^CANCELLED/, /^DELETED$/];
const rankOf = (status: string) => {
  const rank = STATUS_RANKS.findIndex((pattern) => pattern.test(status));
  return rank < 0 ? STATUS_RANKS.length : rank;
};

const clubStatus = weakMapMemoize((memberships: RootState['user']['memberships'], clubId: number) => {
  const [best] = memberships
    .filter(({ zelClubId }) => wholeNumber(zelClubId) === clubId)
    .sort((a, b) => rankOf(a.zelMemberStatus) - rankOf(b.zelMemberStatus));
  return {
    zelMemberStatus: best?.zelMemberStatus || ('NOT_MEMBER' as const),
    membershipOfferId: best?.membershipOfferId || null,
    zelMemberId: best?.zelMemberId || null,
  };
});

export const selectCurrentUserClubMemberStatus = (state: RootState, { zelClubId }: { zelClubId?: Id | null }) =>
  clubStatus(state.user.memberships, wholeNumber(zelClubId));

const memberClubs = weakMapMemoize((memberships: RootState['user']['memberships']) =>
  memberships.flatMap(({ zelMemberStatus, zelClub }) => (zelMemberStatus === 'MEMBER' && zelClub) || []),
);

const NO_CLUBS: RootState['user']['zelCard']['activeZelClubs'] & object = [];

/** The clubs on the student's card. It comes with the memberships, which learn at once of a club joined since. */
export const selectCardClubs = ({ user }: RootState) => {
  const clubs = memberClubs(user.memberships);
  return clubs.length > 0 ? clubs : (user.zelCard.activeZelClubs ?? NO_CLUBS);
};

type Student = RootState['buddy']['list'][string];

const unknownStudent = weakMapMemoize((id: number): Student => ({ id, studentId: id }));
/** Lists show their students as they were when they were read. One's own name and picture are known better. */
const ownSummary = weakMapMemoize(
  (listed: Student, { pictureUrl, fullName }: RootState['user']['current']): Student => ({
    buddyRelation: null,
    userType: 'STUDENT',
    ...listed,
    fullName: fullName ?? listed.fullName,
    pictureUrl: pictureUrl === undefined ? listed.pictureUrl : pictureUrl,
  }),
);

/** A student as lists show one; of somebody who is not known yet it says nothing but the id. */
export const buddySelector = ({ buddy, user, authentication }: RootState, id: Id): Student => {
  const listed = buddy.list[id] ?? unknownStudent(Number(id));
  const isOwn = String(id) === String(authentication.instance?.studentId);
  return isOwn ? ownSummary(listed, user.current) : listed;
};

const listOf = weakMapMemoize((...students: Student[]) => students);

export const buddiesSelector = (state: RootState, { buddyIdList = NO_IDS }: { buddyIdList?: readonly Id[] }) =>
  listOf(...buddyIdList.map((id) => buddySelector(state, id)));

/** Boards hold the ids of their pictures, which lie in a slice of their own. */
interface BoardsState {
  inspiration: { list: Record<string, { id: number }> };
  inspirationCollection: {
    list: Record<string, { id: number; inspirations?: number[] }>;
    userMapping: Record<string, number[]>;
  };
}
type Picture<State extends BoardsState> = State['inspiration']['list'][string];
type Board<State extends BoardsState> = Omit<State['inspirationCollection']['list'][string], 'inspirations'> & {
  inspirations: Picture<State>[];
};

const recordsOf = weakMapMemoize((list: Record<string, unknown>, ids: readonly Id[]) =>
  ids.flatMap((id) => list[id] ?? []),
);
const boardWithPictures = weakMapMemoize(
  (board: BoardsState['inspirationCollection']['list'][string], pictures: Record<string, unknown>) => ({
    ...board,
    inspirations: recordsOf(pictures, board.inspirations ?? NO_IDS),
  }),
);
const boardsOf = weakMapMemoize(
  (boards: BoardsState['inspirationCollection']['list'], pictures: Record<string, unknown>, ids: readonly Id[]) =>
    ids.flatMap((id) => (boards[id] ? boardWithPictures(boards[id], pictures) : [])),
);

export const inspirationSelector = <State extends BoardsState>(
  state: State,
  { inspirationId }: { inspirationId: Id },
) => state.inspiration.list[inspirationId] as Picture<State> | undefined;

export const inspirationListSelector = <State extends BoardsState>(
  state: State,
  { inspirationIdList = NO_IDS }: { inspirationIdList?: readonly Id[] },
) => recordsOf(state.inspiration.list, inspirationIdList) as Picture<State>[];

export const inspirationCollectionSelector = <State extends BoardsState>(
  state: State,
  { collectionId }: { collectionId: Id },
) => {
  const board = state.inspirationCollection.list[collectionId];
  return board && (boardWithPictures(board, state.inspiration.list) as unknown as Board<State>);
};

export const inspirationCollectionListSelector = <State extends BoardsState>(
  state: State,
  { collectionIdList = NO_IDS }: { collectionIdList?: readonly Id[] },
) => boardsOf(state.inspirationCollection.list, state.inspiration.list, collectionIdList) as unknown as Board<State>[];

/** A student's boards in the student's order. */
export const userInspirationCollectionSelector = <State extends BoardsState>(
  state: State,
  { userId }: { userId: Id },
) => inspirationCollectionListSelector(state, { collectionIdList: state.inspirationCollection.userMapping[userId] });
