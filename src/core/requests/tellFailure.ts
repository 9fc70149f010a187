import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { type FailedOutcome, isRefused, outcomeOf, RequestError } from './RequestError';

/** What a person reads of a request that failed. Only a lost connection speaks of another try. */
export const FAILURE_TEXTS = {
  failed: 'general.error.generalBackendError',
  gone: 'general.error.gone',
  forbidden: 'general.error.forbidden',
} as const satisfies Record<FailedOutcome, string>;

const asksForUpdate = (error: unknown) => error instanceof RequestError && error.asksForUpdate;

/** For requests whose failure has nothing more exact to say. */
export function tellFailure(error: unknown) {
  if (!error || asksForUpdate(error)) return;
  showAlert(t('general.text.error'), t(isRefused(error) ? 'general.error.refused' : FAILURE_TEXTS[outcomeOf(error)]));
}

/** For those that say in their own words what could not be done. Where another try can't help, all say the same. */
export const tellFailureAs = (text: string) => (error: unknown) => {
  const canTryAgain = outcomeOf(error) === 'failed' && !isRefused(error) && !asksForUpdate(error);
  if (canTryAgain) showAlert(text);
  else tellFailure(error);
};
