import { type Ref, useEffect } from 'react';
import { Keyboard, View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  ref?: Ref<View>;
  isSaving: boolean;
}

/** Takes no presses while what stands inside is being saved: a change made meanwhile would be lost without a word. */
export function LockedWhile({ isSaving, style, ...view }: Props) {
  useEffect(() => {
    if (isSaving) Keyboard.dismiss();
  }, [isSaving]);
  return <View {...view} style={[style, { pointerEvents: isSaving ? 'none' : 'auto' }]} />;
}
