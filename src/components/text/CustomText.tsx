import type { ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';
import { LinkedText } from './LinkedText';
import { type TextLook, textStyle } from './textStyle';

export interface CustomTextProps
  extends TextLook,
    Pick<TextProps, 'numberOfLines' | 'selectable' | 'onPress' | 'onLayout' | 'accessibilityRole' | 'testID'> {
  children?: ReactNode;
  /** Turns links, e-mail addresses and mentions in the text into links; it then takes one string. */
  autoLink?: boolean;
  /** Also links phone numbers. */
  phoneLink?: boolean;
  phoneLinkColor?: 'default' | 'light';
  /** A web link that the app has no screen for. */
  openUrl?: (url: string) => void;
}

/** Every text that the app shows goes through here. */
export function CustomText({
  children,
  autoLink = false,
  phoneLink,
  phoneLinkColor,
  openUrl,
  numberOfLines,
  selectable,
  onPress,
  onLayout,
  // Inside a sentence "link" lets the words wrap with the others.
  accessibilityRole = onPress && 'button',
  testID,
  ...look
}: CustomTextProps) {
  const shared = { style: textStyle(look), numberOfLines, selectable, onLayout, testID };
  if (autoLink) {
    return (
      <LinkedText
        {...shared}
        text={String(children ?? '')}
        phoneLink={phoneLink}
        isLight={phoneLinkColor === 'light'}
        openUrl={openUrl}
      />
    );
  }
  return (
    <Text {...shared} onPress={onPress} accessibilityRole={accessibilityRole}>
      {children}
    </Text>
  );
}
