import type { OpenCall, Router } from '../router';
import type { TestSwitches } from '../switches';

/** What each does stands with the switches. */
export function testRoutes({ open }: Router, switches: TestSwitches, reset: () => void) {
  open('POST', '/test/next', ({ body }) => switches.add(body));
  open('POST', '/test/expire', ({ world, body }: OpenCall<{ email: string }>) => {
    const student = world.findByEmail(body.email);
    for (const [token, id] of world.tokens) if (id === student?.id) world.tokens.delete(token);
  });
  open('POST', '/test/refuse', ({ body }: OpenCall<{ refuse: boolean }>) => {
    switches.refusesSignIn = body.refuse;
  });
  open('POST', '/test/version', ({ body }: OpenCall<{ minimum: string | null }>) => switches.setMinimum(body.minimum));
  open('POST', '/test/reset', () => {
    switches.clear();
    reset();
  });
}
