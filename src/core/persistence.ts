import type { Reducer } from '@reduxjs/toolkit';
import { reportError } from '#/platform/crashReports';
import { secureStorage } from '#/platform/storage/secureStorage';
import { storage } from '#/platform/storage/storage';
import { STORAGE_KEY } from './constants';
import { readJson } from './requests/readJson';
import type { RootState } from './rootState';
import { type AppStore, STORE_RESTORED, STORE_WRITTEN } from './store';

interface Entry {
  key: string;
  slice: keyof RootState;
  /** Only these fields are kept; the whole slice where there are none. */
  fields?: string[];
  /** Holds tokens or keys, so it is never written in the clear. */
  secret?: boolean;
}

const ENTRIES: Entry[] = [
  { key: STORAGE_KEY, slice: 'metadata' },
  {
    key: 'authentication',
    slice: 'authentication',
    fields: ['fbToken', 'instance', 'handleCourses', 'selectedHobbies', 'baseInfo'],
    secret: true,
  },
  { key: 'user', slice: 'user', fields: ['current', 'memberships', 'savedCards', 'courseMarks'] },
  {
    key: 'feed',
    slice: 'feed',
    fields: ['list', 'page', 'canLoad', 'lastFetched', 'userEvents'],
  },
  { key: 'pushNotification', slice: 'pushNotification', fields: ['deviceToken'] },
  { key: 'buddy', slice: 'buddy', fields: ['list'] },
  { key: 'chat', slice: 'chat', fields: ['chatGroups'] },
  { key: 'productOrder', slice: 'productOrder', fields: ['items', 'cartOrderIds', 'paidOrderIds', 'ticketAnswers'] },
  { key: 'payment', slice: 'payment', secret: true },
];

type Fields = Record<string, unknown>;

const read = ({ key, secret }: Entry) => (secret ? secureStorage.read(key) : storage.getItem(key));
const write = ({ key, secret }: Entry, text: string) =>
  secret ? secureStorage.write(key, text) : storage.setItem(key, text);
const erase = ({ key, secret }: Entry) => (secret ? secureStorage.erase(key) : storage.removeItem(key));

const fieldsOf = ({ fields }: Entry, slice: Fields): Fields =>
  fields ? Object.fromEntries(fields.map((field) => [field, slice[field]])) : slice;

/**
 * What was stored, where it is of the kind that the slice begins with, and the beginning where it is not. An earlier
 * version of the app may have kept it in another form.
 */
function fitting(stored: unknown, first: unknown): unknown {
  if (stored === undefined || first === null || first === undefined) return stored ?? first;
  if (typeof stored !== typeof first || Array.isArray(stored) !== Array.isArray(first)) return first;
  const fields = typeof first === 'object' && !Array.isArray(first) ? Object.entries(first) : [];
  if (fields.length === 0) return stored;
  return Object.fromEntries(fields.map(([field, value]) => [field, fitting((stored as Fields)[field], value)]));
}

/** Who is signed in by what is stored: in a browser, another tab may have had the last word. */
export async function storedInstance() {
  const text = await secureStorage.read('authentication').catch(() => null);
  return (readJson(text ?? '{}') as Partial<RootState['authentication']>).instance;
}

/**
 * Ends what is shown of a student whom another tab has signed out, or replaced. A tab in which nobody is signed in stays
 * as it is: in most cases it still says that the link is in the mail.
 */
export const followOtherTabs = (store: AppStore) =>
  secureStorage.restartAfterOthers('authentication', async () => {
    const stored = (await storedInstance())?.studentId;
    const shown = store.getState().authentication.instance?.studentId;
    return shown !== undefined && shown !== stored;
  });

/** The state with which this start begins: the stored fields over everything's first value. */
export async function restoreState(reducer: Reducer<RootState>): Promise<RootState> {
  const first = reducer(undefined, { type: 'start' });
  const slices = await Promise.all(
    ENTRIES.filter(({ slice }) => first[slice]).map(async (entry) => {
      const begin = first[entry.slice] as unknown as Fields;
      try {
        const stored = fitting(readJson((await read(entry)) ?? '{}'), fieldsOf(entry, begin)) as Fields;
        // Each slice looks through what it gets. What it can't read is as good as none, and the others don't suffer.
        const state = { ...first, [entry.slice]: { ...begin, ...stored } };
        return [entry.slice, reducer(state, { type: STORE_RESTORED })[entry.slice]];
      } catch {
        return [entry.slice, begin];
      }
    }),
  );
  const restored: RootState = { ...first, ...Object.fromEntries(slices) };
  const [id, studentId] = [restored.user?.current.id, restored.authentication?.instance?.studentId];
  // A tab of the last student may have stored its records once more before it learned of the next one.
  return id && studentId && id !== studentId ? { ...restored, user: first.user } : restored;
}

/** Many changes in a row are written once; a sign-in or a payment at once, since the app may be closed right after it. */
const writeDelay = ({ secret }: Entry) => (secret ? 0 : 50);

/**
 * Writes an entry again whenever one of its fields has changed. A slice back at its first values loses its entry, so a
 * sign-out or an account deletion leaves nothing behind.
 */
export function persist(store: AppStore, reducer: Reducer<RootState>) {
  const first = reducer(undefined, { type: 'start' }) as unknown as Record<string, Fields>;
  const current = () => store.getState() as unknown as Record<string, Fields>;
  const textOf = (entry: Entry) => {
    const kept = reducer(store.getState(), { type: STORE_WRITTEN }) as unknown as Record<string, Fields>;
    return JSON.stringify(fieldsOf(entry, kept[entry.slice]));
  };
  const changed = (entry: Entry, from: Fields, to: Fields) =>
    from !== to && Object.entries(fieldsOf(entry, to)).some(([field, value]) => from[field] !== value);

  for (const entry of ENTRIES.filter(({ slice }) => first[slice])) {
    let written = current()[entry.slice];
    let writing = Promise.resolve();
    let waiting: ReturnType<typeof setTimeout> | undefined;

    const save = () => {
      waiting = undefined;
      const slice = current()[entry.slice];
      if (!changed(entry, written, slice)) return;
      written = slice;
      const isFirst = !changed(entry, first[entry.slice], slice);
      const text = isFirst ? null : textOf(entry);
      // Without its entry a sign-in ends with the app, which nobody could explain who isn't told here.
      writing = writing.then(() => (text === null ? erase(entry) : write(entry, text))).catch(reportError);
    };
    store.subscribe(() => {
      if (!waiting && changed(entry, written, current()[entry.slice])) waiting = setTimeout(save, writeDelay(entry));
    });
  }
}
