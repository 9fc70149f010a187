/*
 * Runs each failure through both tellers, with the alert mocked, and compares the text each shows;
 * only a failure that another try may mend keeps the caller's own words.
 */
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { RequestError } from './RequestError';
import { tellFailure, tellFailureAs } from './tellFailure';

jest.mock('#/platform/window/alert', () => ({ showAlert: jest.fn() }));

test.each([
  [undefined, 'general.error.generalBackendError', 'own words'],
  [503, 'general.error.generalBackendError', 'own words'],
  [409, 'general.error.refused', 'general.error.refused'],
  [404, 'general.error.gone', 'general.error.gone'],
  // The page that asks for a newer app is open by then.
  [299, undefined, undefined],
] as const)('answered with %s, a student reads %s', (status, text, inOwnWords) => {
  const error = new RequestError('', status && { status, data: '' });
  for (const [tell, expected] of [
    [tellFailure, text],
    [tellFailureAs('own words'), inOwnWords],
  ] as const) {
    jest.mocked(showAlert).mockClear();
    tell(error);
    // One teller may pass a title before the text and the other the text alone, so the last
    // argument is what counts.
    const told = jest.mocked(showAlert).mock.calls.map((texts) => texts.at(-1));
    expect(told).toEqual(expected ? [expected === 'own words' ? expected : t(expected)] : []);
  }
});
