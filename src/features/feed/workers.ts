/*
 * Ties the requests for the feed, posts, likes, follows, comments and inspiration boards to the
 * calls that answer them. An entry is a bare function that sends, or an object whose `send` makes
 * the call and whose `payload` builds what is handed on, often from the request's parameters
 * rather than from the answer. Entries that read pass on the abort signal. Creations also tell
 * their helper where the new entry would be listed and what was known beforehand, so store and
 * signed-in student are read at the moment of sending.
 */
import { nowAsServerText } from '#/core/dateTimeUtils';
import { ID } from '#/core/requests/actionTypes';
import { type ApiResponse, apiClient, type LossProof } from '#/core/requests/apiClient';
import { formOf } from '#/core/requests/formOf';
import { listOf } from '#/core/requests/listOf';
import { createOnce, deleteOnce, orAgain, sendOnce } from '#/core/requests/lostAnswers';
import { RequestError } from '#/core/requests/RequestError';
import { url } from '#/core/requests/url';
import { workers } from '#/core/requests/workers';
import { getState, signedInId } from '#/core/store';
import type { Page } from '#/core/usePages';
import { UserActions } from '#/features/profile/actions';
import { ownList } from '#/features/profile/ownList';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';
import { appendPicture } from '#/platform/pictures/upload';
import {
  CommentActions,
  FeedActions,
  FollowActions,
  InspirationActions,
  LikeActions,
  PostActions,
  ZelNowActions,
} from './actions';
import { readFeed } from './feedEntries';
import type {
  CommentDTO,
  CreateStudentPostParams,
  EntityTarget,
  FeedItemDTO,
  FollowDTO,
  InspirationCollectionDTO,
  LikeDTO,
  PostDTO,
  StudentPostDTO,
} from './types';

export const feedWorkers = workers(FeedActions, {
  onGetFeedRequest: {
    // A size that is left out or 0 becomes 10, a missing page becomes 0.
    send: ({ size, page }, { signal }) =>
      apiClient.get(url`/api/student/feed/posts?size=${size || 10}&page=${page || 0}`, { signal }),
    // An empty answer goes on to `readFeed`, but an object or a non-empty text throws, so it is
    // never stored as a page of posts. The page handed on is the one asked for, not one read from
    // the answer.
    payload: (data: unknown, { page = 0 }) => {
      if (data && !Array.isArray(data)) throw new RequestError('No feed came');
      return { list: readFeed(data), page, timestamp: nowAsServerText().replace(' ', 'T') };
    },
  },
});

/**
 * Whatever is not a picture, caption or hobby ends up in `place`. An id of 0 or null becomes
 * undefined before `formOf` gets it.
 */
async function studentPostForm({ image = [], caption = '', hobbyIds = '', ...place }: CreateStudentPostParams) {
  const form = await formOf({
    zelClubId: place.zelClubId || undefined,
    zelEventId: place.zelEventId || undefined,
    caption,
  });
  // Each picture is awaited before the next, which keeps the order in which they were chosen. One
  // picture goes under `image`; two or more all go under `images`.
  for (const picture of image) await appendPicture(form, image.length === 1 ? 'image' : 'images', picture);
  // Appended directly, so the field is there whether or not hobbies were given.
  form.append('hobbyIds', hobbyIds);
  return form;
}

type Written = PostDTO | CommentDTO;

/** Others may write the same. */
const isOwn = (entry: Written) => 'student' in entry && entry.student?.id === signedInId();

/** Where a new post appears first. */
const newestPosts = ({ zelClubId, zelEventId }: CreateStudentPostParams) => {
  // The event goes before the club: a post with event 7 and club 3 is looked for in the list of
  // event 7.
  if (zelEventId) return url`/api/zelClub/feed/posts/zelEvent/${zelEventId}?size=20&page=0`;
  if (zelClubId) return url`/api/zelClub/feed/posts/${zelClubId}?size=20&page=0&sort=created,desc`;
  return '/api/student/feed/posts?size=20&page=0';
};

/**
 * Reads a single page, so a post that has already slipped past its 20 entries is not found here.
 */
async function ownPosts(place: string) {
  const { status, data } = await apiClient.get(place);
  // An entry of another kind, or one without its object, turns into an empty list, which `flatMap`
  // drops. Otherwise the bare post remains, without its feed wrapping.
  const posts = readFeed(data).flatMap((entry) => (entry.feedPostType === 'studentPost' && entry.object) || []);
  return { status, data: posts.filter(isOwn) };
}

