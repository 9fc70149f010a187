/*
 * Defines the actions for the feed, likes, follows, comments and boards, mostly as triples of
 * request, success and failure that share one type of params. Mind the order of the type
 * arguments: `request` takes the params first and then the expected answer, `success` the answer
 * first and then the params, and `failure` the params alone. A success carries its params beside
 * the payload, so a reducer can tell what an answer belongs to. The local types describe these
 * params, and those shared with other modules are exported.
 */
import { failure, request, success } from '#/core/requests/actions';
import { COMMENT, FEED, FOLLOW, INSPIRATION, LIKE, POST, ZELNOW } from '#/core/requests/actionTypes';
import type { Page } from '#/core/usePages';
import type { HobbyDTO } from '#/features/profile/types';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';
import type {
  CommentDTO,
  DeletedPost,
  EntityTarget,
  FeedPage,
  FeedPageParams,
  FollowDTO,
  InspirationCollectionDTO,
  InspirationDTO,
  LikeDTO,
  StudentPostDTO,
} from './types';

/**
 * Both are optional, so whoever handles the request has to supply defaults. It is joined to an
 * `EntityTarget` for likes and comments, whereas lists of followers can be asked for by `page`
 * alone.
 */
interface PageParams {
  page?: number;
  size?: number;
}

/**
 * The params stay with the answer, so a reducer can see which page of which feed has arrived.
 */
export const FeedActions = {
  onGetFeedRequest: request<FeedPageParams, FeedPage>(FEED.GET_REQUEST),
  onGetFeedSuccess: success<FeedPage, FeedPageParams>(FEED.GET_SUCCESS),
  onGetFeedFailure: failure<FeedPageParams>(FEED.GET_FAILURE),
};

/**
 * One action both sets and clears the mark, depending on the flag.
 */
type Important = EntityTarget & { important: boolean };
/**
 * Serves as params and as payload, so the success repeats what was reported.
 */
type Report = EntityTarget & { text: string };

/**
 * Marking a post is answered with the whole post, but a report only with its own target and text.
 * A reducer can therefore replace the post after the first and not after the second.
 */
export const ZelNowActions = {
  onSetZelNowImportantRequest: request<Important, StudentPostDTO>(ZELNOW.SET_IMPORTANT_REQUEST),
  onSetZelNowImportantSuccess: success<StudentPostDTO, Important>(ZELNOW.SET_IMPORTANT_SUCCESS),
  onSetZelNowImportantFailure: failure<Important>(ZELNOW.SET_IMPORTANT_FAILURE),

  onReportStudentPostRequest: request<Report, Report>(ZELNOW.REPORT_REQUEST),
  onReportStudentPostSuccess: success<Report, Report>(ZELNOW.REPORT_SUCCESS),
  onReportStudentPostFailure: failure<Report>(ZELNOW.REPORT_FAILURE),
};

/**
 * The post's id alone is required. Club and event are optional and name the place from which it is
 * deleted, so a handler must cope with neither being given.
 */
type InstagramPostId = { instagramPostId: number; zelClubId?: number; zelEventId?: number };

/**
 * The payload is a `DeletedPost` and not the params, so the two have to be read separately.
 */
export const PostActions = {
  onDeleteInstagramPostRequest: request<InstagramPostId, DeletedPost>(POST.DELETE_INSTAGRAM_POST_REQUEST),
  onDeleteInstagramPostSuccess: success<DeletedPost, InstagramPostId>(POST.DELETE_INSTAGRAM_POST_SUCCESS),
  onDeleteInstagramPostFailure: failure<InstagramPostId>(POST.DELETE_INSTAGRAM_POST_FAILURE),
};

/**
 * Creating and deleting have an `unknown` payload: what was liked can be read only from the
 * params. Just the third triple, which lists the likes of a target page by page, has an answer
 * with a type.
 */
export const LikeActions = {
  onCreateLikeRequest: request<EntityTarget>(LIKE.CREATE_REQUEST),
  onCreateLikeSuccess: success<unknown, EntityTarget>(LIKE.CREATE_SUCCESS),
  onCreateLikeFailure: failure<EntityTarget>(LIKE.CREATE_FAILURE),

  onDeleteLikeRequest: request<EntityTarget>(LIKE.DELETE_REQUEST),
  onDeleteLikeSuccess: success<unknown, EntityTarget>(LIKE.DELETE_SUCCESS),
  onDeleteLikeFailure: failure<EntityTarget>(LIKE.DELETE_FAILURE),

  onGetLikeRequest: request<EntityTarget & PageParams, Page<LikeDTO>>(LIKE.GET_REQUEST),
  onGetLikeSuccess: success<Page<LikeDTO>, EntityTarget & PageParams>(LIKE.GET_SUCCESS),
  onGetLikeFailure: failure<EntityTarget & PageParams>(LIKE.GET_FAILURE),
};

