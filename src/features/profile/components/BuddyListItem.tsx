import type { ReactNode } from 'react';
import { useAppSelector } from '#/core/hooks';
import { buddySelector } from '#/core/selectors';
import type { StudentSmallDTO } from '../types';
import { BuddyCard } from './BuddyCard';
import { BuddyRow } from './BuddyRow';

export interface StudentLook {
  pictureSize?: number;
  /** What stands under the name, in place of how many buddies one has in common. */
  subInfo?: (item: StudentSmallDTO) => string | undefined;
  /** Stands in place of the buddy button, where it gives something. */
  renderActionButton?: (item: StudentSmallDTO) => ReactNode;
  disableNavigation?: boolean;
  onGetVerified?: () => void;
}

interface Props extends StudentLook {
  id: number;
  /** A row of a list; otherwise a card of a strip. */
  vertical?: boolean;
}

/** One student of a list: it alone is drawn anew when something about that student changes. */
export function BuddyListItem({ id, vertical = false, ...look }: Props) {
  const item = useAppSelector((state) => buddySelector(state, id));
  return vertical ? <BuddyRow item={item} {...look} /> : <BuddyCard item={item} {...look} />;
}
