/*
 * Checks that quotes inside an error's message don't break the body of the error report, with the
 * post call mocked.
 */
import { apiClient } from '#/core/apiClient';
import { statusWorkers } from './statusWorkers';

test('an error report stays readable for the service when the error itself quotes something', async () => {
  const post = jest.spyOn(apiClient, 'post').mockResolvedValue({} as never);
  const error = { code: 'PAY_1', message: new Error('No "card"') };
  await statusWorkers.find(({ type }) => type.endsWith('LOG_ERROR_REQUEST'))?.send({ error }, {} as never);
  // The body is a JSON string holding the report as text, so one parse must succeed and give back
  // the single-quoted form.
  expect(JSON.parse(post.mock.calls[0][1] as string)).toContain("'code':'PAY_1'");
});
