/*
 * Draws one comment: the writer's avatar, a bubble with first name, age and words, and a
 * PostActionBar below it unless showButtonBar is off. The writer goes through useNewestFace before
 * the name and picture are read. The component is memoised, so a parent that renders again with
 * the same props does not redraw it, while changes its own hooks report still do.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { useTimeAgo } from '#/core/useTimeAgo';
import { useNewestFace } from '#/features/profile/useNewestFace';
import type { CommentDTO } from '../../types';
import { PostActionBar } from './PostActionBar';

export interface CommentBubbleProps {
  /**
   * The same record also goes to the action bar, which takes its counts and the edit and delete
   * buttons from it.
   */
  item: CommentDTO;
  /** It answers another comment. */
  answer?: boolean;
  showButtonBar?: boolean;
  darkMode?: boolean;
  /** Marks the comment that a notification told of. */
  highlight?: boolean;
  openUrl?: (url: string) => void;
}

export const CommentBubble = memo(function CommentBubble({
  item,
  answer = false,
  showButtonBar = true,
  darkMode = false,
  highlight = false,
  openUrl,
}: CommentBubbleProps) {
  const { id, created, content } = item;
  const student = useNewestFace(item.student);
  const timeAgo = useTimeAgo(created);
  // Without the check on student, a missing writer and a missing studentId would both be
  // undefined, and the comment would pass as the user's own.
  const isOwn = useAppSelector((state) => Boolean(student) && state.user.current.studentId === student?.id);
  const face = darkMode ? color.grayDark : color.slateLight;
  // The highlight replaces the dark background too, so white ink is kept for dark bubbles that are
  // not highlighted.
  const ink = darkMode && !highlight ? color.white : undefined;

  return (
    <View style={styles.row}>
      <Avatar
        pictureUrl={student?.pictureUrl}
        name={student?.fullName ?? student?.firstName}
        size={answer ? 30 : 45}
        onPress={student ? () => navigateToUser(student) : undefined}
      />
      <View style={styles.column}>
        <View style={[styles.bubble, { backgroundColor: highlight ? color.azureBlueWhite : face }]}>
          <CustomText bold color={ink}>
            {student?.firstName} · {timeAgo}
          </CustomText>
          <CustomText autoLink phoneLink selectable color={ink} openUrl={openUrl}>
            {content}
          </CustomText>
        </View>
        {showButtonBar && (
          <PostActionBar
            entityType="COMMENT"
            entityId={id}
            object={item}
            showComment={!answer}
            answerText
            loggedInUserCreated={isOwn}
          />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 7, marginVertical: 4 },
  column: { flex: 1 },
  bubble: { borderRadius: 14, padding: 10 },
});
