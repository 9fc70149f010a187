import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { OfferCover } from '../../components/OfferCover';

interface Props {
  membershipOfferId: number;
  showZelClubLogo?: boolean;
  /** The club's logo leads nowhere, as one would lose one's way there. */
  disableTouch?: boolean;
}

/** Heads a screen about one offer. */
export function ApplicationOfferCover({ membershipOfferId, showZelClubLogo = true, disableTouch = true }: Props) {
  const offer = useAppSelector(({ membership }) => membership.items[membershipOfferId]);
  return (
    <OfferCover
      offer={offer}
      showClubLogo={showZelClubLogo}
      touchDisabled={disableTouch}
      height={(2 * WINDOW_WIDTH) / 7}
    />
  );
}
