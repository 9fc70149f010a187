import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommentButton } from '#/components/buttons/CommentButton';
import { ZeltoraButton } from '#/components/buttons/ZeltoraButton';
import { color } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import type { EntityTarget } from '../types';
import { LikeButton } from './LikeButton';

interface Props extends EntityTarget {
  userLiked?: boolean;
  commentCount?: number;
  /** A third control, which takes the room that the other two leave. */
  extra?: ReactNode;
  zeltoraButton?: boolean;
  onZeltora?: () => void;
}

/** What one can do with a post. */
export function CommentLikePanel({
  userLiked = false,
  entityId,
  entityType,
  commentCount = 0,
  extra,
  zeltoraButton = false,
  onZeltora,
}: Props) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  const third = zeltoraButton ? (
    <ZeltoraButton
      accessibilityLabel={t('shell.add')}
      containerStyle={styles.share}
      style={styles.share}
      icon={<MaterialIcons name="add" size={22} color={color.white} />}
      onPress={onZeltora}
    />
  ) : (
    extra
  );
  const look = { style: third ? styles.narrow : styles.share, textStyle: styles.label };
  return (
    <View style={styles.row}>
      <LikeButton userLiked={userLiked} entityId={entityId} entityType={entityType} {...look} />
      <CommentButton commentCount={commentCount} {...look} onPress={() => push('Comment', { entityId, entityType })} />
      {third}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  // By what they say: a count must not cut off its label while the other has room to spare.
  share: { flexGrow: 1, flexShrink: 1 },
  narrow: { flexShrink: 1 },
  label: { fontSize: 14 },
});
