import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';

type Glyph = ComponentProps<typeof MaterialCommunityIcons>;

const DRAWINGS: Record<string, Glyph['name']> = {
  decisive: 'sign-direction',
  energetic: 'lightning-bolt',
  competitive: 'trophy',
  efficient: 'speedometer',
  outgoing: 'account-group',
  curious: 'compass',
  enthusiastic: 'emoticon-excited',
  creative: 'palette',
  calm: 'meditation',
  kind: 'heart',
  responsible: 'shield-check',
  helpful: 'hand-heart',
  accurate: 'bullseye-arrow',
  analytical: 'chart-timeline-variant',
  punctual: 'clock-check',
  fair: 'scale-balance',
};

const FIRST_ID = 23;

/** The name of a trait's drawing; the traits' ids follow each other in the drawings' order. */
export const traitDrawing = (id: number): string | undefined => Object.keys(DRAWINGS)[id - FIRST_ID];

interface Props extends Pick<Glyph, 'size' | 'color' | 'style'> {
  name?: string;
}

/** A trait in one picture; one that is not known has none. */
export function TraitDrawing({ name = '', size = 25, color = '#999', style }: Props) {
  if (!Object.hasOwn(DRAWINGS, name)) return null;
  return <MaterialCommunityIcons name={DRAWINGS[name]} size={size} color={color} style={style} />;
}
