import { useEffect, useState } from 'react';
import { useWebPage } from '#/components/sheets/useWebPage';
import { useAppSelector } from '#/core/hooks';
import type { RootState } from '#/core/rootState';
import { ZelDealsCard } from '../cards/ZelDealsCard';
import { FeedList } from '../components/FeedList';
import { FeedRow } from '../components/FeedRow';
import { MyEventsCard } from '../components/MyEventsCard';
import { withoutRepeats } from '../feedEntries';
import { feedRows } from '../feedRows';
import { requestStartData } from '../requestStartData';
import type { FeedItemDTO } from '../types';
import { useFeed } from '../useFeed';
import { useSurroundings } from '../useSurroundings';

/** Deals stand first, or close behind the student's events. */
const dealPlaceSelector = ({ feed, productOffer }: RootState) => {
  if (productOffer.recommendations.length === 0) return null;
  return feed.userEventRecommendations.length > 0 ? feed.randomZelDealIdx : 0;
};

/** What the signed-in student sees first: posts, and suggestions between them. */
export function FeedScreen() {
  const { list, isRenewing, request, ...pages } = useFeed();
  const surroundings = useSurroundings();
  const { openUrl, webPage } = useWebPage();
  const top = {
    hasEvents: useAppSelector(({ feed }) => feed.userEventRecommendations.length > 0),
    dealPlace: useAppSelector(dealPlaceSelector),
    posts: [] as FeedItemDTO[],
  };
  /** What stood there when the student began to read. What comes later must not move it away under the finger. */
  const [held, setHeld] = useState<typeof top | null>(null);
  const { hasEvents, dealPlace, posts } = held ?? top;
  const rows = feedRows(posts.length > 0 ? withoutRepeats([...posts, ...list]) : list).map(({ key, item }) => (
    <FeedRow key={key} item={item} openUrl={openUrl} />
  ));
  if (dealPlace !== null && rows.length > 0) rows.splice(dealPlace, 0, <ZelDealsCard key="deals" />);

  useEffect(requestStartData, []);

  return (
    <>
      <FeedList
        {...pages}
        request={(asked, cb) =>
          request(asked, (error) => {
            if (!error) surroundings.askAnew();
            cb(error);
          })
        }
        rows={rows}
        header={hasEvents ? <MyEventsCard /> : null}
        onRefresh={surroundings.ask}
        onReading={(isReading) =>
          setHeld((before) => (isReading ? (before ?? { ...top, posts: isRenewing ? list : [] }) : null))
        }
      />
      {webPage}
    </>
  );
}
