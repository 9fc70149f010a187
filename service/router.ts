import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { type GenericSchema, getDotPath, type InferOutput, safeParse } from 'valibot';
import { badRequest } from './errors';
import { type Call, type Form, readForm, studentOf } from './http';
import type { TestSwitches } from './switches';
import type { World } from './world/world';

type Read<Who> = (path: string, handler: (call: Who) => unknown) => void;
type Send<Who> = <Schema extends GenericSchema>(
  path: string,
  schema: Schema,
  handler: (call: Who & { body: InferOutput<Schema> }) => unknown,
) => void;
type OpenCall = Omit<Call, 'student'>;

export interface Router {
  get: Read<Call>;
  /** A body that does not fit the schema is refused; the handler gets what the schema makes of it. */
  post: Send<Call>;
  delete: Send<Call>;
  /** A form with files. */
  upload: Read<Call<Form>>;
  /** For anybody; the others are for a signed-in student only. */
  open: { get: Read<OpenCall>; post: Send<OpenCall> };
}

function readBody(schema: GenericSchema, { body }: FastifyRequest) {
  const { success, output, issues } = safeParse(schema, body);
  if (success) return output;
  throw badRequest(`${getDotPath(issues[0]) ?? 'BODY'}: ${issues[0].message}`);
}

type Method = 'GET' | 'POST' | 'DELETE';
type Reading = (request: FastifyRequest) => unknown;

/** Routes state what they do; who asks, what was sent, the test switches and the forced update are settled here. */
export function createRouter(
  server: FastifyInstance,
  getWorld: () => World,
  switches: TestSwitches,
  notify: Call['notify'],
): Router {
  const route = (method: Method, url: string, isOpen: boolean, read: Reading, handler: (call: never) => unknown) => {
    const answer = async (request: FastifyRequest, reply: FastifyReply) => {
      const world = getWorld();
      const student = isOpen ? undefined : studentOf(world, request);
      const { params, query } = request;
      const body = await read(request);
      return handler({ world, student, params, query, body, notify, request, reply } as never);
    };
    server.route({
      method,
      url,
      handler: async (request, reply) => {
        const trouble = switches.take(request.url);
        if (trouble && !trouble.after && (await switches.spoil(trouble, reply))) return reply;
        if (switches.isTooOld(request.headers.appversion)) return reply.code(299).send('');
        const data = await answer(request, reply);
        if (trouble?.after && (await switches.spoil(trouble, reply))) return reply;
        return reply.sent ? reply : reply.send(data ?? {});
      },
    });
  };
  const noBody = () => undefined;
  const sending =
    (method: Method, isOpen = false) =>
    (path: string, schema: GenericSchema, handler: (call: never) => unknown) =>
      route(method, path, isOpen, (request) => readBody(schema, request), handler);
  return {
    get: (path, handler) => route('GET', path, false, noBody, handler),
    post: sending('POST'),
    delete: sending('DELETE'),
    upload: (path, handler) => route('POST', path, false, readForm, handler),
    open: { get: (path, handler) => route('GET', path, true, noBody, handler), post: sending('POST', true) },
  };
}