/** Who writes a post has the newest before them, unless they could not be had. */
function heldPosts() {
  // Student posts from every place count, not only those of the club or event written to. With
  // none held the result is undefined, not an empty list, which would claim that nothing had been
  // there before.
  const posts = Object.values(getState().zelNow.items).filter((post) => post.targetEntityType === 'STUDENT_POST');
  return posts.length ? posts : undefined;
}

const studentPostWorkers = workers(UserActions, {
  onCreateStudentPostRequest: {
    // `heldPosts()` is evaluated before `createOnce` is even called, so what counts as known is
    // the state before this post went out.
    send: (post) =>
      createOnce<PostDTO, FeedItemDTO>(post, {
        // The form is built inside `send`, so each call of it makes a new one.
        send: async () => apiClient.post('/api/studentPost/createStudentPost', await studentPostForm(post)),
        place: newestPosts(post),
        list: ownPosts,
        known: heldPosts(),
        id: 'id',
        name: 'caption',
        // The bare post is wrapped as an entry of the feed, the shape in which the store's lists
        // hold it.
        answer: (object) => ({ feedPostType: 'studentPost', object: object as StudentPostDTO }),
      }),
    // Its pictures may take long, and hold up nothing but the next post.
    target: () => 'new post',
  },
  onDeleteStudentPostRequest: {
    send: (post) => deleteOnce(() => apiClient.post('/api/studentPost/delete', post)),
    // The answer is not used. The id is handed on twice, as `studentPostId` and as `id`, together
    // with the kind and the place of the post.
    payload: (_, { studentPostId, zelClubId, zelEventId }) => ({
      studentPostId,
      id: studentPostId,
      zelClubId,
      zelEventId,
      targetEntityType: 'STUDENT_POST',
    }),
  },
  onGetStudentPostRequest: ({ studentPostId }, { signal }) =>
    apiClient.get(url`/api/studentPost/${studentPostId}`, { signal }),
});

/** Everything that is done to posts. */
export const zelNowWorkers = [
  ...workers(ZelNowActions, {
    onSetZelNowImportantRequest: {
      send: ({ entityId, important }) =>
        apiClient.post<StudentPostDTO>('/api/studentPost/important', { studentPostId: entityId, important }),
      policy: 'wish',
    },
    onReportStudentPostRequest: {
      // The report itself is handed on as payload, since the answer is ignored.
      send: (report) => orAgain(() => apiClient.post('/api/abusive/report', report)),
      payload: (_, report) => report,
    },
  }),
  ...workers(PostActions, {
    onDeleteInstagramPostRequest: {
      // The id travels in the request's `data`, not in the url.
      send: ({ instagramPostId }) =>
        deleteOnce(() => apiClient.delete('/api/zelClub/instagram/delete', { data: { instagramPostId } })),
      payload: (_, { instagramPostId, zelClubId, zelEventId }) => ({
        id: instagramPostId,
        targetEntityType: 'INSTAGRAM_POST' as const,
        zelClubId,
        zelEventId,
      }),
    },
  }),
  ...studentPostWorkers,
];

/**
 * Leaves only the two fields that name the target, so nothing else in the action's parameters is
 * sent along.
 */
const target = ({ entityId, entityType }: EntityTarget) => ({ entityId, entityType });

export const likeWorkers = workers(LikeActions, {
  onCreateLikeRequest: { send: (liked) => apiClient.post('/api/like/create', target(liked)), policy: 'wish' },
  onDeleteLikeRequest: {
    send: (liked) => apiClient.delete('/api/like/deleteUsingEntityTypeAndEntityId', { data: target(liked) }),
    policy: 'wish',
  },
  onGetLikeRequest: ({ entityType, entityId, size, page }, { signal }) =>
    apiClient.get<Page<LikeDTO>>(
      url`/api/like/get?entityType=${entityType}&entityId=${entityId}&size=${size || 20}&page=${page || 0}`,
      { signal },
    ),
});

export const followWorkers = workers(FollowActions, {
  onCreateFollowRequest: { send: (followed) => apiClient.post('/api/follow/create', target(followed)), policy: 'wish' },
  onDeleteFollowRequest: {
    send: (followed) => apiClient.delete('/api/follow/deleteUsingEntityTypeAndEntityId', { data: target(followed) }),
    policy: 'wish',
  },
  // The page size is fixed at 15; only the page can be chosen.
  onGetEntityFollowersRequest: ({ entityType, entityId, page }, { signal }) =>
    apiClient.get<Page<FollowDTO>>(
      url`/api/follow/get?entityType=${entityType}&entityId=${entityId}&size=15&page=${page || 0}`,
      { signal },
    ),
});

