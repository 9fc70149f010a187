/*
 * Joins the feed's posts with the suggestions around them. `useFeed` supplies the list and its
 * loading, `useSurroundings` the rest, and the two meet in `request`, where a page that loads well
 * also renews the surroundings.
 */
import { useEffect } from 'react';
import { useWebPage } from '#/components/sheets/useWebPage';
import { ZelDealsCard } from '../cards/ZelDealsCard';
import { FeedList } from '../components/FeedList';
import { FeedRow } from '../components/FeedRow';
import { MyEventsCard } from '../components/MyEventsCard';
import { feedRows } from '../feedRows';
import { requestStartData } from '../requestStartData';
import { useFeed } from '../useFeed';
import { useSurroundings } from '../useSurroundings';

/** What the signed-in student sees first: posts, and suggestions between them. */
export function FeedScreen() {
  const { list, hasEvents, dealPlace, request, ...feed } = useFeed();
  const surroundings = useSurroundings();
  const { openUrl, webPage } = useWebPage();
  const rows = feedRows(list).map(({ key, item }) => <FeedRow key={key} item={item} openUrl={openUrl} />);
  // `rows` is built afresh at each drawing, so splicing it leaves the stored list alone. Without
  // posts there is no deals card, and a place beyond the last row puts it at the end.
  if (dealPlace !== null && rows.length > 0) rows.splice(dealPlace, 0, <ZelDealsCard key="deals" />);

  useEffect(requestStartData, []);

  return (
    <>
      <FeedList
        {...feed}
        request={(asked, cb) =>
          request(asked, (error) => {
            // Runs before the list's own callback; after a failure only that callback is told.
            if (!error) surroundings.askAnew();
            cb(error);
          })
        }
        rows={rows}
        header={hasEvents ? <MyEventsCard /> : null}
        onRefresh={surroundings.ask}
      />
      {webPage}
    </>
  );
}
