import { StyleSheet } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { CustomImage } from '#/components/images/CustomImage';
import { useWebPage } from '#/components/sheets/useWebPage';
import { LoadStatus } from '#/components/status/LoadStatus';
import { constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { nowAsServerText } from '#/core/dateTimeUtils';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useNameInHeader } from '#/core/navigation/useNameInHeader';
import { isLost, useLoad } from '#/core/useLoad';
import { ZelEventActions } from '#/features/events/actions';
import { ZelEventsCard } from '#/features/events/components/ZelEventsCard';
import { CompanyPost } from '#/features/feed/cards/CompanyPost';
import { FeedList } from '#/features/feed/components/FeedList';
import { CompanyActions } from '../actions';
import { CompanyAboutSection } from '../components/CompanyAboutSection';
import { CompanyBoardsSection } from '../components/CompanyBoardsSection';
import { CompanyProfileSection } from '../components/CompanyProfileSection';
import { EmployerTourCard } from '../components/EmployerTourCard';
import type { Id } from '../types';

const PAGE_SIZE = 20;

/** An employer's page. Another employer, opened by a link on the same screen, begins anew. */
export function CompanyScreen({ route }: ScreenProps<'Company'>) {
  const { companyId } = route.params;
  useNameInHeader(useAppSelector(({ company }) => company.list[companyId]?.companyName));
  return <CompanyPage key={companyId} companyId={companyId} />;
}

function CompanyPage({ companyId }: { companyId: Id }) {
  const company = useAppSelector((state) => state.company.list[companyId]);
  const { openUrl, webPage } = useWebPage();
  // Its posts may have come before it.
  const isKnown = Boolean(company?.companyName);
  const events = useLoad('events', (cb) =>
    ZelEventActions.onGetCompanyEventsRequest(
      { companyId, size: 10, fromDate: nowAsServerText(), sort: 'eventDate' },
      cb,
    ),
  );
  const { state, load } = useLoad('company', (cb) => CompanyActions.onGetCompanyRequest({ companyId }, cb), isKnown);

  if (!isKnown || isLost(state)) {
    return (
      <ScreenContainer>
        <LoadStatus state={state} onRetry={load} />
      </ScreenContainer>
    );
  }
  const refresh = () => {
    load();
    events.load();
  };
  return (
    <>
      <FeedList
        request={(asked, cb) => CompanyActions.onGetCompanyFeedRequest({ companyId, size: PAGE_SIZE, ...asked }, cb)}
        page={company.companyPostsPage}
        canLoad={company.companyPostsCanLoad}
        onRefresh={refresh}
        rows={(company.companyPosts ?? []).map((key) => <CompanyPost key={key} postId={key} openUrl={openUrl} />)}
        header={
          <>
            <CustomImage pictureUrl={company.headerPictureUrl} resizeMode="cover" style={styles.picture} />
            <CompanyProfileSection companyId={companyId} />
            <EmployerTourCard />
            <CompanyAboutSection companyId={companyId} />
            <CompanyBoardsSection companyId={companyId} />
            <ZelEventsCard zelEventIds={company.zelEvents} state={events.state} onRetry={events.load} />
          </>
        }
      />
      {webPage}
    </>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: WINDOW_WIDTH,
    height: WINDOW_WIDTH,
    marginHorizontal: -constant.SCREEN_PADDING,
    // The first card lies over its lower edge.
    marginBottom: -40 - constant.CARD_BORDER_RADIUS,
  },
});
