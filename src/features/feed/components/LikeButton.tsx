/*
 * Draws a thumb-up button whose colours follow userLiked, and passes a press on to likeUnlike
 * together with the target. The button keeps no liked state of its own: it changes its look when
 * the parent hands down another userLiked.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { BasicButton, type BasicButtonProps } from '#/components/buttons/BasicButton';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { likeUnlike } from '../likeUnlike';
import type { EntityTarget } from '../types';

interface Props extends EntityTarget, Pick<BasicButtonProps, 'size' | 'style' | 'textColor' | 'textStyle'> {
  userLiked?: boolean;
  /** Without a label the button is a circle. */
  text?: boolean;
  icon?: boolean;
  darkMode?: boolean;
  backgroundColor?: string;
}

/** Shows whether the student likes something, and turns that around. */
export function LikeButton({
  userLiked = false,
  entityId,
  entityType,
  text = true,
  icon = true,
  darkMode = false,
  backgroundColor = color.whiteShadeDark,
  textColor = color.gray,
  size = 'medium',
  ...button
}: Props) {
  const { t } = useTranslation();
  // Dark mode wins over the backgroundColor and textColor that a caller gives.
  const face = darkMode ? 'rgb(50,50,50)' : backgroundColor;
  const ink = darkMode ? color.slateLight : textColor;
  // A small button shows a like by its ink alone. Liked at medium size gives white on blue; liked
  // at small size gives blue on the usual face.
  const isFilled = userLiked && size !== 'small';
  const likedInk = isFilled ? color.white : color.azureBlue;
  const shownInk = userLiked ? likedInk : ink;
  // Also serves as the accessibility label, so the button keeps a name when text is off.
  const label = t(userLiked ? 'general.actions.likes' : 'general.actions.like');
  return (
    <BasicButton
      {...button}
      size={size}
      text={text ? label : undefined}
      accessibilityLabel={label}
      textColor={shownInk}
      buttonColor={isFilled ? color.azureBlue : face}
      icon={icon && <MaterialIcons name="thumb-up" size={text ? 16 : 18} color={shownInk} />}
      onPress={() => likeUnlike({ userLiked, entityId, entityType })}
    />
  );
}
