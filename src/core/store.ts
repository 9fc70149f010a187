import {
  combineReducers,
  configureStore,
  type Middleware,
  type Reducer,
  Tuple,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { AUTHENTICATION, USER } from './requests/actionTypes';
import type { RootState } from './rootState';

/** The last word on what an answer makes of the store, for what no slice can know. */
export type Adjust = (shown: RootState, next: RootState) => RootState;

export type Reducers = { [Name in keyof RootState]: Reducer<RootState[Name]> };

/**
 * Comes once at each start, when the last run's state is back. What was under way then has ended, and what an earlier
 * version of the app has stored may have another form: a slice puts its own part right.
 */
export const STORE_RESTORED = 'ZELTORA__STORE_RESTORED';

/**
 * What a slice makes of this is what the device keeps of it; the store itself never sees it. Android reads no stored
 * entry above 2 MB, so a slice that grows with use cuts itself short here.
 */
export const STORE_WRITTEN = 'ZELTORA__STORE_WRITTEN';

/**
 * Survives a sign-out: lists that are the same for every student, and payments that are still open. Each of those names
 * its student, whom nobody may charge again after the next sign-in.
 */
const SHARED_SLICES: readonly string[] = ['metadata', 'payment'];

const SIGN_INS: readonly string[] = [AUTHENTICATION.LOGIN_SUCCESS, AUTHENTICATION.SIGNUP_SUCCESS];

/** A sign-out ends a session, and so does the sign-in of another student. Renewing a sign-in goes on with it. */
export function endsSession(state: RootState, action: UnknownAction): boolean {
  if (!SIGN_INS.includes(action.type)) return action.type === AUTHENTICATION.RESET_REQUEST;
  return (action.payload as { studentId?: number }).studentId !== state.authentication.instance?.studentId;
}

/**
 * The next student on this phone must see nothing of the last one, so the end of a session starts every personal slice
 * anew, and an account deletion starts all of them anew.
 */
export function createRootReducer(reducers: Reducers): Reducer<RootState> {
  const combined = combineReducers(reducers as Record<string, Reducer>) as unknown as Reducer<RootState>;
  return (state, action) => {
    if (action.type === USER.DELETE_CURRENT_SUCCESS) return combined(undefined, action);
    if (state && endsSession(state, action)) {
      const kept = Object.entries(state).filter(([name]) => SHARED_SLICES.includes(name));
      return combined(Object.fromEntries(kept) as unknown as RootState, action);
    }
    const next = combined(state, action);
    const { adjust } = action as { adjust?: Adjust };
    return state && adjust ? adjust(state, next) : next;
  };
}

export function createStore(reducers: Reducers, runner: Middleware, preloadedState?: Partial<RootState>) {
  return configureStore({
    reducer: createRootReducer(reducers),
    preloadedState: preloadedState as RootState | undefined,
    // Requests carry callbacks, and the sheer size of the feed makes the development checks slow.
    middleware: () => new Tuple(runner),
  });
}

export type AppStore = ReturnType<typeof createStore>;

let current: AppStore | undefined;

/** The app's one store, for code that is no component. Handed over at start-up, so that core needs no feature. */
export function setAppStore(store: AppStore) {
  current = store;
}

export function getState(): RootState {
  if (!current) throw new Error('The store is used before the start-up made it');
  return current.getState();
}

export function dispatch(action: UnknownAction) {
  if (!current) throw new Error('The store is used before the start-up made it');
  return current.dispatch(action);
}
