import type { FastifyInstance, HTTPMethods } from 'fastify';
import { type Call, studentOf } from './http';
import type { TestSwitches } from './switches';
import type { World } from './world/world';

type Handler = (call: Call<never>) => unknown;
export type OpenCall<Body = never> = Omit<Call<Body>, 'student'>;

export interface Router {
  /** For anybody. */
  open: (method: HTTPMethods, path: string, handler: (call: OpenCall) => unknown) => void;
  /** For a signed-in student only. */
  get: (path: string, handler: Handler) => void;
  post: (path: string, handler: Handler) => void;
  delete: (path: string, handler: Handler) => void;
}

/** Routes state what they do; who asks, the test switches and the forced update are settled here. */
export function createRouter(server: FastifyInstance, getWorld: () => World, switches: TestSwitches): Router {
  const route = (method: HTTPMethods, path: string, isOpen: boolean, handler: Handler) =>
    server.route({
      method,
      url: path,
      handler: async (request, reply) => {
        await switches.before(request.url);
        const world = getWorld();
        if (switches.isTooOld(request.headers.appversion)) reply.code(299);
        const student = isOpen ? undefined : studentOf(world, request);
        const { params, query, body } = request;
        const answer = await handler({ world, student, params, query, body, request, reply } as never);
        return reply.sent ? reply : reply.send(answer ?? {});
      },
    });
  return {
    open: (method, path, handler) => void route(method, path, true, handler as Handler),
    get: (path, handler) => void route('GET', path, false, handler),
    post: (path, handler) => void route('POST', path, false, handler),
    delete: (path, handler) => void route('DELETE', path, false, handler),
  };
}
