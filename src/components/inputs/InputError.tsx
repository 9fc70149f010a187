import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

interface InputErrorProps {
  /** Blanks alone show nothing. */
  message?: string;
  /** Space at both sides. */
  margin?: number;
}

/** The red line under an input. */
export function InputError({ message, margin = 8 }: InputErrorProps) {
  if (!message?.trim()) return null;
  return (
    <CustomText size="medium" color={color.red} style={{ marginHorizontal: margin }}>
      {message}
    </CustomText>
  );
}
