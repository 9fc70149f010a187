import type { Call } from '../http';
import type { Router } from '../router';
import type { TestSwitches } from '../switches';
import type { World } from '../world/world';

export function testRoutes({ open }: Router, getWorld: () => World, switches: TestSwitches, reset: () => void) {
  const on = <Body>(name: string, act: (body: Body) => void) =>
    open('POST', `/test/${name}`, ({ body }: Omit<Call<never>, 'student'>) => act(body as Body));

  on('next', switches.add);
  on('expire', ({ email }: { email: string }) => {
    const { tokens } = getWorld();
    const student = getWorld().findByEmail(email);
    for (const [token, id] of tokens) if (id === student?.id) tokens.delete(token);
  });
  on('refuse', ({ refuse }: { refuse: boolean }) => {
    switches.refusesSignIn = refuse;
  });
  on('version', ({ minimum }: { minimum: string | null }) => switches.setMinimum(minimum));
  on('reset', reset);
}
