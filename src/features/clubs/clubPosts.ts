import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { success } from '#/core/actions';
import { POST, STUDENT_POST_ID, USER } from '#/core/actionTypes';
import { ZelNowActions } from '#/features/feed/actions';
import type { DeletedPost, FeedItemOf } from '#/features/feed/types';
import { ZelClubActions } from './actions';
import { clubOf, idOf, type State, unique, type ZelClubState } from './clubRecords';

function removePost({ items }: State, { payload: { id, targetEntityType, zelClubId } }: { payload: DeletedPost }) {
  const club = zelClubId && items[zelClubId];
  if (club) club.zelClubPosts = club.zelClubPosts?.filter((key) => key !== STUDENT_POST_ID({ targetEntityType, id }));
}

/** Which posts a club shows, in which order. The posts themselves lie with all others. */
export const handleClubPosts = (builder: ActionReducerMapBuilder<ZelClubState>) =>
  builder
    .addCase(ZelClubActions.onGetZelClubFeedSuccess, (state, { payload: { zelClubPosts, zelClubId, size, page } }) => {
      const club = clubOf(state, zelClubId);
      const posts = zelClubPosts.flatMap(({ object }) => object ?? []);
      const pinned = posts.filter(({ important }) => important).length;
      club.zelClubPosts = unique([...(page === 0 ? [] : (club.zelClubPosts ?? [])), ...posts.map(STUDENT_POST_ID)]);
      club.numberOfPinnedPosts = (page === 0 ? 0 : (club.numberOfPinnedPosts ?? 0)) + pinned;
      club.zelClubPostsCanLoad = zelClubPosts.length >= size;
      club.zelClubPostsPage = page;
    })
    .addCase(success<FeedItemOf<'studentPost'>>(USER.CREATE_STUDENT_POST_SUCCESS), ({ items }, { payload }) => {
      const post = payload.object;
      const club = post?.zelClub && items[idOf(post.zelClub) ?? 0];
      if (!post || !club) return;
      // The pinned posts stay at the top.
      const { zelClubPosts = [], numberOfPinnedPosts = 0 } = club;
      club.zelClubPosts = unique([
        ...zelClubPosts.slice(0, numberOfPinnedPosts),
        STUDENT_POST_ID(post),
        ...zelClubPosts.slice(numberOfPinnedPosts),
      ]);
    })
    .addCase(success<DeletedPost>(USER.DELETE_STUDENT_POST_SUCCESS), removePost)
    .addCase(success<DeletedPost>(POST.DELETE_INSTAGRAM_POST_SUCCESS), removePost)
    .addCase(ZelNowActions.onSetZelNowImportantSuccess, ({ items }, { payload: { zelClub, important } }) => {
      const club = items[zelClub?.id ?? 0];
      if (club) club.numberOfPinnedPosts = (club.numberOfPinnedPosts ?? 0) + (important ? 1 : -1);
    });
