/*
 * Draws nothing, as browsers offer no sign-in with Apple.
 */
import type { AppleButtonProps } from './AppleButton.types';

export const AppleButton = (_: AppleButtonProps) => null;
