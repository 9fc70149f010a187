import { useEffect, useRef, useState } from 'react';
import { type TypedUseSelectorHook, useDispatch, useSelector } from 'react-redux';
import type { RequestCreator } from './actions';
import type { RequestError } from './RequestError';
import type { RootState } from './rootState';

export const useAppSelector: TypedUseSelectorHook<RootState> = useSelector;
export const useAppDispatch = () => useDispatch();

export interface Page<Item> {
  content: Item[];
  number: number;
  last: boolean;
  totalElements?: number;
}

export interface Pages<Item> {
  items: Item[];
  /** The first page is on its way and there is nothing to show yet. */
  loading: boolean;
  refreshing: boolean;
  error: RequestError | null;
  isLast: boolean;
  total: number | undefined;
  loadMore: () => void;
  refresh: () => void;
  /** For changes that a person makes to an entry of the list. */
  setItems: (change: (items: Item[]) => Item[]) => void;
}

type WithPage<Params> = Omit<Params, 'page'>;

/**
 * A list that the service gives in pages: one page at a time, page 0 replaces, later pages append without repeats, and
 * the counter moves on success only. Other `params` are another list.
 */
export function usePages<Params extends { page?: number }, Item extends object>(
  creator: RequestCreator<Params, Page<Item>>,
  params: WithPage<Params>,
  idOf: (item: Item) => unknown = (item) => ('id' in item ? item.id : item),
): Pages<Item> {
  const dispatch = useAppDispatch();
  const [items, setItems] = useState<Item[]>([]);
  const [state, setState] = useState({ page: -1, busy: true, isLast: false, total: undefined as number | undefined });
  const [error, setError] = useState<RequestError | null>(null);
  const key = JSON.stringify(params);
  const shown = useRef(key);

  const load = (page: number) => {
    setState((before) => ({ ...before, busy: true }));
    const create = creator as unknown as (
      params: object,
      cb: (error: RequestError | null, data?: Page<Item>) => void,
    ) => { type: string };
    dispatch(
      create({ ...params, page }, (failed, data) => {
        if (shown.current !== key) return;
        setError(failed);
        if (!data) {
          setState((before) => ({ ...before, busy: false }));
          return;
        }
        // A request that gave way answers with the page that took its place.
        const first = (data.number ?? page) === 0;
        setItems((before) => {
          const known = new Set(first ? [] : before.map(idOf));
          return [...(first ? [] : before), ...data.content.filter((item) => !known.has(idOf(item)))];
        });
        setState({ page: data.number ?? page, busy: false, isLast: data.last, total: data.totalElements });
      }),
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: another list begins only with other parameters
  useEffect(() => {
    shown.current = key;
    setItems([]);
    setError(null);
    setState({ page: -1, busy: true, isLast: false, total: undefined });
    load(0);
  }, [key]);

  return {
    items,
    loading: state.busy && items.length === 0,
    refreshing: state.busy && items.length > 0,
    error,
    isLast: state.isLast,
    total: state.total,
    loadMore: () => {
      if (!state.busy && !state.isLast) load(state.page + 1);
    },
    refresh: () => load(0),
    setItems,
  };
}

export interface Search<Result> {
  text: string;
  setText: (text: string) => void;
  result: Result | null;
  loading: boolean;
  failed: boolean;
}

/** A search field: only the answer to the newest text counts, and no text gives no result. */
export function useSearch<Params, Result>(
  creator: RequestCreator<Params, Result>,
  paramsOf: (text: string) => Params,
): Search<Result> {
  const dispatch = useAppDispatch();
  const [text, showText] = useState('');
  const [state, setState] = useState({ result: null as Result | null, loading: false, failed: false });
  const newest = useRef('');

  const setText = (value: string) => {
    showText(value);
    const wanted = value.trim();
    if (wanted === newest.current && !state.failed) return;
    newest.current = wanted;
    if (!wanted) {
      setState({ result: null, loading: false, failed: false });
      return;
    }
    setState((before) => ({ ...before, loading: true, failed: false }));
    const create = creator as unknown as (
      params: Params,
      cb: (error: RequestError | null, data?: Result) => void,
    ) => { type: string };
    dispatch(
      create(paramsOf(wanted), (error, data) => {
        if (newest.current === wanted) setState({ result: data ?? null, loading: false, failed: Boolean(error) });
      }),
    );
  };

  return { text, setText, ...state };
}
