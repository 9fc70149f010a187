/*
 * Loads one event and decides what the student gets to see: the open page, one of two closed
 * notices, or a load status. `EventPage` asks for the event, and for the club membership where it
 * matters, then lets `eventGate` judge the stored event, the membership and the load state
 * together. `OpenPage` loads the second part, election posts or ticket offers by the event's type,
 * and puts it above the feed of posts. Both read the event from the store, and `isSettled` tells
 * the inner page that the event's own request is over.
 */
import { useEffect, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { useWebPage } from '#/components/sheets/useWebPage';
import { CardStatus } from '#/components/status/CardStatus';
import { ClosedNotice } from '#/components/status/ClosedNotice';
import { LoadStatus } from '#/components/status/LoadStatus';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useNameInHeader } from '#/core/navigation/useNameInHeader';
import type { RequestCallback } from '#/core/requests/actions';
import { selectCurrentUserClubMemberStatus } from '#/core/selectors';
import { type LoadState, useLoad } from '#/core/useLoad';
import { StudentPost } from '#/features/feed/cards/StudentPost';
import { FeedList } from '#/features/feed/components/FeedList';
import { UserActions } from '#/features/profile/actions';
import { ZelProductActions } from '#/features/shop/actions';
import { ProductGroupsCard } from '#/features/shop/components/ProductGroupsCard';
import { isForEvent, selectHeldProducts } from '#/features/shop/owned/heldProducts';
import { useTranslation } from '#/i18n';
import { ZelEventActions } from '../actions';
import { EventActionButtons } from '../components/EventActionButtons';
import { EventHeader } from '../components/EventHeader';
import { EventPostInput } from '../components/EventPostInput';
import { EventProfileCard } from '../components/EventProfileCard';
import { ElectionCandidatesCard } from '../elections/components/ElectionCandidatesCard';
import { ElectionPostsCard } from '../elections/components/ElectionPostsCard';
import { eventGate } from '../eventRules';
import { useEvent } from '../useEvent';

/** An event's page. Another event, opened by a link on the same screen, begins anew. */
export function SingleZelEventScreen({ route, navigation }: ScreenProps<'SingleZelEvent'>) {
  // The number doubles as the `key` below: with a new id React mounts a fresh `EventPage`, so
  // `isSettled` from the last event isn't carried over.
  const zelEventId = Number(route.params.zelEventId);
  return (
    <EventPage
      key={zelEventId}
      zelEventId={zelEventId}
      scrollToTickets={route.params.scrollToTickets ?? false}
      goBack={navigation.goBack}
    />
  );
}

interface PageProps {
  zelEventId: number;
  scrollToTickets: boolean;
  goBack: () => void;
}

function EventPage({ zelEventId, scrollToTickets, goBack }: PageProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const event = useEvent(zelEventId);
  useNameInHeader(event.name);
  // Before the event is in the store it has no club, so an empty object stands in and the hook can
  // still run on every render.
  const { zelMemberStatus } = useAppSelector((state) => selectCurrentUserClubMemberStatus(state, event.zelClub ?? {}));
  // Read from the held products, not from the event's answer, so it can still be true when that
  // answer has failed.
  const isHolder = useAppSelector(selectHeldProducts).some(isForEvent(zelEventId));
  /** A page that is asked for anew stays as it is until then. */
  const [isSettled, setSettled] = useState(false);

  /** A private event is for its club's members, so whether the student is one must be known too. */
  const ask = (cb: RequestCallback<unknown>) =>
    ZelEventActions.onGetZelEventRequest({ zelEventId }, (error, answer) => {
      // Set before the membership is asked for, and after an error too. It marks that the event's
      // request is over, not that the whole load is.
      setSettled(true);
      const zelClubId = answer?.zelClub?.zelClubId;
      // The load ends here on an error, for a promoter, for an event expressly open to others, or
      // when there is no club to ask about. A missing `membersExclusive` isn't `false`, so it
      // still leads to the membership request, which then ends the load through the same `cb`.
      if (error || answer?.loggedInUserIsPromoter || answer?.membersExclusive === false || !zelClubId) cb(error);
      else dispatch(UserActions.onGetCurrentUserClubMembershipRequest({ zelClubId }, cb));
    });
  // Takes the load state as an argument because it is asked twice: with a supposed `'loading'`, to
  // learn whether the stored event is enough to open the page, and then with the real state.
  const gate = (load: LoadState) => eventGate(event, zelMemberStatus === 'MEMBER', load);
  const { state, load } = useLoad('event', ask, gate('loading') === 'page');

  const shown = gate(state);
  switch (shown) {
    case 'page':
      return (
        <OpenPage zelEventId={zelEventId} isSettled={isSettled} scrollToTickets={scrollToTickets} onRefresh={load} />
      );
    case 'notPublished':
      return (
        <ClosedNotice
          title={t('zelEvent.notPublishedTitle')}
          text={t('zelEvent.notPublishedNotAccess')}
          goBack={goBack}
        />
      );
    case 'membersOnly':
      return (
        <ClosedNotice
          title={t('zelEvent.membersExclusiveWarningTitle')}
          text={t('zelEvent.membersExclusiveWarning')}
          goBack={goBack}
        />
      );
    // What is left is a load state, which `LoadStatus` takes as it is. `load` repeats the whole of
    // `ask`, the membership included.
    default:
      return (
        <ScreenContainer>
          <LoadStatus state={shown} onRetry={load} />
          {/* At the door the tickets are what the page is opened for. */}
          {shown === 'failed' && isHolder && (
            <View style={styles.purchases}>
              <EventActionButtons zelEventId={zelEventId} controls={['purchases']} />
            </View>
          )}
        </ScreenContainer>
      );
  }
}

