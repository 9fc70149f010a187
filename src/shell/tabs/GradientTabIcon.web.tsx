import { cloneElement, type ReactElement, useId } from 'react';
import type { TextStyle } from 'react-native';
import { color } from '#/components/theme';

interface Props {
  focused: boolean;
  children: (color: string) => ReactElement<{ style?: object }>;
}

/** A glyph of an icon font lets the gradient behind it show through; on a drawing this changes nothing. */
const SHOWN_THROUGH = {
  color: 'transparent',
  backgroundImage: `linear-gradient(45deg, ${color.zeltoraDarkBlue}, ${color.zeltoraLightBlue})`,
  backgroundClip: 'text',
  WebkitBackgroundClip: 'text',
} as TextStyle;

/** A browser masks nothing but pictures by a view, so drawings take the gradient as their paint. */
export function GradientTabIcon({ focused, children }: Props) {
  const gradient = useId();
  if (!focused) return children(color.grayLight);
  return (
    <>
      <svg width={0} height={0} aria-hidden="true" style={{ position: 'absolute' }}>
        <linearGradient id={gradient} x1="0" y1="1" x2="1" y2="0">
          <stop offset="0" stopColor={color.zeltoraDarkBlue} />
          <stop offset="1" stopColor={color.zeltoraLightBlue} />
        </linearGradient>
      </svg>
      {cloneElement(children(`url(#${gradient})`), { style: SHOWN_THROUGH })}
    </>
  );
}
