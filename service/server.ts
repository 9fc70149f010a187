import type { AddressInfo, Socket } from 'node:net';
import fastify from 'fastify';
import { Refusal } from './errors';
import { originOf } from './http';
import { createRouter } from './router';
import { accountRoutes } from './routes/accounts';
import { appRoutes } from './routes/app';
import { boardRoutes } from './routes/boards';
import { buddyRoutes } from './routes/buddies';
import { chatRoutes } from './routes/chat';
import { clubRoutes } from './routes/clubs';
import { educationRoutes } from './routes/education';
import { feedRoutes } from './routes/feed';
import { mediaRoutes } from './routes/media';
import { pageRoutes } from './routes/pages';
import { portalRoutes } from './routes/portal';
import { profileRoutes } from './routes/profile';
import { reactionRoutes } from './routes/reactions';
import { searchRoutes } from './routes/search';
import { studentRoutes } from './routes/students';
import { testRoutes } from './routes/test';
import { verificationRoutes } from './routes/verification';
import { walletRoutes } from './routes/wallet';
import { createSocket } from './socket';
import { TestSwitches } from './switches';
import { serveWebApp } from './webApp';
import { World } from './world/world';

interface Options {
  /** 0, or none, takes a free one. */
  port?: number;
  /** The built app, served beside the service so that both share one address. */
  webRoot?: string;
  /** Without a word on the console. */
  quiet?: boolean;
}

/** The service with a world of its own. */
export async function startService({ port = 0, webRoot, quiet = false }: Options = {}) {
  let world = new World();
  const getWorld = () => world;
  const log = quiet ? () => undefined : console.error;
  const switches = new TestSwitches();
  const server = fastify({ bodyLimit: 50 * 1024 * 1024, routerOptions: { ignoreTrailingSlash: true } });

  server.removeAllContentTypeParsers();
  server.addContentTypeParser(/^multipart\//, { parseAs: 'buffer' }, (_, body, done) => done(null, body));
  server.addContentTypeParser('*', { parseAs: 'string' }, (_, body, done) => {
    try {
      done(null, body ? JSON.parse(String(body)) : undefined);
    } catch {
      done(null, body);
    }
  });
  server.setErrorHandler((error, _, reply) => {
    if (error instanceof Refusal) return reply.code(error.status).type('text/plain').send(error.code);
    log(error);
    return reply.code(500).type('text/plain').send('ERROR');
  });
  server.addHook('onRequest', async (request, reply) => {
    // The development server of the app has another port.
    reply.header('access-control-allow-origin', request.headers.origin ?? '*');
    reply.header('access-control-allow-headers', 'authorization,appplatform,appversion,content-type');
    reply.header('access-control-allow-methods', 'GET,POST,DELETE,OPTIONS');
    if (request.method === 'OPTIONS') return reply.code(204).send();
  });
  // A phone, and the app's development server, need whole addresses.
  server.addHook('onSend', async (request, _, payload) =>
    request.url.startsWith('/api/') && typeof payload === 'string'
      ? payload.replaceAll('"/media/', `"${originOf(request)}/media/`)
      : payload,
  );

  const router = createRouter(server, getWorld, switches);
  accountRoutes(router, switches);
  for (const addRoutes of [
    studentRoutes,
    buddyRoutes,
    profileRoutes,
    verificationRoutes,
    feedRoutes,
    reactionRoutes,
    boardRoutes,
    clubRoutes,
    educationRoutes,
    chatRoutes,
    walletRoutes,
    searchRoutes,
    pageRoutes,
    portalRoutes,
    mediaRoutes,
  ]) {
    addRoutes(router);
  }
  appRoutes(router, log);
  testRoutes(router, switches, () => {
    world = new World();
  });
  server.setNotFoundHandler((request, reply) => serveWebApp(webRoot, request, reply));

  const sockets = new Set<Socket>();
  server.server.on('connection', (socket) => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket));
  });
  const { sendTo } = createSocket(server.server, getWorld);
  await server.listen({ port, host: '0.0.0.0' });
  const { port: used } = server.server.address() as AddressInfo;
  return {
    origin: `http://localhost:${used}`,
    sendTo,
    get world() {
      return world;
    },
    async close() {
      for (const socket of sockets) socket.destroy();
      await server.close();
    },
  };
}
