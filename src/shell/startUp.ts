import { endSilentSignIn, setSignInRefusedHandler } from '#/core/apiClient';
import { persist, restoreState } from '#/core/persistence';
import { createRunner } from '#/core/runner';
import {
  type AppStore,
  createRootReducer,
  createStore,
  dispatch,
  getState,
  STORE_RESTORED,
  setAppStore,
} from '#/core/store';
import { AuthenticationActions } from '#/features/auth/actions';
import { StatusActions } from '#/features/chat/statusActions';
import { UserActions } from '#/features/profile/actions';
import { getLanguage, initLanguage, t } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { onForeground } from '#/platform/appState';
import { initCrashReports, tagUser } from '#/platform/crashReports';
import { keepSplash } from '#/platform/splash';
import { rootWorkers } from './rootWorkers';
import { rootReducers } from './slices';

/** A student comes back to the app: what is new, and does the service still know the right language? */
function refreshOnReturn() {
  const { instance } = getState().authentication;
  if (!instance) return;
  dispatch(StatusActions.onStatusPollRequest());
  const language = getLanguage();
  if (instance.language !== language && (language === 'sv' || language === 'en')) {
    dispatch(UserActions.onSetLanguageRequest(language));
  }
  if (instance.studentId) tagUser(instance.studentId);
}

function signOutAfterRefusal() {
  dispatch(AuthenticationActions.onResetRequest());
  showAlert(t('shell.signedOut.title'), t('shell.signedOut.text'));
}

/** All that must be there before the first screen: the language, and the state that the last run left. */
export async function startUp(): Promise<AppStore> {
  keepSplash();
  initCrashReports();
  const reducer = createRootReducer(rootReducers);
  const [state] = await Promise.all([restoreState(reducer), initLanguage()]);
  const store = createStore(rootReducers, createRunner(rootWorkers), state);
  setAppStore(store);
  store.dispatch({ type: STORE_RESTORED });
  persist(store, reducer);

  let signedIn = Boolean(state.authentication.instance);
  store.subscribe(() => {
    const isNow = Boolean(store.getState().authentication.instance);
    if (signedIn && !isNow) endSilentSignIn();
    signedIn = isNow;
  });
  setSignInRefusedHandler(signOutAfterRefusal);
  onForeground(refreshOnReturn);
  return store;
}
