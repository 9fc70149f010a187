import { useState } from 'react';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { useWebPage } from '#/components/sheets/useWebPage';
import { ClosedNotice } from '#/components/status/ClosedNotice';
import { LoadStatus } from '#/components/status/LoadStatus';
import { nowAsServerText } from '#/core/dateTimeUtils';
import { useAppDispatch } from '#/core/hooks';
import { type ScreenProps, useAppNavigation } from '#/core/navigation/routes';
import { useNameInHeader } from '#/core/navigation/useNameInHeader';
import type { RequestCallback } from '#/core/requests/actions';
import { isLost, useLoad } from '#/core/useLoad';
import { ZelEventActions } from '#/features/events/actions';
import { ZelEventsCard } from '#/features/events/components/ZelEventsCard';
import { InstagramPost } from '#/features/feed/cards/InstagramPost';
import { StudentPost } from '#/features/feed/cards/StudentPost';
import { FeedList } from '#/features/feed/components/FeedList';
import { useClubStanding } from '#/features/memberships/useClubStanding';
import { UserActions } from '#/features/profile/actions';
import { ProductGroupsCard } from '#/features/shop/components/ProductGroupsCard';
import { useTranslation } from '#/i18n';
import { ZelClubActions } from '../actions';
import { ClubAboutSection } from '../components/ClubAboutSection';
import { ClubHeader } from '../components/ClubHeader';
import { ClubPostInputSection } from '../components/ClubPostInputSection';
import { ClubProfileSection } from '../components/ClubProfileSection';
import { ZelClubsCard } from '../components/ZelClubsCard';

/** A club's page. Another club, opened by a link on the same screen, begins anew. */
export function ZelClubScreen({ route, navigation }: ScreenProps<'ZelClub'>) {
  const zelClubId = Number(route.params.zelClubId);
  return <ClubPage key={zelClubId} zelClubId={zelClubId} goBack={navigation.goBack} />;
}

function ClubPage({ zelClubId, goBack }: { zelClubId: number; goBack: () => void }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { club, zelMemberStatus } = useClubStanding(zelClubId);
  useNameInHeader(club.zelClubName);
  /** Enough is known of it for its page. A page that is asked for anew stays as it is until then. */
  const [isSettled, setSettled] = useState(false);
  const isInside = club.loggedInUserIsZelClubUser || zelMemberStatus === 'MEMBER';
  const isOpen = club.membersExclusive === false || (isSettled && isInside && club.id !== undefined);

  const ask = (cb: RequestCallback<unknown>) =>
    ZelClubActions.onGetZelClubRequest({ zelClubId }, (error, answer) => {
      const settle: RequestCallback<unknown> = (late) => {
        // A membership tells of its club little more than the name.
        setSettled((before) => before || !error || club.membersExclusive !== undefined);
        cb(error ?? late);
      };
      const isOpen = answer?.membersExclusive === false || answer?.loggedInUserIsZelClubUser;
      if (isOpen) settle(null);
      // The club may have answered the student's application meanwhile. A private one, which is for its members, waits
      // until that is known.
      dispatch(UserActions.onGetCurrentUserClubMembershipRequest({ zelClubId }, isOpen ? undefined : settle));
    });
  const { state, load } = useLoad('club', ask, isOpen);

  if (isOpen && !isLost(state)) return <OpenPage zelClubId={zelClubId} onRefresh={load} />;
  return state === 'done' && club.id ? (
    <ClosedNotice
      title={t('zelClub.membersExclusiveWarningTitle')}
      text={t('zelClub.membersExclusiveWarning')}
      goBack={goBack}
    />
  ) : (
    <ScreenContainer>
      <LoadStatus state={state} onRetry={load} />
    </ScreenContainer>
  );
}

function OpenPage({ zelClubId, onRefresh }: { zelClubId: number; onRefresh: () => void }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { club } = useClubStanding(zelClubId);
  const { openUrl, webPage } = useWebPage();
  const { zelClubName: name = '', zelClubPosts = [], underClubs, zelEvents, numberOfUpcomingZelEvents = 0 } = club;
  const post = { showPinButton: club.loggedInUserIsZelClubUser, openUrl };
  /** Only those who run the club may add to it. */
  const ownClubId = club.loggedInUserIsZelClubUser ? zelClubId : undefined;
  const events = useLoad('events', (cb) => {
    const upcoming = { zelClubId, page: 0, size: 10, fromDate: nowAsServerText(), sort: 'eventDate' };
    return ZelEventActions.onGetClubEventsRequest(upcoming, cb);
  });
  const refresh = () => {
    onRefresh();
    events.load();
  };
  return (
    <>
      <FeedList
        request={(asked, cb) => ZelClubActions.onGetZelClubFeedRequest({ zelClubId, ...asked }, cb)}
        page={club.zelClubPostsPage}
        canLoad={club.zelClubPostsCanLoad}
        onRefresh={refresh}
        rows={zelClubPosts.map((key) =>
          key.startsWith('INSTAGRAM_POST') ? (
            <InstagramPost key={key} postId={key} {...post} />
          ) : (
            <StudentPost key={key} postId={key} includeSource={false} showPin {...post} />
          ),
        )}
        header={
          <>
            <ClubHeader zelClubId={zelClubId} club={club} />
            <ClubProfileSection zelClubId={zelClubId} />
            <ClubAboutSection zelClubId={zelClubId} openUrl={openUrl} />
            <ProductGroupsCard
              entityType="ZEL_CLUB"
              entityId={zelClubId}
              showAddButton={club.loggedInUserIsZelClubUser}
            />
            <ZelEventsCard
              zelEventIds={zelEvents}
              zelClubId={ownClubId}
              state={events.state}
              onRetry={events.load}
              showAllButton={numberOfUpcomingZelEvents > 10}
              onPressShowAll={() => navigation.push('MultipleZelEvents', { name, zelClubId })}
            />
            <ZelClubsCard
              zelClubIds={underClubs}
              zelClubId={ownClubId}
              cardTitle={t('zelClub.zelClubsCard.connectedTitle', { name })}
            />
            <ClubPostInputSection zelClubId={zelClubId} />
          </>
        }
      />
      {webPage}
    </>
  );
}
