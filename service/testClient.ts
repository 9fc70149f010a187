import type { startService } from './server';

type Service = Awaited<ReturnType<typeof startService>>;

/** Speaks to a service as the app does. */
export function createClient({ origin, world }: Service) {
  async function send(method: string, path: string, { token = '', body }: { token?: string; body?: unknown } = {}) {
    const response = await fetch(`${origin}${path}`, {
      method,
      headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    return { status: response.status, data: text.startsWith('{') || text.startsWith('[') ? JSON.parse(text) : text };
  }

  /** Asks for a link and reads it from the mail. */
  async function getLink(use: 'signIn' | 'signUp', email: string) {
    await send('POST', `/api/auth/student/email/${use}`, { body: email });
    const link = new URL(world.accounts.mails[0].link).searchParams.get('link') ?? '';
    return { provider: 'email', email, inputToken: link.split('/').at(-1) };
  }

  async function signIn(email: string): Promise<string> {
    const { data } = await send('POST', '/api/auth/v2/signIn', { body: await getLink('signIn', email) });
    return data.authToken;
  }

  return { send, getLink, signIn };
}
