import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from './hooks';
import { makeRequest, type RequestCreator } from './requests/actions';
import { makeInList } from './requests/keepChanges';
import { listOf } from './requests/listOf';
import type { RequestError } from './requests/RequestError';

export interface Page<Item> {
  content: Item[];
  number: number;
  last: boolean;
  size?: number;
  totalElements?: number;
}

export interface Pages<Item> {
  items: Item[];
  /** The first page is on its way and there is nothing to show yet. */
  loading: boolean;
  /** The first page is asked for anew, */
  refreshing: boolean;
  /** or the next one for the first time. */
  loadingMore: boolean;
  error: RequestError | null;
  /** It was the first page that failed: what is shown is from earlier. */
  isOld?: boolean;
  isLast: boolean;
  total: number | undefined;
  loadMore: () => void;
  refresh: () => void;
  /**
   * For changes that a person makes to an entry of the list. A page that was on its way takes none of them back. `gone`
   * entries count no more after that, though they may be shown still.
   */
  setItems: (change: (items: Item[]) => Item[], gone?: number) => void;
}

interface PagesState<Item> {
  items: Item[];
  page: number;
  /** How many entries the service had when that page came. */
  counted?: number;
  /** The page that is on its way. */
  awaited: number | null;
  error: RequestError | null;
  isLast: boolean;
  total?: number;
}

const NOTHING_YET = { items: [], page: -1, awaited: 0, error: null, isLast: false };

type WithoutPage<Params> = Omit<Params, 'page'>;

interface Options<Item> {
  /** As many may come into the list as leave it. */
  hasTurnover?: boolean;
  /** What of another list stands until there is an answer for this one, as while one types what to search for. */
  keeps?: (item: Item) => boolean;
}

/**
 * A list that the service gives in pages: one page at a time, page 0 replaces, later pages append without repeats, and
 * the counter moves on success only. Other `params` are another list. `PagedList` shows it.
 *
 * Who leaves the list moves all after them up, some of them into pages that were read. So where the service counts more
 * or less than before, the pages before the new one are read again, until one holds something that is shown. With
 * turnover the count tells nothing.
 */
export function usePages<Params extends { page?: number }, Item extends object>(
  creator: RequestCreator<Params, Page<Item>>,
  params: WithoutPage<Params>,
  idOf: (item: Item) => unknown = (item) => ('id' in item ? item.id : item),
  { hasTurnover = false, keeps = () => false }: Options<Item> = {},
): Pages<Item> {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<PagesState<Item>>(NOTHING_YET);
  const { items, page, counted, awaited, error, isLast, total } = state;
  const busy = awaited !== null;
  const key = JSON.stringify(params);
  const shown = useRef(key);

  const load = (wanted: number, asked = items) => {
    setState((before) => ({ ...before, awaited: wanted }));
    const take = (pages: Page<Item>[]) =>
      setState((before) => {
        const { number = wanted, last, totalElements } = pages[pages.length - 1];
        const content = pages.flatMap((part) => listOf(part.content));
        const known = new Set(before.items.map(idOf));
        const isNew = (item: Item) => !known.has(idOf(item)) && known.add(idOf(item));
        return {
          items:
            number === 0
              ? makeInList({ before: asked, after: before.items, shown: before.items }, content, idOf)
              : [...before.items, ...content.filter(isNew)],
          page: number,
          counted: totalElements,
          awaited: null,
          error: null,
          isLast: last,
          total: pages[0].totalElements,
        };
      });
    const isShown = new Set(asked.map(idOf));
    const read = (number: number, behind: Page<Item>[] = []) =>
      dispatch(
        makeRequest(creator, { ...params, page: number, ...(behind.length && { again: true }) }, (failed, data) => {
          if (shown.current !== key) return;
          if (!data) {
            // After a refresh that failed the next try is one too: more below would make what is above look fresh.
            return setState((before) => ({
              ...before,
              awaited: null,
              error: failed,
              page: wanted === 0 ? -1 : before.page,
            }));
          }
          // A request that gave way answers with the page that took its place.
          if ((data.number ?? number) !== number) return take([data]);
          const pages = [data, ...behind];
          const mayLack = hasTurnover || data.totalElements !== counted;
          const isJoined = listOf(data.content).some((item) => isShown.has(idOf(item)));
          if (number === 0 || isJoined || !mayLack) take(pages);
          else read(number - 1, pages);
        }),
      );
    read(wanted);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: another list begins only with other parameters
  useEffect(() => {
    shown.current = key;
    const kept = items.filter(keeps);
    setState({ ...NOTHING_YET, items: kept });
    load(0, kept);
  }, [key]);

  return {
    items,
    loading: busy && items.length === 0,
    refreshing: awaited === 0 && items.length > 0,
    loadingMore: Boolean(awaited),
    error,
    isOld: error !== null && page < 0,
    isLast,
    total,
    loadMore: () => {
      if (!busy && !isLast) load(page + 1);
    },
    refresh: () => load(0),
    setItems: (change, gone = 0) =>
      setState((before) => ({
        ...before,
        items: change(before.items),
        total: before.total && before.total - gone,
      })),
  };
}
