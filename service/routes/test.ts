/*
 * Lets a test put the running service into a chosen state: troubles to come, ended sessions,
 * refused sign-ins, a minimum version, or a bank that is slow or refuses. The routes are open, so
 * they work without a session, and they act on the switches or directly on the world.
 */
import * as v from 'valibot';
import type { Router } from '../router';
import { nothing } from '../schemas';
import type { Tools } from '../server';
import { troubleSchema } from '../switches';

/** What each does stands with the switches. */
export function testRoutes({ open }: Router, { switches, reset }: Tools) {
  open.post('/test/next', troubleSchema, ({ body }) => switches.add(body));
  open.post('/test/expire', v.object({ email: v.string() }), ({ world, body }) => {
    const student = world.students.findByEmail(body.email);
    // The condition is tried on each session, so one call ends the student's sessions on several
    // devices.
    world.accounts.endSessions(({ studentId }) => studentId === student?.id);
  });
  open.post('/test/refuse', v.object({ refuse: v.boolean() }), ({ body }) => {
    switches.refusesSignIn = body.refuse;
  });
  open.post('/test/version', v.object({ minimum: v.nullable(v.string()) }), ({ body }) =>
    switches.setMinimum(body.minimum),
  );
  open.post('/test/bank', v.object({ answer: v.picklist(['later', 'taken', 'refused']) }), ({ world, body }) => {
    // 'later' makes the bank slow and settles nothing. The other two end the slowness and then
    // settle with true for 'taken' and false for 'refused', so a test sends 'later', pays, and
    // sends its answer afterwards.
    world.till.isBankSlow = body.answer === 'later';
    if (!world.till.isBankSlow) world.till.decide(body.answer === 'taken');
  });
  open.post('/test/trust', v.object({ trust: v.boolean() }), ({ world, body }) => {
    world.till.isTrusting = body.trust;
  });
  open.post('/test/reset', nothing, reset);
}
