/*
 * Puts the service together and starts it: body parsing, error answers, routes, web app and socket
 * around one world. A request passes the onRequest hook, the parsers and its route, and its answer
 * passes the onSend hook; what is thrown on the way ends in the error handler. The world is a
 * variable that reset replaces, so the parts reach it through getWorld.
 */
import type { AddressInfo, Socket } from 'node:net';
import fastify, { type FastifyError } from 'fastify';
import { Refusal } from './errors';
import { type Call, originOf, withOrigin } from './http';
import { createRouter } from './router';
import * as routes from './routes';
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

/** What only a few routes need. */
export interface Tools {
  switches: TestSwitches;
  log: (text: string) => void;
  /** The world starts anew. */
  reset: () => void;
}

const MEGABYTE = 1024 * 1024;

/** The service with a world of its own. */
export async function startService({ port = 0, webRoot, quiet = false }: Options = {}) {
  let world = new World();
  // Handed on as a function, since a reference to the world itself would still point to the old
  // one after a reset.
  const getWorld = () => world;
  const log = quiet ? () => undefined : console.error;
  const switches = new TestSwitches();
  const server = fastify({ bodyLimit: MEGABYTE, routerOptions: { ignoreTrailingSlash: true } });

  server.removeAllContentTypeParsers();
  server.addContentTypeParser(/^multipart\//, { parseAs: 'buffer', bodyLimit: 50 * MEGABYTE }, (_, body, done) =>
    done(null, body),
  );
  // No body becomes undefined, and text that is no JSON goes on as a string, so that the schema of
  // the route decides about it.
  server.addContentTypeParser('*', { parseAs: 'string' }, (_, body, done) => {
    try {
      done(null, body ? JSON.parse(String(body)) : undefined);
    } catch {
      done(null, body);
    }
  });
  server.setErrorHandler((error, _, reply) => {
    if (error instanceof Refusal) return reply.code(error.status).type('text/plain').send(error.code);
    // Fastify's own errors carry a status, such as 413 for a body over the limit; an error without
    // one counts as 500, is logged and tells the caller nothing more.
    const { statusCode = 500, code } = error as FastifyError;
    if (statusCode < 500) return reply.code(statusCode).type('text/plain').send(code);
    log(error);
    return reply.code(500).type('text/plain').send('ERROR');
  });
  server.addHook('onRequest', async (request, reply) => {
    // The development server of the app has another port.
    reply.header('access-control-allow-origin', request.headers.origin ?? '*');
    reply.header('access-control-allow-headers', 'authorization,appplatform,appversion,content-type');
    reply.header('access-control-allow-methods', 'GET,POST,DELETE,OPTIONS');
    // Preflight requests end here and need no routes.
    if (request.method === 'OPTIONS') return reply.code(204).send();
  });
  server.addHook('onSend', async (request, _, payload) =>
    request.url.startsWith('/api/') && typeof payload === 'string' ? withOrigin(payload, originOf(request)) : payload,
  );

  const push = createSocket(server.server, getWorld);
  const notify: Call['notify'] = (studentId, destination, body) => {
    // A drop wins over a delay.
    const { drop, delay = 0 } = switches.take(destination) ?? {};
    if (drop) return;
    if (delay) setTimeout(push, delay, studentId, destination, body);
    else push(studentId, destination, body);
  };
  const router = createRouter(server, getWorld, switches, notify);
  const reset = () => {
    switches.clear();
    world = new World();
  };
  // Calls whatever the routes module exports, so it may export nothing but functions that add
  // routes.
  for (const addRoutes of Object.values(routes)) addRoutes(router, { switches, log, reset });
  server.setNotFoundHandler((request, reply) => serveWebApp(webRoot, request, reply));

  const sockets = new Set<Socket>();
  server.server.on('connection', (socket) => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket));
  });
  await server.listen({ port, host: '0.0.0.0' });
  // Read after listening, because the system picks the port for 0 just then.
  const { port: used } = server.server.address() as AddressInfo;
  return {
    origin: `http://localhost:${used}`,
    notify,
    get world() {
      return world;
    },
    async close() {
      // Connections that are still open, such as web sockets, would otherwise hold up the closing
      // of the server.
      for (const socket of sockets) socket.destroy();
      await server.close();
    },
  };
}
