/*
 * Picks the clubs that can be shown out of the feed item and passes their numbers to the
 * horizontal list, which gets nothing else from the item.
 */
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { ClubHorizontalList } from '#/features/clubs/components/ClubHorizontalList';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import type { FeedItemOf } from '../types';

/** Clubs that may be of interest, each with the next step towards it. */
export function RelatedZelClubs({ item }: { item: FeedItemOf<'relatedZelClubs'> }) {
  const { t } = useTranslation();
  // Clubs with a missing or empty name are left out, and a missing list counts as empty. Thus a
  // list with just nameless clubs draws no card either.
  const clubs = item.objects?.filter(({ zelClubName }) => zelClubName) ?? [];
  if (clubs.length === 0) return null;
  return (
    <CardWithTab type="zelClubs">
      <CardHeader text={t('zelClub.recommendedZelClubs')} />
      <CardBodyContainerFullWidth>
        <ClubHorizontalList list={clubs.map(({ id, zelClubId = id }) => zelClubId)} />
      </CardBodyContainerFullWidth>
    </CardWithTab>
  );
}
