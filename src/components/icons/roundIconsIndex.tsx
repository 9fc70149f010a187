/*
 * Makes round icons in two ways. `badge` and `boards` join a glyph's outlines to a disc in one
 * path, so what lies behind shows through the glyph. The later components instead put a white icon
 * on a `Disc`, which suits icons that are components rather than bare glyphs.
 */
import { Path } from 'react-native-svg';
import { Disc } from './Disc';
import { type Art, Drawing, type DrawingProps } from './Drawing';
import { glyphs } from './glyphs';
import { ZelClubIcon } from './ZelClubIcon';
import { ZelCoinsIconSolid } from './ZelCoinsIconSolid';
import { ZelEventIcon } from './ZelEventIcon';
import { ZelNowIcon } from './ZelNowIcon';

type BadgeProps = Pick<DrawingProps, 'size' | 'color'>;

/** A disc around the grid of the glyphs. With the glyph's outlines in the same path, the glyph is a hole in it. */
const DISC = 'M-5 12a17 17 0 1 0 34 0a17 17 0 1 0-34 0z';
/**
 * The glyph needs `solid` outlines, because they are appended to the disc as text. Its `line` and
 * `weight` are dropped. The box runs from -5 to 29, exactly the disc of radius 17 around 12, 12.
 */
const withDisc = (glyph: Art): Art => ({ solid: DISC + glyph.solid, viewBox: '-5 -5 34 34' });

function badge(glyph: Art) {
  // Joined once for each kind of badge, not at each render.
  const art = withDisc(glyph);
  return function Badge({ size = 18, color }: BadgeProps) {
    return <Drawing art={art} size={size} color={color} />;
  };
}

export const RoundZelQuestionsIcon = badge(glyphs.question);
export const RoundZelPostsIcon = badge(glyphs.post);
export const RoundZelInspirationsIcon = badge(glyphs.bulb);
export const RoundZelBuddiesIcon = badge(glyphs.person);
export const RoundZelEmployersIcon = badge(glyphs.offices);
export const RoundZelRatingsIcon = badge(glyphs.star);
export const RoundZelInvitesIcon = badge(glyphs.envelope);
export const RoundZelTraitsIcon = badge(glyphs.smile);

/**
 * Joined by hand rather than through `badge`, because this icon adds a child to the drawing.
 */
const boards = withDisc(glyphs.pictures);

export function RoundZelBoardsIcon({ size = 18, color }: BadgeProps) {
  // `withDisc` leaves out the glyph's lines, so they are stroked here in white over the disc.
  return (
    <Drawing art={boards} size={size} color={color}>
      <Path d={glyphs.pictures.line} stroke="#fff" strokeWidth={2} strokeLinecap="round" />
    </Drawing>
  );
}

export function RoundZelCoinsIcon({ size = 14, color = 'rgb(220,220,220)' }: BadgeProps) {
  // The coins are outlined in the disc's colour, which keeps the two white shapes apart. They are
  // 4 smaller than the disc, so `size` must exceed 4.
  return (
    <Disc size={size} color={color}>
      <ZelCoinsIconSolid size={size - 4} color="white" strokeColor={color} />
    </Disc>
  );
}

export function RoundZelClubIcon({ size = 14, color = 'rgb(220,220,220)' }: BadgeProps) {
  // The negative margin nudges the glyph upwards within the disc.
  return (
    <Disc size={size} color={color}>
      <ZelClubIcon size={size - 4} color="white" style={{ marginTop: -1 }} />
    </Disc>
  );
}

export function RoundZelNowIcon({ size = 18, color = '#85E3DA' }: BadgeProps) {
  // The glyph takes four fifths of the disc: 14.4 at the default 18.
  return (
    <Disc size={size} color={color}>
      <ZelNowIcon size={(4 * size) / 5} color="#fff" />
    </Disc>
  );
}

export function RoundZelEventIcon({ size = 18, color = '#85E3DA', style }: BadgeProps & Pick<DrawingProps, 'style'>) {
  // `style` goes to the glyph, not to the disc, so a caller can shift the tent inside its circle.
  return (
    <Disc size={size} color={color}>
      <ZelEventIcon size={(4 * size) / 5} color="#fff" style={style} />
    </Disc>
  );
}
