import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { CommentButton } from '#/components/buttons/CommentButton';
import { ZeltoraButton } from '#/components/buttons/ZeltoraButton';
import { color } from '#/components/theme';
import { emitter } from '#/core/emitter';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { LikeButton } from '../../components/LikeButton';
import type { CommentDTO, EntityTarget, Reactions } from '../../types';
import { CountLink } from './CountLink';
import { OwnCommentButtons } from './OwnCommentButtons';

interface Props extends EntityTarget {
  /** What the bar is about: its counts, and whether the student likes it. */
  object?: Reactions | CommentDTO;
  /** Shows the answer button, and on a comment how many answers there are. */
  showComment?: boolean;
  /** The answer button answers the comment. */
  answerText?: boolean;
  /** An own comment can be edited and deleted. */
  loggedInUserCreated?: boolean;
  /** Puts a picture on a board of one's own. */
  onPressZeltora?: () => void;
}

const isComment = (object: Props['object']): object is CommentDTO => Boolean(object && 'commentId' in object);

/** What one can do with a post, a picture or a comment, and how many did. */
export function PostActionBar({
  entityType,
  entityId,
  object,
  showComment = false,
  answerText = false,
  loggedInUserCreated = true,
  onPressZeltora,
}: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const target = { entityType, entityId };
  const onComment = entityType === 'COMMENT';
  const { numberOfLikes = 0, numberOfComments = 0, loggedInUserLiked = false } = object ?? {};

  return (
    <View style={styles.row}>
      <LikeButton
        {...target}
        userLiked={loggedInUserLiked}
        size={onComment ? 'small' : 'medium'}
        icon={!onComment}
        darkMode={!onComment}
      />
      {showComment && (
        <CommentButton
          icon={false}
          size="small"
          answerText={answerText}
          onPress={answerText && isComment(object) ? () => emitter.emit('answerComment', object) : undefined}
        />
      )}
      <View style={styles.end}>
        {onComment && loggedInUserCreated && isComment(object) && <OwnCommentButtons comment={object} />}
        <CountLink
          icon="thumb-up"
          count={numberOfLikes}
          small={onComment}
          label={t('feed.likeCount', { count: numberOfLikes })}
          onPress={() => navigation.push('Like', target)}
        />
        {(!onComment || showComment) && (
          <CountLink
            icon="comment"
            count={numberOfComments}
            small={onComment}
            label={t('feed.commentCount', { count: numberOfComments })}
            onPress={() => navigation.push('Comment', target)}
          />
        )}
        {entityType === 'INSPIRATION' && onPressZeltora && (
          <ZeltoraButton
            round
            accessibilityLabel={t('feed.addToBoard')}
            icon={<MaterialIcons name="add" size={24} color={color.white} />}
            onPress={onPressZeltora}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5, marginVertical: 5 },
  // On a line of its own where both don't fit beside each other.
  end: { flexDirection: 'row', alignItems: 'center', gap: 5, marginLeft: 'auto' },
});