interface OpenPageProps extends Omit<PageProps, 'goBack'> {
  /** The event itself has answered, or failed to. */
  isSettled: boolean;
  /**
   * Runs the event's load again; `refresh` adds the content that `OpenPage` asks for itself.
   */
  onRefresh: () => void;
}

function OpenPage({ zelEventId, isSettled, scrollToTickets, onRefresh }: OpenPageProps) {
  const dispatch = useAppDispatch();
  const list = useRef<FlatList>(null);
  // Where the view around the profile card begins, written by `onLayout` and read when the scroll
  // timer fires. It is a ref because a new height needs no new render.
  const ticketsAt = useRef(0);
  const { openUrl, webPage } = useWebPage();
  // Posts and ticket ids fall back to empty lists, but `electionPostIds` doesn't: while it is
  // absent the election shows its load status instead of the cards.
  const {
    zelEventType,
    zelEventPosts = [],
    productOfferTicketIds = [],
    electionPostIds,
    ...event
  } = useEvent(zelEventId);
  const seller = { entityType: 'ZEL_EVENT', entityId: zelEventId };

  // Gives back the action without dispatching it, so that `useLoad` can pass its callback and
  // `refresh` can do without one. An election asks for its posts, another type of event for its
  // ticket offers.
  const askForContent = (cb?: RequestCallback<unknown>) => {
    if (zelEventType === 'ELECTION') return ZelEventActions.onGetEventElectionPostsRequest({ zelEventId }, cb);
    return ZelProductActions.onGetEntityProductOffersRequest({ ...seller, productType: 'TICKET' }, cb);
  };
  // The event's type is the key, and `null` while it is unknown, since `askForContent` can't
  // choose the right request before that.
  const content = useLoad(zelEventType ?? null, askForContent);
  // Both parts must be over. With an event already in the store the content may arrive first,
  // while the event's own answer is still on its way. A failure counts as over, so it doesn't hold
  // the scroll back for good.
  const isLoaded = isSettled && content.state !== 'loading';

  // The 300 ms leave time for what has just loaded to be laid out, since a taller header moves
  // `ticketsAt`. The offset is read when the timer fires, not when it is set. The cleanup cancels
  // a scroll still waiting when the page closes or a dependency changes.
  useEffect(() => {
    if (!scrollToTickets || !isLoaded) return;
    const timer = setTimeout(() => list.current?.scrollToOffset({ offset: ticketsAt.current }), 300);
    return () => clearTimeout(timer);
  }, [scrollToTickets, isLoaded]);

  const refresh = () => {
    onRefresh();
    // After a failure `load` is used, so that the content's load state follows the new attempt.
    // The plain dispatch below passes no callback, so that state isn't told of the answer.
    if (content.state === 'failed') content.load();
    // What stands there stays until the answer comes: another promoter may have added the first ticket.
    else dispatch(askForContent());
  };
  return (
    <>
      <FeedList
        ref={list}
        request={(asked, cb) => ZelEventActions.onGetZelEventFeedRequest({ zelEventId, size: 7, ...asked }, cb)}
        page={event.zelEventPostsPage}
        canLoad={event.zelEventPostsCanLoad}
        onRefresh={refresh}
        rows={zelEventPosts.map((key) => (
          <StudentPost
            key={key}
            postId={key}
            includeSource={false}
            showPin
            showPinButton={event.loggedInUserIsPromoter}
            openUrl={openUrl}
          />
        ))}
        header={
          <>
            <EventHeader
              zelEventId={zelEventId}
              isLoaded={isLoaded}
              hasNoTickets={content.state === 'done' && productOfferTicketIds.length === 0}
            />
            <View
              onLayout={({ nativeEvent }) => {
                // Measured from the parent, the list's header, and reported again when something
                // above the view changes its height.
                ticketsAt.current = nativeEvent.layout.y;
              }}
            >
              <EventProfileCard zelEventId={zelEventId} openUrl={openUrl} />
            </View>
            {zelEventType !== 'ELECTION' ? (
              <ProductGroupsCard {...seller} showAddButton={event.loggedInUserIsPromoter} />
            ) : electionPostIds ? (
              <>
                <ElectionPostsCard zelEventId={zelEventId} />
                <ElectionCandidatesCard zelEventId={zelEventId} />
              </>
            ) : (
              <CardWithHeader type="zelElection">
                <CardStatus state={content.state} onRetry={content.load} />
              </CardWithHeader>
            )}
            <EventPostInput zelEventId={zelEventId} />
          </>
        }
      />
      {webPage}
    </>
  );
}

const styles = StyleSheet.create({ purchases: { paddingBottom: 30 } });
