import { useEffect } from 'react';
import { useWebPage } from '#/components/sheets/useWebPage';
import { useAppSelector } from '#/core/hooks';
import type { RootState } from '#/core/rootState';
import { onForeground } from '#/platform/appState';
import { ZelDealsCard } from '../cards/ZelDealsCard';
import { FeedList } from '../components/FeedList';
import { FeedRow } from '../components/FeedRow';
import { MyEventsCard } from '../components/MyEventsCard';
import { feedRows } from '../feedRows';
import { requestStartData, requestSurroundings } from '../requestStartData';
import { FRESH_FOR, useFeed } from '../useFeed';

/** Deals stand first, or close behind the student's events. */
const dealPlaceSelector = ({ feed, productOffer }: RootState) => {
  if (productOffer.recommendations.length === 0) return null;
  return feed.userEventRecommendations.length > 0 ? feed.randomZelDealIdx : 0;
};

/** What the signed-in student sees first: posts, and suggestions between them. */
export function FeedScreen() {
  const { list, ...pages } = useFeed();
  const { openUrl, webPage } = useWebPage();
  const dealPlace = useAppSelector(dealPlaceSelector);
  const rows = feedRows(list).map(({ key, item }) => <FeedRow key={key} item={item} openUrl={openUrl} />);
  if (dealPlace !== null && rows.length > 0) rows.splice(dealPlace, 0, <ZelDealsCard key="deals" />);

  useEffect(() => {
    requestStartData();
    let asked = 0;
    const askAnew = () => {
      if (Date.now() - asked < FRESH_FOR) return;
      asked = Date.now();
      requestSurroundings();
    };
    askAnew();
    // A phone may keep the app for days, until the events are over.
    return onForeground(askAnew);
  }, []);

  return (
    <>
      <FeedList {...pages} rows={rows} header={<MyEventsCard />} onRefresh={requestSurroundings} />
      {webPage}
    </>
  );
}
