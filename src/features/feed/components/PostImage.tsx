/*
 * Draws a post's picture and sorts taps on it through DoubleTap: a single one runs
 * navigateToPostScreen, a double one likes the entity. Whether it is liked already comes from the
 * parent; nothing is remembered here.
 */
import { StyleSheet } from 'react-native';
import { BasicImage } from '#/components/images/BasicImage';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { likeUnlike } from '../likeUnlike';
import type { EntityTarget } from '../types';
import { DoubleTap } from './DoubleTap';

interface Props extends EntityTarget {
  pictureUrl?: string;
  loggedInUserLiked?: boolean;
  /** What one tap does. */
  navigateToPostScreen?: () => void;
  /**
   * When false, no double tap handler is passed at all, and the single tap stays.
   */
  likeOnDoubleTap?: boolean;
}

/** A square picture of a post: one tap opens it, two like it. They never take a like back. */
export function PostImage({
  pictureUrl,
  loggedInUserLiked = false,
  entityId,
  entityType,
  navigateToPostScreen,
  likeOnDoubleTap = true,
}: Props) {
  const { t } = useTranslation();
  // The guard makes the literal false below true to the facts. A missing flag counts as not liked.
  const like = () => {
    if (!loggedInUserLiked) likeUnlike({ userLiked: false, entityId, entityType });
  };
  return (
    <DoubleTap
      singleTap={navigateToPostScreen}
      doubleTap={likeOnDoubleTap ? like : undefined}
      accessibilityLabel={t('shell.showPicture')}
    >
      <BasicImage pictureUrl={pictureUrl} priority="high" resizeMode="cover" style={styles.picture} />
    </DoubleTap>
  );
}

/**
 * Width and ratio fix the height, so the layout does not depend on the picture's own proportions.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1, borderRadius: 10, borderWidth: 1, borderColor: color.slateLight },
});
