import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { PagedList } from '#/components/lists/PagedList';
import { useWebPage } from '#/components/sheets/useWebPage';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color, constant } from '#/components/theme';
import { emitter } from '#/core/emitter';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { isLost } from '#/core/useLoad';
import { usePages } from '#/core/usePages';
import { useTranslation } from '#/i18n';
import { AboveKeyboard } from '#/platform/window/keyboard';
import { CommentActions } from '../../actions';
import { CommentInput } from '../../components/CommentInput';
import type { CommentDTO } from '../../types';
import { commentsOn } from '../commentsOn';
import { CommentBubble } from '../components/CommentBubble';
import { CommentBubbleWithSubComments } from '../components/CommentBubbleWithSubComments';
import { CommentedEntity } from '../components/CommentedEntity';
import { useLoadEntity } from '../useLoadEntity';

const PAGE_SIZE = 10;
/** Among more comments than these the one that a notification is about is not looked for. */
const MOST_SEARCHED = 200;

/** All comments on a post or a picture, or all answers to a comment, and a field to write one more. */
export function CommentScreen({ route }: ScreenProps<'Comment'>) {
  const { entityType, entityId, commentId } = route.params;
  const target = { entityType, entityId };
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const list = useRef<FlatList<CommentDTO>>(null);
  const { openUrl, webPage } = useWebPage();
  const pages = usePages(CommentActions.onGetEntityCommentsRequest, { ...target, size: PAGE_SIZE });
  // The store's comments, since there they are written, liked and deleted.
  const comments = useAppSelector((state) => commentsOn(state, target), shallowEqual);
  const { state, load, canAsk } = useLoadEntity(target);

  const refresh = () => {
    pages.refresh();
    if (canAsk) load();
  };

  /** The comment that a notification is about, or that the student answers, until it has been scrolled to. */
  const [wanted, setWanted] = useState(commentId);
  useEffect(() => {
    if (isFocused) return emitter.on('answerComment', ({ id }) => setWanted(id));
  }, [isFocused]);

  const { items, loading, error, isLast, loadMore } = pages;
  const isLoading = loading || state === 'loading';
  const index = comments.findIndex(({ id }) => String(id) === String(wanted));
  useEffect(() => {
    if (!wanted || isLoading) return;
    const mayFollow = !error && !isLast && items.length < MOST_SEARCHED;
    // An answer can be answered too, but stands in no page.
    if (index < 0 && wanted === commentId && mayFollow) {
      loadMore();
      return;
    }
    if (index > 0) list.current?.scrollToIndex({ index, viewPosition: 0.3 });
    setWanted(undefined);
  }, [wanted, commentId, isLoading, index, error, isLast, items, loadMore]);

  if (isLost(state)) {
    return (
      <ScreenContainer>
        <LoadStatus state={state} onRetry={load} />
      </ScreenContainer>
    );
  }
  const Bubble = entityType === 'COMMENT' ? CommentBubble : CommentBubbleWithSubComments;
  return (
    <ScreenContainer bottomPadding={false} paddingHorizontal={0} style={styles.screen}>
      <AboveKeyboard bottomInset={bottom}>
        <PagedList
          listRef={list}
          pages={{ ...pages, refresh }}
          items={comments}
          keyExtractor={(comment) => String(comment.commentId)}
          renderItem={({ item }) => (
            <Bubble
              item={item}
              answer={entityType === 'COMMENT'}
              highlight={String(item.id) === String(commentId)}
              openUrl={openUrl}
            />
          )}
          contentContainerStyle={styles.list}
          // It has to draw a comment before it can find it.
          onScrollToIndexFailed={({ index, averageItemLength }) => {
            list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
            if (isFocused) setTimeout(() => list.current?.scrollToIndex({ index, viewPosition: 0.3 }), 100);
          }}
          header={<CommentedEntity {...target} openUrl={openUrl} />}
          pageSize={PAGE_SIZE}
          empty={t('commentsScreen.emptyMessage')}
          endText={t('commentsScreen.noMoreComments')}
        />
        <CommentInput
          {...target}
          theme="light"
          onSend={() => list.current?.scrollToOffset({ offset: 0 })}
          onLost={canAsk ? load : undefined}
        />
      </AboveKeyboard>
      {webPage}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  list: { paddingHorizontal: constant.CARD_PADDING, paddingBottom: 10 },
});
