/*
 * Checks the body that the follow route posts, with a small store and a replaced fetch in place of
 * the real ones.
 */
import { setAppStore } from '#/core/store';
import { CompanyActions } from './actions';
import { educationWorkers } from './workers';

test('an employer that a link opened is followed by its number', async () => {
  setAppStore({ getState: () => ({ authentication: {} }) } as never);
  const post = jest.fn(async (_: string, __: { body: string }) => ({ ok: true, status: 200, text: async () => '{}' }));
  globalThis.fetch = post as never;
  const follows = { following: true, genuineInterest: false };
  const { type, params } = CompanyActions.onFollowCompanyRequest({ companyId: '3', next: follows });
  // Were no route found, nothing would be posted and reading the first call below would fail the
  // test.
  await educationWorkers.find((route) => route.type === type)?.send(params, { signal: new AbortController().signal });
  expect(JSON.parse(post.mock.calls[0][1].body)).toEqual({ company: { companyId: 3 }, ...follows });
});
