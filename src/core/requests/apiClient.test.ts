import { setAppStore } from '../store';
import { apiClient, setSignInRenewal } from './apiClient';
import { RequestError } from './RequestError';
import { url } from './url';

const fbToken = { provider: 'email', token: 'link' };

function setUp(answers: (url: string, token: string | null) => { status: number; body?: string; length?: string }) {
  const state = { authentication: { instance: { authToken: 'old' }, fbToken: fbToken as object | null } };
  setAppStore({ getState: () => state } as never);
  const renew = jest.fn(async (): Promise<string> => {
    await new Promise((resolve) => setTimeout(resolve));
    state.authentication.instance.authToken = 'new';
    return 'new';
  });
  setSignInRenewal(renew);
  const calls: string[] = [];
  globalThis.fetch = jest.fn(async (address: string, init: { headers: Record<string, string> }) => {
    const token = init.headers.Authorization ?? null;
    calls.push(`${address} ${token}`);
    const { status, body = '{}', length = String(body.length) } = answers(address, token);
    return {
      ok: status < 300,
      status,
      headers: new Headers({ 'content-type': 'application/json', 'content-length': length }),
      text: async () => body,
    };
  }) as never;
  return { state, renew, calls };
}

const fresh = (_: string, token: string | null) => ({ status: token === 'Bearer new' ? 200 : 401 });

test('one renewal serves all calls that the old token failed', async () => {
  const { renew, calls } = setUp(fresh);
  const all = await Promise.all([apiClient.get('/api/a'), apiClient.get('api/b'), apiClient.post('/api/c', {})]);
  expect(all.map(({ status }) => status)).toEqual([200, 200, 200]);
  expect(renew).toHaveBeenCalledTimes(1);
  expect(calls.slice(3)).toEqual(['/api/a Bearer new', '/api/b Bearer new', '/api/c Bearer new']);
});

test('a renewal that fails leaves the calls with their own 401, and the next call tries again', async () => {
  const { renew } = setUp(fresh);
  renew.mockRejectedValueOnce(new RequestError('offline'));
  expect((await apiClient.get('/api/a').catch((failed) => failed)).responseStatus).toBe(401);
  expect((await apiClient.get('/api/a')).status).toBe(200);
});

test('a late 401 is not sent again in the name of the next student', async () => {
  const { state, calls } = setUp(fresh);
  const call = apiClient.post('/api/like').catch((failed) => failed);
  state.authentication = { instance: { authToken: 'new' }, fbToken: { ...fbToken, token: 'next' } };
  expect((await call).responseStatus).toBe(401);
  expect(calls).toHaveLength(1);
});

test('an update notice is still an answer', async () => {
  setUp(() => ({ status: 299, body: '{"id":1}' }));
  expect(await apiClient.get('/api/a')).toEqual({ status: 299, data: { id: 1 } });
});

test.each([
  ['a page', 'GET', '<html>Log in to the network</html>', false],
  ['a page', 'POST', '\n<!DOCTYPE html>', false],
  ['a word', 'GET', 'OK', false],
  ['a word', 'POST', 'OK', 'OK'],
  ['nothing', 'GET', '', ''],
  ['nothing', 'POST', '', ''],
  ['a record', 'GET', '{"id":1,"hobbies":null,"visits":[null,2]}', { id: 1, hobbies: undefined, visits: [2] }],
  ['a sum', 'GET', '{"quantity":"2","price":"99.5","label":"7"}', { quantity: 2, price: 99.5, label: '7' }],
])('%s in answer to a %s', async (_, method, body, expected) => {
  setUp(() => ({ status: 200, body }));
  const call = method === 'GET' ? apiClient.get('/api/a') : apiClient.post('/api/a', {});
  expect(await call.then(({ data }) => data).catch(() => false)).toEqual(expected);
});

test.each([
  [403, 'FORBIDDEN', { isRefusal: true, isFinal: true, outcome: 'forbidden' }],
  [500, 'WRONG_CODE', { isRefusal: true, isFinal: false, outcome: 'failed' }],
  [403, '<html>Log in to the network</html>', { isRefusal: false, isFinal: false, outcome: 'failed' }],
  [503, '\n<!DOCTYPE html>', { isRefusal: false, isFinal: false, outcome: 'failed' }],
])('only the service itself can refuse: %s %s', async (status, body, expected) => {
  setUp(() => ({ status, body }));
  const error = await apiClient.post('/api/a').catch((failed) => failed);
  expect(error).toMatchObject(expected);
});

test.each([
  ['half a record', 'GET', '{"id":1,"hob', 2],
  ['half a list', 'POST', '[{"id":1},', 1],
  ['a record of which nothing came', 'GET', '', 2],
  ['a record of which nothing came', 'POST', '', 1],
])('%s in answer to a %s is none, and what was only asked for is asked again', async (_, method, body, tries) => {
  setUp(() => ({ status: 200, body, length: '20' }));
  const call = method === 'GET' ? apiClient.get('/api/a') : apiClient.post('/api/a', {});
  await expect(call).rejects.toMatchObject({ response: undefined, isFinal: false });
  expect(fetch).toHaveBeenCalledTimes(tries);
});

test('a silent line ends a call after 20 s, later by its files, and any sooner if told to', async () => {
  setUp(() => ({ status: 200 }));
  jest.useFakeTimers();
  globalThis.fetch = ((_: string, { signal }: RequestInit) =>
    new Promise((_resolve, reject) => signal?.addEventListener('abort', reject))) as never;
  const form = new FormData();
  form.append('caption', 'text');
  form.append('image', new Blob(['x'.repeat(100_000)]));
  const ended: string[] = [];
  const end = (name: string) => () => ended.push(name);
  apiClient.post('/api/a', form).catch(end('file'));
  apiClient.post('/api/a', { text: 'text' }).catch(end('text'));
  apiClient.post('/api/a', {}, { timeLimit: 10_000 }).catch(end('hurried'));
  for (const [ms, expected] of [
    [10_000, ['hurried']],
    [9_900, ['hurried']],
    [200, ['hurried', 'text']],
    [9_800, ['hurried', 'text']],
    [200, ['hurried', 'text', 'file']],
  ] as const) {
    await jest.advanceTimersByTimeAsync(ms);
    expect(ended).toEqual(expected);
  }
  jest.useRealTimers();
});

test('no value changes the shape of a path', () => {
  expect(url`/api/student/${'../admin?x=1#y'}/posts`).toBe('/api/student/..%2Fadmin%3Fx%3D1%23y/posts');
  expect(new URL(url`/api/student/${'..'}/posts`, 'http://host').pathname).toContain('/api/student/');
});