/** Of clubs ("ZEL_CLUB") and events ("ZEL_EVENT"). */
export const FollowActions = {
  onCreateFollowRequest: request<EntityTarget>(FOLLOW.CREATE_REQUEST),
  onCreateFollowSuccess: success<unknown, EntityTarget>(FOLLOW.CREATE_SUCCESS),
  onCreateFollowFailure: failure<EntityTarget>(FOLLOW.CREATE_FAILURE),

  onDeleteFollowRequest: request<EntityTarget>(FOLLOW.DELETE_REQUEST),
  onDeleteFollowSuccess: success<unknown, EntityTarget>(FOLLOW.DELETE_SUCCESS),
  onDeleteFollowFailure: failure<EntityTarget>(FOLLOW.DELETE_FAILURE),

  onGetEntityFollowersRequest: request<EntityTarget & { page?: number }, Page<FollowDTO>>(
    FOLLOW.GET_ENTITY_FOLLOWERS_REQUEST,
  ),
  onGetEntityFollowersSuccess: success<Page<FollowDTO>, EntityTarget & { page?: number }>(
    FOLLOW.GET_ENTITY_FOLLOWERS_SUCCESS,
  ),
  onGetEntityFollowersFailure: failure<EntityTarget & { page?: number }>(FOLLOW.GET_ENTITY_FOLLOWERS_FAILURE),
};

/**
 * The id may also be a text, so compare it with a numeric id only after converting one of them.
 */
type CommentId = { commentId: number | string };
/**
 * The target is what the comment is written on, since the comment has no id of its own yet. An
 * update takes the comment's id in the same field.
 */
type NewComment = EntityTarget & { content: string };
/** `entityId` is the comment's own id. */
type CommentText = { entityId: number; content: string };
/**
 * Names the comment by `entityId` and what it stands under by id and type, all on one level. The
 * parent is needed because a reducer cannot find from the comment's id alone whose comments have
 * become fewer.
 */
type CommentOfParent = { entityId: number; parentEntityId: number | string; parentEntityType: string };
/**
 * The same facts as in the params of the deletion, but as two complete targets, so that each can
 * be handled like any other `EntityTarget`.
 */
export type DeletedComment = { comment: EntityTarget; parent: EntityTarget };

/**
 * Creating and updating answer with the full comment, which can be stored as it is. Deleting
 * answers with two targets and no text. Lists come as pages and keep their target in the params,
 * as a page itself does not have to say whose comments it holds.
 */
export const CommentActions = {
  onGetCommentRequest: request<CommentId, CommentDTO>(COMMENT.GET_REQUEST),
  onGetCommentSuccess: success<CommentDTO, CommentId>(COMMENT.GET_SUCCESS),
  onGetCommentFailure: failure<CommentId>(COMMENT.GET_FAILURE),

  onGetEntityCommentsRequest: request<EntityTarget & PageParams, Page<CommentDTO>>(COMMENT.GET_ENTITY_COMMENTS_REQUEST),
  onGetEntityCommentsSuccess: success<Page<CommentDTO>, EntityTarget & PageParams>(COMMENT.GET_ENTITY_COMMENTS_SUCCESS),
  onGetEntityCommentsFailure: failure<EntityTarget & PageParams>(COMMENT.GET_ENTITY_COMMENTS_FAILURE),

  onCreateCommentRequest: request<NewComment, CommentDTO>(COMMENT.CREATE_REQUEST),
  onCreateCommentSuccess: success<CommentDTO, NewComment>(COMMENT.CREATE_SUCCESS),
  onCreateCommentFailure: failure<NewComment>(COMMENT.CREATE_FAILURE),

  onUpdateCommentRequest: request<CommentText, CommentDTO>(COMMENT.UPDATE_REQUEST),
  onUpdateCommentSuccess: success<CommentDTO, CommentText>(COMMENT.UPDATE_SUCCESS),
  onUpdateCommentFailure: failure<CommentText>(COMMENT.UPDATE_FAILURE),

  onDeleteCommentRequest: request<CommentOfParent, DeletedComment>(COMMENT.DELETE_REQUEST),
  onDeleteCommentSuccess: success<DeletedComment, CommentOfParent>(COMMENT.DELETE_SUCCESS),
  onDeleteCommentFailure: failure<CommentOfParent>(COMMENT.DELETE_FAILURE),
};

