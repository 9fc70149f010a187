import { useRef, useState } from 'react';
import { useWhenInFront } from '#/core/navigation/useWhenInFront';
import { apiClient } from '#/core/requests/apiClient';
import { url } from '#/core/requests/url';

interface SoldAndUsedCounts {
  numberOfSoldTickets?: number;
  numberOfUsedTickets?: number;
}

/**
 * How many guests are still to come, and how many are inside. Others let people in too, so it is asked for again
 * whenever the list comes to the front; only the newest answer counts. Nothing is known until one has come.
 */
export function useGuestCounts(zelEventId: number, productOfferIds: string) {
  const [counts, setCounts] = useState<{ expected: number; inside: number }>();
  const newest = useRef(0);

  const load = async () => {
    const asked = ++newest.current;
    const path = url`/api/zelEvent/${zelEventId}/numberOfSoldAndUsed?productOfferIds=${productOfferIds}`;
    const answer = await apiClient.get<SoldAndUsedCounts>(path).catch(() => undefined);
    if (!answer) return undefined;
    const { numberOfSoldTickets = 0, numberOfUsedTickets = 0 } = answer.data;
    const counted = { expected: numberOfSoldTickets - numberOfUsedTickets, inside: numberOfUsedTickets };
    if (asked === newest.current) setCounts(counted);
    return counted;
  };
  useWhenInFront(() => void load());

  return {
    counts,
    load,
    /** At once, until the service has counted. */
    letIn: (guests: number) => {
      setCounts((now) => now && { expected: now.expected - guests, inside: now.inside + guests });
      void load();
    },
  };
}
