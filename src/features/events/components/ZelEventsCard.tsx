import { HorizontalListCard, type HorizontalListCardProps } from '#/components/cards/HorizontalListCard';
import { useTranslation } from '#/i18n';
import { useNextEvents } from '../useKnownEvents';
import { CreateZelEventButton } from './CreateZelEventButton';
import { EventHorizontalList } from './EventHorizontalList';

interface Props extends HorizontalListCardProps {
  zelEventIds?: number[];
  cardTitle?: string;
  /** The club for which the student may make events. */
  zelClubId?: number;
}

/** What a club, a company or a university has ahead. */
export function ZelEventsCard({ zelEventIds = [], zelClubId, cardTitle, ...card }: Props) {
  const { t } = useTranslation();
  const events = useNextEvents(zelEventIds.map((id) => ({ id })));
  const isEmpty = events.length === 0;
  return (
    <HorizontalListCard
      {...card}
      type="zelEvents"
      isEmpty={isEmpty}
      text={isEmpty ? t('zelEventsCard.emptyText') : cardTitle || t('zelEventsCard.defaultTitle')}
      action={zelClubId && <CreateZelEventButton zelClubId={zelClubId} />}
    >
      <EventHorizontalList list={events.map(({ id }) => id)} />
    </HorizontalListCard>
  );
}
