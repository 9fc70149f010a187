import type { FastifyReply, FastifyRequest } from 'fastify';
import { badRequest, notFound, Refusal } from './errors';
import type { Student } from './world/students';
import type { World } from './world/world';

export interface Call<Body = unknown> {
  world: World;
  /** Who asks, by the bearer token. */
  student: Student;
  params: Record<string, string>;
  query: Record<string, string>;
  /** As the route's schema has let it through. */
  body: Body;
  /** Tells a student over the socket, in every window that has subscribed to the destination. */
  notify: (studentId: number, destination: string, body: unknown) => void;
  request: FastifyRequest;
  reply: FastifyReply;
}

/** What it takes to tell who may know or do something. */
export type Asking = Pick<Call, 'world' | 'student'>;

/** One page of a list, as the service gives all of them. */
export function page<Item, Shown = Item>(
  items: Item[],
  query: Record<string, string>,
  view = (item: Item) => item as unknown as Shown,
) {
  const number = Math.max(0, Number(query.page) || 0);
  const size = Math.min(100, Math.max(1, Number(query.size) || 20));
  const start = number * size;
  return {
    content: items.slice(start, start + size).map(view),
    number,
    size,
    first: number === 0,
    last: start + size >= items.length,
    totalElements: items.length,
  };
}

export function findById<Item extends { id: number }>(items: Item[], id: unknown) {
  const found = items.find((item) => item.id === Number(id));
  if (!found) throw notFound();
  return found;
}

export function studentOf(world: World, request: FastifyRequest): Student {
  const token = /^Bearer (.+)$/.exec(request.headers.authorization ?? '')?.[1];
  const student = token && world.accounts.findStudent(token);
  if (!student) throw new Refusal(401, 'UNAUTHORIZED');
  return student;
}

/** A phone, and the app's development server, need whole addresses. */
export const withOrigin = (text: string, origin: string) =>
  text.replaceAll(/"(?=\/(media|supplier|anvandarvillkor|app-store|play-store)\b)/g, `"${origin}`);

export const originOf = ({ protocol, host }: FastifyRequest) => `${protocol}://${host}`;

export interface Form {
  has: (name: string) => boolean;
  /** The text of a field; empty where it is missing. */
  text: (name: string) => string;
  files: (...names: string[]) => File[];
}

/** A list of ids is one text with commas. */
export const idsIn = (form: Form, name: string) => form.text(name).split(',').filter(Boolean).map(Number);

/** An upload: text fields and files. */
export async function readForm({ headers: { 'content-type': type }, body }: FastifyRequest): Promise<Form> {
  const headers = { 'content-type': String(type) };
  // React Native's types know no reading of forms.
  const form = (await new Response(body as Buffer<ArrayBuffer>, { headers }).formData().catch(() => {
    throw badRequest('FORM');
  })) as unknown as { has: (name: string) => boolean; getAll: (name: string) => unknown[] };
  return {
    has: (name) => form.has(name),
    text: (name) => {
      const [value] = form.getAll(name);
      return typeof value === 'string' ? value : '';
    },
    files: (...names) =>
      names.flatMap((name) => form.getAll(name)).filter((value) => value instanceof File && value.size > 0) as File[],
  };
}
