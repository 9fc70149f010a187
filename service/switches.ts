import type { FastifyReply } from 'fastify';
import * as v from 'valibot';
import { Refusal } from './errors';
import { standInPage } from './standInPage';

export const troubleSchema = v.strictObject({
  path: v.string(),
  status: v.optional(v.pipe(v.number(), v.integer(), v.minValue(200), v.maxValue(599))),
  body: v.optional(v.string()),
  delay: v.optional(v.number()),
  after: v.optional(v.boolean()),
  drop: v.optional(v.boolean()),
  html: v.optional(v.boolean()),
});
type Trouble = v.InferOutput<typeof troubleSchema>;

/**
 * Bad days on demand, for development and tests. Each is a POST with a JSON body:
 *
 * - /test/next     what happens to the next call whose path contains `path`:
 *                    { path, delay }                the answer comes late, in milliseconds
 *                    { path, status, body? }        it is refused
 *                    { path, drop: true }           the connection breaks before an answer
 *                    { path, html: true, status? }  a web page answers in the service's place
 *                  with `after: true` the call does its work first, and only its answer is lost;
 *                  a message over the socket, by its destination, can be late or dropped
 * - /test/expire   { email }                         that student's tokens stop working; signing in again helps
 * - /test/refuse   { refuse }                        sign-ins are refused until { refuse: false }
 * - /test/version  { minimum }                       older apps are told to update; null ends it
 * - /test/bank     { answer }                        'later': payments whose sheet ends well wait for their bank;
 *                                                    'taken' or 'refused': it has decided
 * - /test/trust    { trust }                         "/paid" and "orderPayed" are believed without a look at the till
 * - /test/reset                                      the world starts anew, and every switch is off
 */
export class TestSwitches {
  private next: Trouble[] = [];
  private minimum: string | null = null;
  refusesSignIn = false;

  add = (trouble: Trouble) => void this.next.push(trouble);

  clear() {
    this.next = [];
    this.minimum = null;
    this.refusesSignIn = false;
  }

  setMinimum = (minimum: string | null) => {
    this.minimum = minimum;
  };

  isTooOld = (version: string | string[] | undefined) =>
    this.minimum !== null &&
    typeof version === 'string' &&
    version.localeCompare(this.minimum, 'en', { numeric: true }) < 0;

  take(url: string) {
    const index = this.next.findIndex(({ path }) => url.includes(path));
    return index < 0 ? undefined : this.next.splice(index, 1)[0];
  }

  /** True when the call needs no other answer. */
  async spoil({ delay = 0, drop, html, status, body = 'TEST' }: Trouble, reply: FastifyReply) {
    await new Promise((resolve) => setTimeout(resolve, delay));
    if (drop) {
      reply.hijack();
      // Browsers send a call again when a kept connection closes in silence, but not once an answer has begun.
      reply.raw.writeHead(200, { ...reply.getHeaders(), 'content-length': 1 } as Record<string, string | number>);
      reply.raw.flushHeaders();
      reply.raw.socket?.destroySoon();
    } else if (html) {
      reply
        .code(status ?? 200)
        .type('text/html; charset=utf-8')
        .send(standInPage('Logga in på nätverket', '<p>Godkänn villkoren för att surfa.</p>'));
    } else if (status) throw new Refusal(status, body);
    return Boolean(drop || html);
  }
}
