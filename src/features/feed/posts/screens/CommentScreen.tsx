import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { FlatList, KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { color, constant } from '#/components/theme';
import { HEADER_HEIGHT } from '#/core/constants';
import { emitter } from '#/core/emitter';
import { useAppSelector, usePages } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { CommentActions } from '../../actions';
import { CommentInput } from '../../components/CommentInput';
import type { CommentDTO } from '../../types';
import { commentsOn } from '../commentsOn';
import { CommentBubble } from '../components/CommentBubble';
import { CommentBubbleWithSubComments } from '../components/CommentBubbleWithSubComments';
import { CommentedEntity } from '../components/CommentedEntity';
import { LoadStatus } from '../components/LoadStatus';
import { PagesFooter } from '../components/PagesFooter';
import { useWebPage } from '../useWebPage';

const PAGE_SIZE = 10;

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

  useEffect(() => {
    if (!isFocused) return;
    return emitter.on('answerComment', ({ id }) => {
      const index = comments.findIndex((comment) => comment.id === id);
      if (index > 0) list.current?.scrollToIndex({ index, viewPosition: 0.3 });
    });
  }, [isFocused, comments]);

  const Bubble = entityType === 'COMMENT' ? CommentBubble : CommentBubbleWithSubComments;
  const isWaiting = comments.length === 0 && (pages.loading || pages.error !== null);
  return (
    <ScreenContainer bottomPadding={false} paddingHorizontal={0} style={styles.screen}>
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : undefined}
        keyboardVerticalOffset={HEADER_HEIGHT}
        style={[styles.screen, { paddingBottom: bottom }]}
      >
        <FlatList
          ref={list}
          data={comments}
          keyExtractor={(comment) => String(comment.commentId)}
          renderItem={({ item }) => (
            <Bubble
              item={item}
              answer={entityType === 'COMMENT'}
              highlight={String(item.id) === String(commentId)}
              openUrl={openUrl}
            />
          )}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
          onScrollToIndexFailed={({ index, averageItemLength }) =>
            list.current?.scrollToOffset({ offset: index * averageItemLength })
          }
          refreshControl={<RefreshControl refreshing={pages.refreshing} onRefresh={pages.refresh} />}
          onEndReachedThreshold={0.1}
          onEndReached={pages.error ? undefined : pages.loadMore}
          ListHeaderComponent={<CommentedEntity {...target} openUrl={openUrl} />}
          ListFooterComponent={
            isWaiting ? (
              <LoadStatus failed={!pages.loading} onRetry={pages.refresh} />
            ) : (
              <PagesFooter
                pages={pages}
                count={comments.length}
                pageSize={PAGE_SIZE}
                endText={t('commentsScreen.noMoreComments')}
                emptyText={t('commentsScreen.emptyMessage')}
              />
            )
          }
        />
        <View>
          <CommentInput {...target} theme="light" />
        </View>
      </KeyboardAvoidingView>
      {webPage}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  list: { paddingHorizontal: constant.CARD_PADDING, paddingBottom: 10 },
});
