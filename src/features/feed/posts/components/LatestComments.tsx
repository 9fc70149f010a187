/*
 * Asks for the first page of comments on an entity and shows what the store holds for it. The
 * request and the display meet only in the store: the effect dispatches, and the selectors pick up
 * the change. Comments that are already there therefore appear before the answer arrives.
 */
import { type Ref, useEffect } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { ID } from '#/core/requests/actionTypes';
import { useTranslation } from '#/i18n';
import { CommentActions } from '../../actions';
import type { EntityTarget } from '../../types';
import { commentsOn } from '../commentsOn';
import { CommentBubbleWithSubComments } from './CommentBubbleWithSubComments';

interface Props extends EntityTarget {
  /** The view that holds the comments. */
  containerRef?: Ref<View>;
  onSeeAllComments: () => void;
  openUrl?: (url: string) => void;
}

/** The newest comments on a post or a picture, and the way to all of them. */
export function LatestComments({ entityType, entityId, containerRef, onSeeAllComments, openUrl }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const comments = useAppSelector((state) => commentsOn(state, { entityType, entityId }), shallowEqual);
  // Compared with false on purpose: before the list is known the value is undefined, and the link
  // to all comments stays hidden.
  const hasMore = useAppSelector(
    ({ comment }) => comment.entityList[ID({ entityType, entityId })]?.isLastPage === false,
  );

  // Depends on the separate target fields, not on an object built anew in each render, so it asks
  // again only when the target changes. The size limits the request; the list below is not cut to
  // five.
  useEffect(() => {
    dispatch(CommentActions.onGetEntityCommentsRequest({ entityType, entityId, page: 0, size: 5 }));
  }, [dispatch, entityType, entityId]);

  // The ref sits on the inner View, so measuring it gives the top of the comments, below the
  // heading.
  return (
    <View style={{ gap: 10, marginVertical: 10 }}>
      <CustomText bold color={color.slateLight}>
        {t('commentsScreen.latestComments')}
      </CustomText>
      <View ref={containerRef}>
        {comments.map((comment) => (
          <CommentBubbleWithSubComments key={comment.id} item={comment} darkMode openUrl={openUrl} />
        ))}
      </View>
      {hasMore && (
        <CustomText bold color={color.slateLight} accessibilityRole="button" onPress={onSeeAllComments}>
          {t('commentsScreen.seeAllComments')}
        </CustomText>
      )}
    </View>
  );
}
