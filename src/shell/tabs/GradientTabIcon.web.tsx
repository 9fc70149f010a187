import type { ReactElement } from 'react';
import { color } from '#/components/theme';

interface Props {
  focused: boolean;
  children: (color: string) => ReactElement;
}

/** A browser masks nothing but pictures by a view, so the tab in front is shown in the gradient's darker blue. */
export function GradientTabIcon({ focused, children }: Props) {
  return children(focused ? color.zeltoraDarkBlue : color.grayLight);
}
