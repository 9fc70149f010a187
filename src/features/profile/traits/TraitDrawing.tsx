import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';

type Glyph = ComponentProps<typeof MaterialCommunityIcons>['name'];

/** By the trait's id. */
export const TRAIT_DRAWINGS: Record<number, Glyph> = {
  23: 'sign-direction',
  24: 'lightning-bolt',
  25: 'trophy',
  26: 'speedometer',
  27: 'account-group',
  28: 'compass',
  29: 'emoticon-excited',
  30: 'palette',
  31: 'meditation',
  32: 'heart',
  33: 'shield-check',
  34: 'hand-heart',
  35: 'bullseye-arrow',
  36: 'chart-timeline-variant',
  37: 'clock-check',
  38: 'scale-balance',
};

interface Props {
  id: number;
  size?: number;
  color?: string;
}

/** A trait in one picture; one that is not known has none. */
export function TraitDrawing({ id, size = 25, color = '#999' }: Props) {
  const name = TRAIT_DRAWINGS[id];
  return name ? <MaterialCommunityIcons name={name} size={size} color={color} /> : null;
}
