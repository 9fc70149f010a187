import { useEffect, useRef, useState } from 'react';
import { type TypedUseSelectorHook, useDispatch, useSelector } from 'react-redux';
import { makeRequest, type RequestCreator } from './actions';
import { makeInList } from './keepChanges';
import { listOf } from './listOf';
import type { RequestError } from './RequestError';
import type { RootState } from './rootState';

export const useAppSelector: TypedUseSelectorHook<RootState> = useSelector;
export const useAppDispatch = () => useDispatch();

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
  isLast: boolean;
  total: number | undefined;
  /** A list that is kept elsewhere says how many entries it shows. */
  loadMore: (shown?: number) => void;
  refresh: () => void;
  /**
   * For changes that a person makes to an entry of the list. A page that was on its way takes none of them back. `gone`
   * entries have left the service's list by that, though they may be shown still.
   */
  setItems: (change: (items: Item[]) => Item[], gone?: number) => void;
}

interface PagesState<Item> {
  items: Item[];
  /** How many there were when the last page came. */
  loaded: number;
  page: number;
  size: number;
  /** The page that is on its way. */
  awaited: number | null;
  error: RequestError | null;
  isLast: boolean;
  total?: number;
}

const NOTHING_YET = { items: [], loaded: 0, page: -1, size: 1, awaited: 0, error: null, isLast: false };

type WithoutPage<Params> = Omit<Params, 'page'>;

/**
 * A list that the service gives in pages: one page at a time, page 0 replaces, later pages append without repeats, and
 * the counter moves on success only. Other `params` are another list. `PagedList` shows it.
 */
export function usePages<Params extends { page?: number }, Item extends object>(
  creator: RequestCreator<Params, Page<Item>>,
  params: WithoutPage<Params>,
  idOf: (item: Item) => unknown = (item) => ('id' in item ? item.id : item),
): Pages<Item> {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<PagesState<Item>>(NOTHING_YET);
  const { items, page, size, loaded, awaited, error, isLast, total } = state;
  const busy = awaited !== null;
  const key = JSON.stringify(params);
  const shown = useRef(key);

  const load = (wanted: number, asked = items) => {
    setState((before) => ({ ...before, awaited: wanted }));
    dispatch(
      makeRequest(creator, { ...params, page: wanted }, (failed, data) => {
        if (shown.current !== key) return;
        setState((before) => {
          // After a refresh that failed the next try is one too: more below would make what is above look fresh.
          if (!data) return { ...before, awaited: null, error: failed, page: wanted === 0 ? -1 : before.page };
          // A request that gave way answers with the page that took its place.
          const number = data.number ?? wanted;
          const content = listOf(data.content);
          const known = new Set(before.items.map(idOf));
          const all =
            number === 0
              ? makeInList({ before: asked, after: before.items, shown: before.items }, content, idOf)
              : [...before.items, ...content.filter((item) => !known.has(idOf(item)))];
          return {
            items: all,
            loaded: all.length,
            page: number,
            size: data.size || Math.max(before.size, content.length),
            awaited: null,
            error: null,
            isLast: data.last,
            total: data.totalElements,
          };
        });
      }),
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: another list begins only with other parameters
  useEffect(() => {
    shown.current = key;
    setState(NOTHING_YET);
    load(0, []);
  }, [key]);

  return {
    items,
    loading: busy && items.length === 0,
    refreshing: awaited === 0 && items.length > 0,
    loadingMore: Boolean(awaited),
    error,
    isLast,
    total,
    loadMore: (count = items.length) => {
      if (busy || isLast) return;
      // What was removed here is gone there too, so the next entries have moved up into the pages already read.
      const removed = Math.max(0, loaded - count);
      load(Math.max(0, page + 1 - Math.ceil(removed / size)));
    },
    refresh: () => load(0),
    setItems: (change, gone = 0) =>
      setState((before) => ({
        ...before,
        items: change(before.items),
        loaded: before.loaded + gone,
        total: before.total && before.total - gone,
      })),
  };
}
