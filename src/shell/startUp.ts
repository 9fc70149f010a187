/*
 * Builds the app's one store in a fixed order and hands it back once everything that follows it is
 * attached. The root reducer comes first, because both restoring and persisting need it.
 */
import { restoreTexts } from '#/core/drafts';
import { followOtherTabs, persist, restoreState } from '#/core/persistence';
import { setSignInRenewal } from '#/core/requests/apiClient';
import { createRunner } from '#/core/requests/runner';
import { type AppStore, createRootReducer, createStore, setAppStore } from '#/core/store';
import { renewSignIn } from '#/features/auth/renewSignIn';
import { takeOutRecords } from '#/features/feed/takeOutRecords';
import { initLanguage } from '#/i18n';
import { initCrashReports } from '#/platform/crashReports';
import { keepDrawingLists } from '#/platform/window/listDrawing';
import { keepSplash } from '#/platform/window/splash';
import { rootWorkers } from './rootWorkers';
import { followSession } from './session';
import { rootReducers } from './slices';

/** All that must be there before the first screen: the language, and the state that the last run left. */
export async function startUp(): Promise<AppStore> {
  keepSplash();
  keepDrawingLists();
  initCrashReports();
  const reducer = createRootReducer(rootReducers);
  // The three run side by side, and only the first gives a result that is used. If one rejects,
  // `startUp` rejects too and no store is made.
  const [state] = await Promise.all([restoreState(reducer), initLanguage(), restoreTexts()]);
  const store = createStore(rootReducers, createRunner(rootWorkers), state);
  setAppStore(store);
  // Attached after the store has been created with the restored state, so saving starts from that
  // state and not from an empty one.
  persist(store, reducer);
  followOtherTabs(store);
  takeOutRecords(store);
  setSignInRenewal(renewSignIn);
  followSession(store);
  return store;
}
