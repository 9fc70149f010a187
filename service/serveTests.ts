/*
 * Starts and stops a real service around each test and returns helpers that reach it over HTTP and
 * web sockets. Calling serveTests registers the hooks, so it belongs at the top level of a test
 * file. signIn goes the whole way from mailed link to token and returns calls bound to that token.
 * The service and the open sockets are shared by the helpers and renewed for the next test.
 */
import { Client } from '@stomp/stompjs';
import SockJS from 'sockjs-client';
import { startService } from './server';

interface Options {
  token?: string;
  body?: unknown;
}

/** A service with a world of its own for each test of a file, and students who speak to it as the app does. */
export function serveTests() {
  let service: Awaited<ReturnType<typeof startService>>;
  let sockets: Client[] = [];

  beforeEach(async () => {
    service = await startService({ quiet: true });
  });
  afterEach(async () => {
    jest.restoreAllMocks();
    // The clients leave before the service closes, and the emptied list keeps them out of the next
    // test's clean-up.
    await Promise.all(sockets.map((socket) => socket.deactivate()));
    sockets = [];
    await service.close();
  });

  async function send(method: string, path: string, { token = '', body }: Options = {}) {
    // A form goes without a content type of ours, because fetch has to add the boundary that it
    // chose itself.
    const isForm = body instanceof FormData;
    const response = await fetch(`${service.origin}${path}`, {
      method,
      headers: { authorization: `Bearer ${token}`, ...(!isForm && { 'content-type': 'application/json' }) },
      body: body === undefined || isForm ? body : JSON.stringify(body),
    });
    const text = await response.text();
    // Just objects and arrays are parsed; a plain code such as 'ERROR' stays text.
    return { status: response.status, data: /^[{[]/.test(text) ? JSON.parse(text) : text };
  }

  /** Asks for a link and reads it from the mail. */
  async function getLink(use: 'signIn' | 'signUp', email: string) {
    await send('POST', `/api/auth/student/email/${use}`, { body: email });
    // Relies on the newest mail standing first; the token is the last part of its link.
    return { provider: 'email', email, inputToken: service.world.accounts.mails[0].phoneLink.split('/').at(-1) };
  }

  /** Subscribes; each call of the answer waits for the next message. */
  async function listen(token: string, destination: string) {
    const messages: unknown[] = [];
    let wake = () => {};
    const socket = new Client({
      webSocketFactory: () => new SockJS(`${service.origin}/ws-connect?token=${token}`),
      reconnectDelay: 0,
    });
    sockets.push(socket);
    // Waits for the receipt of the subscription, not merely for the connection, so that a message
    // sent right after listen cannot be missed.
    await new Promise<void>((resolve) => {
      socket.onConnect = () => {
        socket.watchForReceipt('ready', () => resolve());
        const receive = ({ body }: { body: string }) => {
          messages.push(JSON.parse(body));
          wake();
        };
        socket.subscribe(destination, receive, { id: '1', receipt: 'ready' });
      };
      socket.activate();
    });
    // Early messages queue up until asked for. There is room for one waiting call, so await each
    // before the next.
    return async () => {
      while (messages.length === 0) {
        await new Promise<void>((resolve) => {
          wake = resolve;
        });
      }
      return messages.shift();
    };
  }

  return {
    // A getter, since the service doesn't exist yet when serveTests returns and is another one in
    // the next test.
    get origin() {
      return service.origin;
    },
    get world() {
      return service.world;
    },
    notify: (...message: Parameters<typeof service.notify>) => service.notify(...message),
    send,
    getLink,
    /** One of the switches for bad days. */
    next: (trouble: object) => send('POST', '/test/next', { body: trouble }),
    async signIn(studentId: number) {
      const link = await getLink('signIn', service.world.students.get(studentId).email);
      const token: string = (await send('POST', '/api/auth/v2/signIn', { body: link })).data.authToken;
      return {
        token,
        get: (path: string) => send('GET', path, { token }),
        post: (path: string, body: unknown = {}) => send('POST', path, { token, body }),
        upload(path: string, fields: object) {
          const form = new FormData();
          // Values travel as text: true becomes 'true' and [1, 2] becomes '1,2', which is how
          // fieldsOfForm reads them.
          for (const [name, value] of Object.entries(fields)) form.append(name, String(value));
          return send('POST', path, { token, body: form });
        },
        delete: (path: string, body?: unknown) => send('DELETE', path, { token, body }),
        listen: (destination: string) => listen(token, destination),
      };
    },
  };
}
