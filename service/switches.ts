import { Refusal } from './errors';

/**
 * Bad days on demand, for development and tests. Each is a POST with a JSON body:
 *
 * - /test/next     { path, status?, body?, delay? }  the next call whose path contains `path` is refused or delayed
 * - /test/expire   { email }                         that student's tokens stop working; signing in again helps
 * - /test/refuse   { refuse }                        sign-ins are refused until { refuse: false }
 * - /test/version  { minimum }                       older apps are told to update; null ends it
 * - /test/reset                                      the world starts anew, and every switch is off
 */
export class TestSwitches {
  private next: { path: string; status?: number; body?: string; delay?: number }[] = [];
  private minimum: string | null = null;
  refusesSignIn = false;

  add = (entry: { path: string; status?: number; body?: string; delay?: number }) => void this.next.push(entry);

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

  async before(url: string) {
    const index = this.next.findIndex(({ path }) => url.includes(path));
    if (index < 0) return;
    const [{ status, body = 'TEST', delay = 0 }] = this.next.splice(index, 1);
    await new Promise((resolve) => setTimeout(resolve, delay));
    if (status) throw new Refusal(status, body);
  }
}
