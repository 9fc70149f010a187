import type { ButtonSize } from '#/components/buttons/buttonTypes';
import { EventControl } from './EventControl';

interface Props {
  zelEventId: number;
  size?: ButtonSize;
  /** On a tile, where a button that does nothing would take too much room. */
  horizontal?: boolean;
  showGuestListButton?: boolean;
  /** Promoters too get to what they have bought. */
  forceMyProductsButton?: boolean;
}

/** What one can do about an event of a list. */
export const EventListActionButton = ({
  horizontal = false,
  showGuestListButton = true,
  forceMyProductsButton = false,
  ...event
}: Props) => (
  <EventControl
    {...event}
    hidesGuestList={!showGuestListButton || forceMyProductsButton}
    statesClosedSale={horizontal}
    purchases="EntityUserProducts"
    followsText="general.actions.showedInterest"
    statusType="default"
  />
);
