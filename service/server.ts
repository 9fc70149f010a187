import { existsSync, readFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import fastify from 'fastify';
import { Refusal } from './http';
import { createRouter } from './router';
import { accountRoutes } from './routes/accounts';
import { boardRoutes } from './routes/boards';
import { campusRoutes } from './routes/campus';
import { feedRoutes } from './routes/feed';
import { mailRoutes } from './routes/mail';
import { mediaRoutes } from './routes/media';
import { portalRoutes } from './routes/portal';
import { studentRoutes } from './routes/students';
import { testRoutes } from './routes/test';
import { createSocket } from './socket';
import { TestSwitches } from './switches';
import { World } from './world/world';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.svg': 'image/svg+xml',
};

interface Options {
  port?: number;
  /** The built app, served beside the service so that both share one address. */
  webRoot?: string;
}

export async function startService({ port = 0, webRoot }: Options = {}) {
  let world = new World();
  const getWorld = () => world;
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
    console.error(error);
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
      ? payload.replaceAll('"/media/', `"${request.protocol}://${request.host}/media/`)
      : payload,
  );

  const router = createRouter(server, getWorld, switches);
  accountRoutes(router, getWorld, switches);
  studentRoutes(router, getWorld);
  feedRoutes(router, getWorld);
  boardRoutes(router, getWorld);
  campusRoutes(router, getWorld);
  mailRoutes(router, getWorld);
  mediaRoutes(router, getWorld);
  portalRoutes(router);
  testRoutes(router, getWorld, switches, () => {
    world = new World();
  });

  server.setNotFoundHandler((request, reply) => {
    const name = decodeURIComponent(request.url.split('?')[0]);
    if (!webRoot || request.method !== 'GET' || name.startsWith('/api/')) return reply.code(404).send('NOT_FOUND');
    const file = path.join(webRoot, path.normalize(name));
    const extension = path.extname(file);
    if (extension && !existsSync(file)) return reply.code(404).send('NOT_FOUND');
    const shown = extension ? file : path.join(webRoot, 'index.html');
    const isLasting = name.startsWith('/_expo/') || name.startsWith('/assets/');
    return reply
      .type(TYPES[path.extname(shown)] ?? 'application/octet-stream')
      .header('cache-control', isLasting ? 'max-age=31536000, immutable' : 'no-cache')
      .send(readFileSync(shown));
  });

  const socket = createSocket(server.server, getWorld);
  await server.listen({ port, host: '0.0.0.0' });
  const { port: used } = server.server.address() as AddressInfo;
  return {
    origin: `http://localhost:${used}`,
    sendTo: socket.sendTo,
    close: async () => {
      server.server.closeAllConnections();
      await server.close();
    },
  };
}