/**
 * Highest comment id first. The same url serves the list on screen and the search for a comment
 * just written, which takes the defaults: the first 20. Defaults replace only undefined, so a size
 * of 0 would stay 0 here.
 */
const commentsOn = ({ entityType, entityId }: EntityTarget, size = 20, page = 0) =>
  url`/api/comment/get?sort=commentId,desc&entityType=${entityType}&entityId=${entityId}&size=${size}&page=${page}`;

async function ownComments(place: string) {
  const { status, data } = await apiClient.get<Page<CommentDTO>>(place);
  return { status, data: listOf(data.content).filter(isOwn) };
}

/** Of what was never listed, nobody knows what is new. */
const heldComments = (target: EntityTarget) => {
  // The lists are kept by target, the comments all together. What is returned therefore includes
  // comments on other targets, which does no harm to a comparison by id.
  const { entityList, allComments } = getState().comment;
  // Compared with undefined because page 0 is a listed page too.
  return entityList[ID(target)]?.page === undefined ? undefined : Object.values(allComments);
};

export const commentWorkers = workers(CommentActions, {
  onGetCommentRequest: ({ commentId }, { signal }) =>
    apiClient.get<CommentDTO>(url`/api/comment/${commentId}`, { signal }),
  // Once size and page are taken out, the rest names the target.
  onGetEntityCommentsRequest: ({ size, page, ...commented }, { signal }) =>
    apiClient.get<Page<CommentDTO>>(commentsOn(commented, size, page), { signal }),
  onCreateCommentRequest: {
    send: (comment) =>
      createOnce<CommentDTO>(comment, {
        send: () => apiClient.post('/api/comment/create', comment),
        place: commentsOn(comment),
        list: ownComments,
        known: heldComments(comment),
        id: 'id',
        name: 'content',
      }),
    // The request's fields are spread last and win over those of the answer, so the comment keeps
    // the target and the words it was sent with.
    payload: (created: CommentDTO, comment) => ({ ...created, ...comment }),
  },
  // `entityId` is the comment's own id here, not that of the post it stands under; the service
  // gets it as `commentId`.
  onUpdateCommentRequest: ({ entityId, content }) =>
    orAgain(() => apiClient.post<CommentDTO>('/api/comment/updateComment', { commentId: entityId, content })),
  onDeleteCommentRequest: {
    send: ({ entityId }) =>
      deleteOnce(() => apiClient.delete('/api/comment/delete', { data: { commentId: entityId } })),
    // The parent is not sent to the service. It is handed on so that the comment can be found
    // under what it was written on.
    payload: (_, { entityId, parentEntityId, parentEntityType }) => ({
      comment: { entityId, entityType: 'COMMENT' },
      parent: { entityId: parentEntityId, entityType: parentEntityType },
    }),
  },
});

type Board = InspirationCollectionDTO;

/** Puts a picture on a board, which is the answer. */
const putOnBoard = (collectionId: number, picture: object, send: () => Promise<ApiResponse<Board>>) =>
  sendOnce<Board, Board>({
    key: `board ${collectionId} ${JSON.stringify(picture)}`,
    isRepeatable: true,
    send,
    // Fetches the whole board, so that `find` can compare two states of it.
    look: async () => (await apiClient.get<Board>(url`/api/inspirationCollection/${collectionId}`)).data,
    // The board counts as changed once it holds an id that it did not hold before: 1, 2 and then
    // 1, 2, 3 gives the new board, while 1, 2 again gives undefined. If the earlier board had no
    // list, any picture on it is new.
    find: (now, before) =>
      now.inspirations?.some(({ id }) => !before.inspirations?.some((other) => other.id === id)) ? now : undefined,
  });

/**
 * The caption is part of the key, so the same picture with other words is a different request.
 */
const uploadTo = (collectionId: number, picture: PickedImage, caption = '') =>
  putOnBoard(collectionId, { ...picture, caption }, async () =>
    apiClient.post('/api/student/addInspiration', await formOf({ caption, collectionId, file: picture })),
  );

/**
 * The signed-in student's own boards are the list to look in, and a board is matched by its title.
 * Callers must therefore pass `title` under that very name.
 */
const createBoard = (board: { title: string; [field: string]: unknown }, send: () => Promise<ApiResponse<Board>>) =>
  createOnce<Board>(board, { send, ...ownList<Board>('inspirationCollections'), id: 'id', name: 'title' });

/**
 * The numbers that end the names `image_0` to `image_3` and `caption_0` to `caption_3`. A picture
 * under a higher number would not be uploaded.
 */
const PICTURES_AT_ONCE = [0, 1, 2, 3];

