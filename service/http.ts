import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Student } from './world/types';
import type { World } from './world/world';

/** What a route answers with when it refuses; the app reads the status and the body. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
  ) {
    super(code);
  }
}

export const notFound = () => new Refusal(404, 'NOT_FOUND');
export const forbidden = () => new Refusal(403, 'FORBIDDEN');

export interface Call<Body = Record<string, unknown>> {
  /** Who asks, by the bearer token. */
  student: Student;
  params: Record<string, string>;
  query: Record<string, string>;
  body: Body;
  request: FastifyRequest;
  reply: FastifyReply;
}

/** One page of a list, as the service gives all of them. */
export function page<Item>(items: Item[], { page: number = '0', size = '20' }: Record<string, string>) {
  const start = Number(number) * Number(size);
  return {
    content: items.slice(start, start + Number(size)),
    number: Number(number),
    size: Number(size),
    first: start === 0,
    last: start + Number(size) >= items.length,
    totalElements: items.length,
  };
}

export function studentOf(world: World, request: FastifyRequest): Student {
  const token = /^Bearer (.+)$/.exec(request.headers.authorization ?? '')?.[1];
  const student = token && world.studentByToken(token);
  if (!student) throw new Refusal(401, 'UNAUTHORIZED');
  return student;
}

export interface Form {
  /** The text of a field; empty where it is missing. */
  text: (name: string) => string;
  files: (name: string) => File[];
}

/** An upload: text fields and files. */
export async function readForm({ request, body }: Call<unknown>): Promise<Form> {
  const headers = { 'content-type': String(request.headers['content-type']) };
  // React Native's types know no reading of forms.
  const form = (await new Response(body as Buffer<ArrayBuffer>, { headers }).formData()) as unknown as {
    get: (name: string) => unknown;
    getAll: (name: string) => unknown[];
  };
  return {
    text: (name) => {
      const value = form.get(name);
      return typeof value === 'string' && value !== 'undefined' && value !== 'null' ? value : '';
    },
    files: (name) => form.getAll(name).filter((value): value is File => value instanceof File && value.size > 0),
  };
}

/** Stockholm's wall clock, in the form in which the service writes times. */
export const serverTime = (date = new Date()) =>
  date.toLocaleString('sv-SE', { timeZone: 'Europe/Stockholm', hour12: false }).replace('T', ' ');
