/*
 * Draws a comment with its known answers indented below. Answers come from the store and are not
 * requested here. They use the plain CommentBubble, so nothing nests deeper.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '#/core/hooks';
import { commentsOn } from '../commentsOn';
import { CommentBubble, type CommentBubbleProps } from './CommentBubble';

type Props = Pick<CommentBubbleProps, 'item' | 'darkMode' | 'highlight' | 'openUrl'>;

/** A comment and the answers to it that the app knows, oldest first. */
export const CommentBubbleWithSubComments = memo(function CommentBubbleWithSubComments({ item, ...look }: Props) {
  // With shallowEqual, a new array holding the same comments causes no new render.
  const newestFirst = useAppSelector(
    (state) => commentsOn(state, { entityType: 'COMMENT', entityId: item.id }),
    shallowEqual,
  );
  // Copied first because sort works in place and would reorder the selected array.
  const answers = [...newestFirst].sort((a, b) => a.id - b.id);
  return (
    <View>
      <CommentBubble item={item} {...look} />
      {answers.map((answer) => (
        <View key={answer.id} style={{ marginLeft: 30 }}>
          <CommentBubble answer item={answer} darkMode={look.darkMode} openUrl={look.openUrl} />
        </View>
      ))}
    </View>
  );
});
