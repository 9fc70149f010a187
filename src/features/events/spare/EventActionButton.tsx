/*
 * Presets `EventControl` with fixed wording and choices, leaving the event, the size and the guest
 * list to the caller. It also passes on `CheckStatus`.
 */
import type { ButtonSize } from '#/components/buttons/buttonTypes';
import { EventControl } from '../components/EventControl';

export { CheckStatus } from '#/components/status/CheckStatus';

interface Props {
  zelEventId: number;
  size?: ButtonSize;
  /**
   * Off when left out; it is turned round into `hidesGuestList` below.
   */
  showGuestListButton?: boolean;
}

/** What one can do about an event that stands by itself. */
export const EventActionButton = ({ showGuestListButton = false, ...event }: Props) => (
  <EventControl
    {...event}
    hidesGuestList={!showGuestListButton}
    statesClosedSale
    purchases="PaidOrders"
    followsText="general.actions.showingInterest"
    statusType="blue"
  />
);