/**
 * A short name for the answers below. After an upload the success promises only a `Partial` of it,
 * so there a reducer must check each field before using it.
 */
type Board = InspirationCollectionDTO;
/**
 * Reading and deleting a board use this longer name for its id, while pins, uploads and edits call
 * it `collectionId`. The two kinds of params cannot stand in for each other.
 */
type BoardId = { inspirationCollectionId: number | string };
/**
 * Used for reading one picture. The id may be a text, unlike in the types that change a picture.
 */
type PictureId = { inspirationId: number | string };
/**
 * Enough to create a board: title and hobby are required, the caption is not.
 */
type BoardTexts = { title: string; caption?: string; hobbyId: number };
/**
 * Also the payload of the success, so the new text can be stored without reading the picture
 * again.
 */
type Caption = { inspirationId: number; caption: string };
/**
 * Deleting needs both ids, and its `unknown` payload leaves the params as the only source for what
 * has gone from which board.
 */
type PictureOfBoard = { collectionId: number; inspirationId: number };
/**
 * The caption is optional and belongs to the pinned picture, not to the board.
 */
type Pin = PictureOfBoard & { caption?: string };
/**
 * An edit sends all texts again, not just the changed ones. `hobbyId` is required even if `hobby`
 * is given; the latter may be the full record or just an id with a name. As the payload is
 * `unknown`, new values have to be taken from these params.
 */
type BoardEdit = BoardTexts & { collectionId: number; hobby?: HobbyDTO | { hobbyId: number; hobbyName?: string } };
/**
 * Each entry carries its position explicitly, so the order of the array itself says nothing: `[{
 * inspirationCollectionId: 5, position: 1 }, { inspirationCollectionId: 8, position: 0 }]` puts
 * board 8 before board 5.
 */
export type BoardOrder = { inspirationCollectionId: number; position: number }[];
/**
 * Wraps the list so that the params are an object like those of the other actions.
 */
type Reordering = { newOrder: BoardOrder };
/** `image_0` to `image_3`, each with its `caption_0` to `caption_3`. */
type Uploads = { collectionId: number } & { [image: `image_${number}`]: PickedImage | undefined } & {
  /**
   * The type accepts a number of any size after the underscore, so the compiler does not enforce
   * the limit of four. Picture and caption belong together by that number alone: `caption_2`
   * describes `image_2`.
   */
  [caption: `caption_${number}`]: string | undefined;
};
/**
 * Here each picture sits in one object with its caption, so no numbered keys are needed and the
 * image cannot be left out.
 */
type BoardWithUploads = { collection: BoardTexts; inspirations: { caption?: string; image: PickedImage }[] };
/**
 * Everything is on one level, hence the long names: `inspirationCollectionCaption` describes the
 * board and `caption` the pinned picture. `BoardTexts` therefore cannot be passed on as it is.
 */
type BoardWithPin = {
  inspirationCollectionTitle: string;
  inspirationCollectionCaption?: string;
  hobbyId: number;
  caption?: string;
  inspirationId: number;
};

