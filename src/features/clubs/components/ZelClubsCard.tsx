import { HorizontalListCard, type HorizontalListCardProps } from '#/components/cards/HorizontalListCard';
import { useTranslation } from '#/i18n';
import { ClubHorizontalList } from './ClubHorizontalList';
import { CreateSubClubButton } from './CreateSubClubButton';

interface Props extends HorizontalListCardProps {
  zelClubIds?: number[];
  cardTitle?: string;
  /** The club under which the student may make new ones. */
  zelClubId?: number;
}

/** Clubs that belong to something else: to a university, or to another club. */
export function ZelClubsCard({ zelClubIds = [], zelClubId, cardTitle, state = 'done', ...card }: Props) {
  const { t } = useTranslation();
  const isEmpty = zelClubIds.length === 0;
  if (isEmpty && !zelClubId && state === 'done') return null;
  return (
    <HorizontalListCard
      {...card}
      type="zelClubs"
      state={state}
      isEmpty={isEmpty}
      text={isEmpty ? t('zelClubsCard.emptyText') : cardTitle || t('zelClubsCard.defaultTitle')}
      action={zelClubId && <CreateSubClubButton zelClubId={zelClubId} />}
    >
      <ClubHorizontalList list={zelClubIds} />
    </HorizontalListCard>
  );
}
