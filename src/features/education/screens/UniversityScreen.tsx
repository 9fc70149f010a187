import { PageSection } from '#/components/containers/PageSection';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useNameInHeader } from '#/core/navigation/useNameInHeader';
import { isLost, useLoad } from '#/core/useLoad';
import { ZelClubsCard } from '#/features/clubs/components/ZelClubsCard';
import { ZelEventsCard } from '#/features/events/components/ZelEventsCard';
import { useTranslation } from '#/i18n';
import { settings } from '#/platform/settings';
import { UniversityActions } from '../actions';
import { DirectoryPage } from '../components/DirectoryPage';
import { UniversityProfileSection } from '../components/UniversityProfileSection';
import { ZelBuddiesCard } from '../components/ZelBuddiesCard';
import { ZelRatingCard } from '../rating/ZelRatingCard';

const CLUBS_SHOWN = 10;

/** A university, with its clubs and what those who have studied there think of it. */
export function UniversityScreen({ route, navigation }: ScreenProps<'University'>) {
  const { universityId } = route.params;
  const { t } = useTranslation();
  const university = useAppSelector((state) => state.university.items[universityId]);
  useNameInHeader(university?.institutionName);
  // Its clubs may have come before it.
  const isKnown = Boolean(university?.institutionName);
  const { state, load } = useLoad(
    String(universityId),
    (cb) => UniversityActions.onGetUniversityRequest({ universityId }, cb),
    isKnown,
  );
  const clubs = useLoad(String(universityId), (cb) =>
    UniversityActions.onGetUniversityClubsRequest({ institutionId: universityId, size: CLUBS_SHOWN }, cb),
  );
  const refresh = () => {
    load();
    clubs.load();
  };

  if (!isKnown || isLost(state)) {
    return (
      <ScreenContainer>
        <LoadStatus state={state} onRetry={load} />
      </ScreenContainer>
    );
  }
  const { institutionName: name, pictureUrl, pictureDescription, zelClubIds, totalZelClubsCount = 0 } = university;
  return (
    <DirectoryPage
      pictureUrl={pictureUrl && settings.webHost + pictureUrl}
      caption={pictureDescription}
      hasLogo
      refreshing={state === 'loading'}
      onRefresh={refresh}
    >
      <PageSection>
        <UniversityProfileSection universityId={universityId} />
      </PageSection>
      <PageSection>
        <ZelClubsCard
          cardTitle={t('university.zelClubs.title')}
          zelClubIds={zelClubIds?.slice(0, CLUBS_SHOWN)}
          state={clubs.state}
          onRetry={clubs.load}
          showAllButton={totalZelClubsCount > CLUBS_SHOWN}
          onPressShowAll={() => navigation.push('MultipleZelClubs', { name, institutionId: Number(universityId) })}
        />
      </PageSection>
      <PageSection>
        <ZelEventsCard cardTitle={t('university.zelEvents.title')} zelEventIds={university.zelEvents} />
      </PageSection>
      <PageSection>
        <ZelRatingCard key={universityId} universityId={universityId} />
      </PageSection>
      <PageSection>
        <ZelBuddiesCard universityId={universityId} />
      </PageSection>
    </DirectoryPage>
  );
}
