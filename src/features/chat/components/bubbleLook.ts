import type { ViewStyle } from 'react-native';
import { WINDOW_WIDTH } from '#/core/constants';

export const AVATAR_SIZE = 45;
export const NAME_INDENT = AVATAR_SIZE + 20;
export const BUBBLE_WIDTH = 0.7 * WINDOW_WIDTH;
export const PICTURE_SIZE = 0.6 * WINDOW_WIDTH;

const ROUND = 25;

interface Turn {
  isOwn: boolean;
  sameUserAsPreviousMessage?: boolean;
  sameUserAsNextMessage?: boolean;
}

/** What one person writes in a row shares a nearly straight edge on their side. */
export function bubbleCorners({ isOwn, sameUserAsPreviousMessage, sameUserAsNextMessage }: Turn): ViewStyle {
  const upper = sameUserAsPreviousMessage ? 4 : 8;
  const lower = sameUserAsNextMessage ? 4 : ROUND;
  return {
    borderTopLeftRadius: isOwn ? ROUND : upper,
    borderBottomLeftRadius: isOwn ? ROUND : lower,
    borderTopRightRadius: isOwn ? upper : ROUND,
    borderBottomRightRadius: isOwn ? lower : ROUND,
  };
}
