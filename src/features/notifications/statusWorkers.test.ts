/*
 * Checks the text of an error report as it is posted, for a plain error, a refused request and a
 * payment sheet's record. Each must keep the report's own code beside what tells the failure
 * apart.
 */
import { apiClient } from '#/core/requests/apiClient';
import { RequestError } from '#/core/requests/RequestError';
import { statusWorkers } from './statusWorkers';

// In the first case JSON escapes the inner quotes as \", and each backslash and quote together
// become one single quote.
test.each([
  ['an error that quotes something', new Error('No "card"'), "{'text':'No 'card''}"],
  [
    'a refused request',
    new RequestError('Refused', { status: 409, data: 'SOLD_OUT' }),
    "'status':409,'code':'SOLD_OUT'",
  ],
  ["a payment sheet's record", { code: 'Failed', message: 'Card declined' }, "'code':'Failed','text':'Card declined'"],
])('the service can read the report of %s', async (_, message, told) => {
  const post = jest.spyOn(apiClient, 'post').mockResolvedValue({} as never);
  const error = { code: 'PAY_1', message };
  await statusWorkers.find(({ type }) => type.endsWith('LOG_ERROR_REQUEST'))?.send({ error }, {} as never);
  // Parsing undoes only the outer JSON layer, which leaves the one text with single quotes that
  // the service stores.
  const report = JSON.parse(post.mock.lastCall?.[1] as string);
  expect(report).toContain("'code':'PAY_1'");
  expect(report).toContain(told);
});
