/*
 * Renders a bold label whose colour follows the error state first and the dark mode second.
 */
import type { ReactNode } from 'react';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

interface CustomInputHeaderProps {
  children: ReactNode;
  marginLeft?: number;
  marginBottom?: number;
  /** Anything truthy turns the label red. */
  error?: unknown;
  darkMode?: boolean;
}

/** The label above an input. */
export function CustomInputHeader({
  children,
  marginLeft = 8,
  marginBottom = 1,
  error,
  darkMode = false,
}: CustomInputHeaderProps) {
  // Used only without an error; red wins in both modes. The left margin lets a caller line the
  // label up with its input's padding.
  const ink = darkMode ? color.slateLight : color.grayDark;
  return (
    <CustomText size="medium" bold color={error ? color.red : ink} style={{ marginLeft, marginBottom }}>
      {children}
    </CustomText>
  );
}
