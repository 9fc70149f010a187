import { useEffect } from 'react';
import { useWebPage } from '#/components/sheets/useWebPage';
import { FeedList } from '../components/FeedList';
import { FeedRow } from '../components/FeedRow';
import { feedRows } from '../feedRows';
import { requestStartData } from '../requestStartData';
import { useFeed } from '../useFeed';

/** What the signed-in student sees first: posts, and suggestions between them. */
export function FeedScreen() {
  const { list, ...pages } = useFeed();
  const { openUrl, webPage } = useWebPage();

  useEffect(requestStartData, []);

  return (
    <>
      <FeedList
        {...pages}
        rows={feedRows(list).map(({ key, item }) => <FeedRow key={key} item={item} openUrl={openUrl} />)}
      />
      {webPage}
    </>
  );
}
