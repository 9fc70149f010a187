/*
 * Offers deletion and editing of a comment. Deleting runs from the button through a question to
 * remove, and the flag from useSend blocks the button meanwhile. Editing opens a modal that gets
 * the comment's id and words. Ownership is not checked here, so the caller must render this only
 * for the user's own comments.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { color } from '#/components/theme';
import { askBefore } from '#/core/askBefore';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { CommentActions } from '../../actions';
import { UpdateCommentModal } from '../../components/UpdateCommentModal';
import type { CommentDTO } from '../../types';

export function OwnCommentButtons({ comment }: { comment: CommentDTO }) {
  const { t } = useTranslation();
  const [deleteComment, deleting] = useSend(CommentActions.onDeleteCommentRequest);
  /** The editor stays once it was open: it holds the words until they are saved. */
  const [editing, setEditing] = useState<boolean | null>(null);

  // The names shift here: in the record, entityId and entityType name what was commented on, so
  // they become the parent, and commentId becomes the entity. Comment 7 on post 3 is sent as
  // entityId 7 with parentEntityId 3.
  const remove = () => {
    const { commentId, entityId, entityType } = comment;
    deleteComment({ entityId: commentId, parentEntityId: entityId, parentEntityType: entityType });
  };
  const askFirst = () =>
    askBefore(t('general.actions.delete'), t('comment.deleteCommentWarning'), remove, t('general.actions.delete'));

  // The editing state has three values: null mounts no modal, which spares a long list one per
  // comment, while true and false only show or hide the one that is mounted.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('general.actions.delete')}
        aria-busy={deleting}
        disabled={deleting}
        hitSlop={5}
        onPress={askFirst}
        style={styles.icon}
      >
        <MaterialIcons name="delete" size={18} color={color.slateDark} />
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('general.actions.edit')}
        hitSlop={5}
        onPress={() => setEditing(true)}
        style={styles.icon}
      >
        <MaterialIcons name="edit" size={18} color={color.slateDark} />
      </Pressable>
      {editing !== null && (
        <UpdateCommentModal
          modalVisible={editing}
          closeModal={() => setEditing(false)}
          commentId={comment.commentId}
          content={comment.content}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ icon: { marginRight: 7 } });