/** Boards ("collections") and their pictures. */
export const InspirationActions = {
  onGetInspirationCollectionRequest: request<BoardId, Board>(INSPIRATION.GET_COLLECTION_REQUEST),
  onGetInspirationCollectionSuccess: success<Board, BoardId>(INSPIRATION.GET_COLLECTION_SUCCESS),
  onGetInspirationCollectionFailure: failure<BoardId>(INSPIRATION.GET_COLLECTION_FAILURE),

  onGetUserInspirationCollectionsRequest: request<{ userId: number | string }, Board[]>(
    INSPIRATION.GET_USER_COLLECTIONS_REQUEST,
  ),
  onGetUserInspirationCollectionsSuccess: success<Board[], { userId: number | string }>(
    INSPIRATION.GET_USER_COLLECTIONS_SUCCESS,
  ),
  onGetUserInspirationCollectionsFailure: failure<{ userId: number | string }>(
    INSPIRATION.GET_USER_COLLECTIONS_FAILURE,
  ),

  onGetInspirationRequest: request<PictureId, InspirationDTO>(INSPIRATION.GET_REQUEST),
  onGetInspirationSuccess: success<InspirationDTO, PictureId>(INSPIRATION.GET_SUCCESS),
  onGetInspirationFailure: failure<PictureId>(INSPIRATION.GET_FAILURE),

  onSetInspirationCaptionRequest: request<Caption, Caption>(INSPIRATION.SET_CAPTION_REQUEST),
  onSetInspirationCaptionSuccess: success<Caption, Caption>(INSPIRATION.SET_CAPTION_SUCCESS),
  onSetInspirationCaptionFailure: failure<Caption>(INSPIRATION.SET_CAPTION_FAILURE),

  onCreateInspirationRequest: request<Uploads, Board>(INSPIRATION.CREATE_REQUEST),
  onCreateInspirationSuccess: success<Partial<Board>, Uploads>(INSPIRATION.CREATE_SUCCESS),
  onCreateInspirationFailure: failure<Uploads>(INSPIRATION.CREATE_FAILURE),

  onPinInspirationRequest: request<Pin, Board>(INSPIRATION.PIN_REQUEST),
  onPinInspirationSuccess: success<Board, Pin>(INSPIRATION.PIN_SUCCESS),
  onPinInspirationFailure: failure<Pin>(INSPIRATION.PIN_FAILURE),

  onDeleteInspirationRequest: request<PictureOfBoard>(INSPIRATION.DELETE_REQUEST),
  onDeleteInspirationSuccess: success<unknown, PictureOfBoard>(INSPIRATION.DELETE_SUCCESS),
  onDeleteInspirationFailure: failure<PictureOfBoard>(INSPIRATION.DELETE_FAILURE),

  onCreateInspirationCollectionRequest: request<BoardTexts, Board>(INSPIRATION.CREATE_COLLECTION_REQUEST),
  onCreateInspirationCollectionSuccess: success<Board, BoardTexts>(INSPIRATION.CREATE_COLLECTION_SUCCESS),
  onCreateInspirationCollectionFailure: failure<BoardTexts>(INSPIRATION.CREATE_COLLECTION_FAILURE),

  onCreateInspirationCollectionWithInspirationsRequest: request<BoardWithUploads>(
    INSPIRATION.CREATE_COLLECTION_WITH_UPLOADS_REQUEST,
  ),
  onCreateInspirationCollectionWithInspirationsSuccess: success<unknown, BoardWithUploads>(
    INSPIRATION.CREATE_COLLECTION_WITH_UPLOADS_SUCCESS,
  ),
  onCreateInspirationCollectionWithInspirationsFailure: failure<BoardWithUploads>(
    INSPIRATION.CREATE_COLLECTION_WITH_UPLOADS_FAILURE,
  ),

  onCreateInspirationCollectionWithPinInspirationRequest: request<BoardWithPin>(
    INSPIRATION.CREATE_COLLECTION_WITH_PIN_REQUEST,
  ),
  onCreateInspirationCollectionWithPinInspirationSuccess: success<unknown, BoardWithPin>(
    INSPIRATION.CREATE_COLLECTION_WITH_PIN_SUCCESS,
  ),
  onCreateInspirationCollectionWithPinInspirationFailure: failure<BoardWithPin>(
    INSPIRATION.CREATE_COLLECTION_WITH_PIN_FAILURE,
  ),

  onUpdateInspirationCollectionRequest: request<BoardEdit>(INSPIRATION.UPDATE_COLLECTION_REQUEST),
  onUpdateInspirationCollectionSuccess: success<unknown, BoardEdit>(INSPIRATION.UPDATE_COLLECTION_SUCCESS),
  onUpdateInspirationCollectionFailure: failure<BoardEdit>(INSPIRATION.UPDATE_COLLECTION_FAILURE),

  onDeleteInspirationCollectionRequest: request<BoardId>(INSPIRATION.DELETE_COLLECTION_REQUEST),
  onDeleteInspirationCollectionSuccess: success<unknown, BoardId>(INSPIRATION.DELETE_COLLECTION_SUCCESS),
  onDeleteInspirationCollectionFailure: failure<BoardId>(INSPIRATION.DELETE_COLLECTION_FAILURE),

  onSetInspirationCollectionPositionRequest: request<Reordering>(INSPIRATION.SET_COLLECTION_POSITION_REQUEST),
  onSetInspirationCollectionPositionSuccess: success<unknown, Reordering>(INSPIRATION.SET_COLLECTION_POSITION_SUCCESS),
  onSetInspirationCollectionPositionFailure: failure<Reordering>(INSPIRATION.SET_COLLECTION_POSITION_FAILURE),
};
