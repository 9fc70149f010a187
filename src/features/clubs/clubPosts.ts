/*
 * Keeps the order of the posts on each club's page as a list of keys, together with the last page
 * loaded and the number of pinned posts. Loaded pages, new posts, deletions and pinning all change
 * these fields, and the helpers of the feed work out the new order. Only a loaded page may create
 * the club's record; the other changes pass by a club that isn't known.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { POST, STUDENT_POST_ID, USER } from '#/core/requests/actionTypes';
import { ZelNowActions } from '#/features/feed/actions';
import { countPinned, withNewPost, withoutPost, withPostPage } from '#/features/feed/pinnedPosts';
import type { DeletedPost, FeedItemOf } from '#/features/feed/types';
import { ZelClubActions } from './actions';
import { clubOf, idOf, type State, type ZelClubState } from './clubRecords';
import type { StoredClub } from './types';

/**
 * Shared by both kinds of deletion. The key must be built just as when the post was listed, or
 * nothing would match.
 */
function removePost({ items }: State, { payload: { id, targetEntityType, zelClubId } }: { payload: DeletedPost }) {
  const club = zelClubId && items[zelClubId];
  if (!club) return;
  const key = STUDENT_POST_ID({ targetEntityType, id });
  // The page may change along with the keys, so both are written back together.
  const { keys, page } = withoutPost(key, club.zelClubPosts, club.zelClubPostsPage);
  Object.assign(club, { zelClubPosts: keys, zelClubPostsPage: page });
}

/**
 * Gives a club's fields the names that the feed's helpers expect.
 */
const orderOf = ({ zelClubPosts, numberOfPinnedPosts }: StoredClub) => ({
  keys: zelClubPosts,
  pinned: numberOfPinnedPosts,
});

/** Which posts a club shows, in which order. The posts themselves lie with all others. */
export const handleClubPosts = (builder: ActionReducerMapBuilder<ZelClubState>) =>
  builder
    .addCase(ZelClubActions.onGetZelClubFeedSuccess, (state, { payload: { zelClubPosts, zelClubId, size, page } }) => {
      const club = clubOf(state, zelClubId);
      const { keys, pinned } = withPostPage(orderOf(club), zelClubPosts, page);
      club.zelClubPosts = keys;
      club.numberOfPinnedPosts = pinned;
      // A full page suggests that more follow: with size 3, three posts give true and two give
      // false.
      club.zelClubPostsCanLoad = zelClubPosts.length >= size;
      club.zelClubPostsPage = page;
    })
    .addCase(success<FeedItemOf<'studentPost'>>(USER.CREATE_STUDENT_POST_SUCCESS), ({ items }, { payload }) => {
      const post = payload.object;
      const club = post?.zelClub && items[idOf(post.zelClub) ?? 0];
      if (!post || !club) return;
      club.zelClubPosts = withNewPost(orderOf(club), STUDENT_POST_ID(post));
    })
    .addCase(success<DeletedPost>(USER.DELETE_STUDENT_POST_SUCCESS), removePost)
    .addCase(success<DeletedPost>(POST.DELETE_INSTAGRAM_POST_SUCCESS), removePost)
    .addCase(ZelNowActions.onSetZelNowImportantSuccess, ({ items }, { payload: { zelClub, important } }) => {
      const club = items[zelClub?.id ?? 0];
      // Only the count changes here; the keys keep their order.
      if (club) countPinned(club, important ? 1 : -1);
    });
