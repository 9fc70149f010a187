import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { POST, STUDENT_POST_ID, USER, ZELCLUB, ZELEVENT } from '#/core/requests/actionTypes';
import { counter } from '#/core/requests/counter';
import { unique } from '#/core/unique';
import { ZelNowActions } from './actions';
import { beginsAnew } from './feedEntries';
import type { DeletedPost, FeedItemOf, FeedPageParams, StudentPostDTO } from './types';

type Place = 'zelClub' | 'zelEvent';

/** What a club or an event knows of its posts: they themselves lie with all others. */
type PlaceRecord = { [Name in `${Place}Posts`]?: string[] } & { [Name in `${Place}PostsPage`]?: number } & {
  [Name in `${Place}PostsCanLoad`]?: boolean;
} & { numberOfPinnedPosts?: number };

type State = { items: Record<string, PlaceRecord> };

type PostPage = Record<`${Place}Posts`, FeedItemOf<'studentPost' | 'instagramPost'>[]> &
  Record<`${Place}Id`, number | string> & { size: number; page: number };

const PAGE_CAME = { zelClub: ZELCLUB.GET_FEED_SUCCESS, zelEvent: ZELEVENT.GET_FEED_SUCCESS };

const countPinned = counter('numberOfPinnedPosts');

/** Which posts a club or an event shows, in which order: the pinned ones stay at the top. */
export function handlePlacePosts<Slice extends State>(
  cases: ActionReducerMapBuilder<Slice>,
  place: Place,
  /** Its posts may come before the club or the event itself. */
  recordOf: (state: Slice, id: number | string) => PlaceRecord,
) {
  // All else in the slice stays as it is.
  const builder = cases as unknown as ActionReducerMapBuilder<State>;
  const [posts, postsPage, canLoad] = [`${place}Posts`, `${place}PostsPage`, `${place}PostsCanLoad`] as const;

  /** A post for an event is none of its club's. */
  const placeOf = ({ items }: State, post: Partial<StudentPostDTO>) =>
    place === 'zelClub' && post.zelEvent ? undefined : items[post[place]?.id ?? 0];

  const remove = ({ items }: State, { payload }: { payload: DeletedPost }) => {
    const record = items[payload[`${place}Id`] ?? 0];
    const key = STUDENT_POST_ID(payload);
    if (!record?.[posts]?.includes(key)) return;
    record[posts] = record[posts].filter((other) => other !== key);
    // What follows has moved up by one, into the last page: that one is to be asked for again.
    record[postsPage] = Math.max(-1, (record[postsPage] ?? 0) - 1);
  };

  builder
    .addCase(success<PostPage, FeedPageParams>(PAGE_CAME[place]), (state, { payload, params }) => {
      const record = recordOf(state as Slice, payload[`${place}Id`]);
      if (beginsAnew(payload.page, params)) Object.assign(record, { [posts]: [], numberOfPinnedPosts: 0 });
      const known = record[posts] ?? [];
      const added = payload[posts].flatMap(({ object }) =>
        object && !known.includes(STUDENT_POST_ID(object)) ? object : [],
      );
      record[posts] = unique([...known, ...added.map(STUDENT_POST_ID)]);
      countPinned(record, added.filter(({ important }) => important).length);
      record[canLoad] = payload[posts].length >= payload.size;
      record[postsPage] = payload.page;
    })
    .addCase(success<FeedItemOf<'studentPost'>>(USER.CREATE_STUDENT_POST_SUCCESS), (state, { payload: { object } }) => {
      const record = object && placeOf(state, object);
      if (!record) return;
      const { [posts]: keys = [], numberOfPinnedPosts: pinned = 0 } = record;
      record[posts] = unique([...keys.slice(0, pinned), STUDENT_POST_ID(object), ...keys.slice(pinned)]);
    })
    .addCase(success<DeletedPost>(USER.DELETE_STUDENT_POST_SUCCESS), remove)
    .addCase(success<DeletedPost>(POST.DELETE_INSTAGRAM_POST_SUCCESS), remove)
    .addCase(ZelNowActions.onSetZelNowImportantSuccess, (state, { payload }) => {
      const record = placeOf(state, payload);
      if (record) countPinned(record, payload.important ? 1 : -1);
    });
}
