import Svg, { Path, type SvgProps } from 'react-native-svg';

/** What an icon consists of: filled shapes, in which inner outlines are holes, and lines with round ends. */
export interface Art {
  solid?: string;
  line?: string;
  /** How wide the lines are, in units of the view box. */
  weight?: number;
  viewBox?: string;
}

export interface DrawingProps extends Omit<SvgProps, 'color'> {
  /** Width of the box; its height follows from the proportions of the art. */
  size?: number;
  color?: string;
}

/** The frame that all icons share: a grid of 24 units, lines 2 units wide, one colour. */
export function Drawing({ art, size = 25, color = 'black', children, ...rest }: DrawingProps & { art: Art }) {
  const { solid, line, weight = 2, viewBox = '0 0 24 24' } = art;
  const [, , width, height] = viewBox.split(' ').map(Number);
  return (
    <Svg width={size} height={(size * height) / width} viewBox={viewBox} fill="none" {...rest}>
      {solid && <Path d={solid} fill={color} fillRule="evenodd" />}
      {line && <Path d={line} stroke={color} strokeWidth={weight} strokeLinecap="round" strokeLinejoin="round" />}
      {children}
    </Svg>
  );
}

/** Makes an icon out of its art. */
export function drawing(art: Art, defaults?: DrawingProps) {
  return function Icon(props: DrawingProps) {
    return <Drawing art={art} {...defaults} {...props} />;
  };
}