export const inspirationWorkers = workers(InspirationActions, {
  onGetInspirationCollectionRequest: ({ inspirationCollectionId }, { signal }) =>
    apiClient.get<Board>(url`/api/inspirationCollection/${inspirationCollectionId}`, { signal }),
  onGetUserInspirationCollectionsRequest: {
    send: ({ userId }, { signal }) => apiClient.get(url`/api/student/${userId}/inspirationCollections`, { signal }),
    payload: (boards: Board[] | '') => listOf(boards),
  },
  onGetInspirationRequest: ({ inspirationId }, { signal }) =>
    apiClient.get(url`/api/inspiration/${inspirationId}`, { signal }),
  onSetInspirationCaptionRequest: {
    send: ({ caption, inspirationId }) =>
      orAgain(() => apiClient.post('/api/student/setInspirationCaption', { caption, inspirationId })),
    payload: (_, { caption, inspirationId }) => ({ caption, inspirationId }),
  },
  /** Each picture is an upload of its own, one after another: what is new on the board tells which have arrived. */
  onCreateInspirationRequest: async (uploads) => {
    // Holds the answer of the last upload. With only `image_0` and `image_2` given there are two
    // uploads, and the second one's board is returned. If one fails the error ends the loop: later
    // pictures are not tried, earlier ones stay on the board.
    let answer: LossProof<Board> | undefined;
    for (const index of PICTURES_AT_ONCE) {
      const picture = uploads[`image_${index}`];
      if (picture) answer = await uploadTo(uploads.collectionId, picture, uploads[`caption_${index}`]);
    }
    // Without any picture there is no board to answer with.
    if (!answer) throw new RequestError('No picture to upload');
    return answer;
  },
  // Shares the check with uploads, but its key holds the id of the pinned picture instead of a
  // file.
  onPinInspirationRequest: ({ caption = '', inspirationId, collectionId }) =>
    putOnBoard(collectionId, { inspirationId, caption }, async () =>
      apiClient.post(
        '/api/student/pinInspiration',
        await formOf({ caption, inspirationId, inspirationCollectionId: collectionId }),
      ),
    ),
  // The board is named in the url, the picture in the body.
  onDeleteInspirationRequest: ({ collectionId, inspirationId }) =>
    deleteOnce(() => apiClient.post(url`/api/student/deleteInspiration/${collectionId}`, { inspirationId })),
  onCreateInspirationCollectionRequest: ({ title, caption, hobbyId }) =>
    createBoard({ title, caption, hobbyId }, () =>
      apiClient.post('/api/student/createInspirationCollection', { title, caption, hobby: { hobbyId } }),
    ),
  onCreateInspirationCollectionWithInspirationsRequest: ({ collection, inspirations }) =>
    createBoard(collection, async () => {
      const form = await formOf({
        inspirationCollectionTitle: collection.title,
        inspirationCollectionCaption: collection.caption,
        hobbyId: collection.hobbyId,
      });
      // Field names count from 1: the first picture goes as `inspirationCaption1` and `file1`. A
      // missing caption is still appended, so every file has its partner.
      for (const [index, { caption = '', image }] of inspirations.entries()) {
        form.append(`inspirationCaption${index + 1}`, caption);
        await appendPicture(form, `file${index + 1}`, image);
      }
      return apiClient.post('/api/student/createInspirationCollectionWithInspirations', form);
    }),
  // The title is renamed for `createBoard`, which matches by `title`, and goes out under its long
  // name again in the form.
  onCreateInspirationCollectionWithPinInspirationRequest: ({ inspirationCollectionTitle: title, ...board }) =>
    createBoard({ title, ...board }, async () =>
      apiClient.post(
        '/api/student/createInspirationCollectionWithPinInspiration',
        await formOf({
          inspirationCollectionTitle: title,
          inspirationCollectionCaption: board.inspirationCollectionCaption,
          hobbyId: board.hobbyId,
          caption: board.caption,
          inspirationId: board.inspirationId,
        }),
      ),
    ),
  onUpdateInspirationCollectionRequest: ({ collectionId, title, caption, hobbyId }) =>
    orAgain(() =>
      apiClient.post('/api/student/updateInspirationCollection', {
        inspirationCollectionId: collectionId,
        title,
        caption,
        hobby: { hobbyId },
      }),
    ),
  onDeleteInspirationCollectionRequest: ({ inspirationCollectionId }) =>
    deleteOnce(() =>
      apiClient.delete('/api/student/deleteInspirationCollection', { data: { inspirationCollectionId } }),
    ),
  onSetInspirationCollectionPositionRequest: ({ newOrder }) =>
    orAgain(() => apiClient.post('/api/inspirationCollection/setPosition', newOrder)),
});
