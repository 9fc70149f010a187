import { AUTHENTICATION } from './actionTypes';
import { apiClient, setSignInRefusedHandler } from './apiClient';
import { RequestError } from './RequestError';
import { setAppStore } from './store';
import { url } from './url';

type SignInCallback = (error: RequestError | null, answer?: { authToken: string }) => void;

const fbToken = { provider: 'email', token: 'link' };

function setUp(answers: (url: string, token: string | null) => { status: number; body?: string }) {
  const state = { authentication: { instance: { authToken: 'old' }, fbToken: fbToken as object | null } };
  const signIns: SignInCallback[] = [];
  setAppStore({
    getState: () => state,
    dispatch: ({ type, cb }: { type: string; cb: SignInCallback }) => {
      if (type === AUTHENTICATION.LOGIN_REQUEST) signIns.push(cb);
    },
  } as never);
  const calls: string[] = [];
  globalThis.fetch = jest.fn(async (address: string, init: { headers: Record<string, string> }) => {
    const token = init.headers.Authorization ?? null;
    calls.push(`${address} ${token}`);
    const { status, body = '{}' } = answers(address, token);
    return { ok: status < 300, status, text: async () => body };
  }) as never;
  return { state, signIns, calls };
}

const flush = () => new Promise((resolve) => setTimeout(resolve));
const fresh = (_: string, token: string | null) => ({ status: token === 'Bearer new' ? 200 : 401 });

test('one silent sign-in serves all calls that the old token failed', async () => {
  const { signIns, calls, state } = setUp(fresh);
  const all = Promise.all([apiClient.get('/api/a'), apiClient.get('api/b'), apiClient.post('/api/c', {})]);
  await flush();
  expect(signIns).toHaveLength(1);
  state.authentication.instance.authToken = 'new';
  signIns[0](null, { authToken: 'new' });
  expect((await all).map(({ status }) => status)).toEqual([200, 200, 200]);
  expect(calls.slice(3)).toEqual(['/api/a Bearer new', '/api/b Bearer new', '/api/c Bearer new']);
});

test.each([
  ['refused', new RequestError('', { status: 403, data: null }), 1],
  ['without an answer', new RequestError('offline'), 0],
])('a silent sign-in %s settles the calls with their own 401', async (_, error, refusals) => {
  const refused = jest.fn();
  setSignInRefusedHandler(refused);
  const { signIns } = setUp(fresh);
  const call = apiClient.get('/api/a').catch((failed) => failed);
  await flush();
  signIns[0](error);
  expect((await call).responseStatus).toBe(401);
  expect(refused).toHaveBeenCalledTimes(refusals);
});

test('the answer of a silent sign-in means nothing after a sign-out', async () => {
  const { signIns, state, calls } = setUp(fresh);
  const call = apiClient.get('/api/a').catch((failed) => failed);
  await flush();
  state.authentication.fbToken = null;
  signIns[0](null, { authToken: 'new' });
  expect((await call).responseStatus).toBe(401);
  expect(calls).toHaveLength(1);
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

test('no value changes the shape of a path', () => {
  expect(url`/api/student/${'../admin?x=1#y'}/posts`).toBe('/api/student/..%2Fadmin%3Fx%3D1%23y/posts');
  expect(new URL(url`/api/student/${'..'}/posts`, 'http://host').pathname).toContain('/api/student/');
});
