import { HorizontalListCard, type HorizontalListCardProps } from '#/components/cards/HorizontalListCard';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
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
  const isEmpty = useAppSelector(({ zelEvent }) => !zelEventIds.some((id) => zelEvent.items[id]));
  return (
    <HorizontalListCard
      {...card}
      type="zelEvents"
      isEmpty={isEmpty}
      text={isEmpty ? t('zelEventsCard.emptyText') : cardTitle || t('zelEventsCard.defaultTitle')}
      action={zelClubId && <CreateZelEventButton zelClubId={zelClubId} />}
    >
      <EventHorizontalList list={zelEventIds} />
    </HorizontalListCard>
  );
}
