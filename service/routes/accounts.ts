import type { FastifyRequest } from 'fastify';
import * as v from 'valibot';
import { conflict, notFound, Refusal } from '../errors';
import { originOf } from '../http';
import type { Router } from '../router';
import { text } from '../schemas';
import type { Tools } from '../server';
import type { Student } from '../world/students';
import type { World } from '../world/world';

const signIn = v.object({ provider: v.string(), inputToken: v.string(), email: v.optional(v.string(), '') });
const email = v.pipe(v.string(), v.trim(), v.regex(/^\S+@\S+$/));

/** How long an app that got no answer may use its link again. */
const RETRY_TIME = 5_000;

const wrongLink = () => new Refusal(401, 'WRONG_LINK');

/**
 * A link signs in once. The app keeps it to renew its session: it works again when the bearer token that it was
 * exchanged for has expired.
 */
function useLink(world: World, { inputToken, email }: v.InferOutput<typeof signIn>, find: (use: string) => Student) {
  const link = world.accounts.links.get(inputToken);
  if (!link || link.email !== email.trim().toLowerCase()) throw wrongLink();
  if (link.used && world.accounts.isSignedIn(link.used.authToken) && Date.now() - link.used.time > RETRY_TIME)
    throw wrongLink();

  const student = link.used ? world.students.get(link.used.studentId) : find(link.use);
  link.used = { studentId: student.id, time: Date.now(), authToken: world.accounts.newToken(student) };
  return {
    authToken: link.used.authToken,
    studentId: student.id,
    verified: student.studentStatus !== 'NONE',
    hasSetExpectedExam: student.hasSetExpectedExam,
    hasSetHobbies: student.hasSetHobbies,
    language: student.language,
    provider: student.provider,
    firstName: student.firstName,
    lastName: student.lastName,
  };
}

/** The page that asks may come from the app's development server; a phone tells no page. */
const appOrigin = (request: FastifyRequest) => request.headers.origin ?? originOf(request);

export function accountRoutes({ open, delete: remove }: Router, { switches }: Tools) {
  open.post('/api/auth/v2/signIn', signIn, ({ world, body }) => {
    if (switches.refusesSignIn) throw new Refusal(403, 'REFUSED');
    return useLink(world, body, (use) => {
      const student = world.students.findByEmail(body.email);
      if (!student) throw notFound();
      if (use !== 'login') throw wrongLink();
      return student;
    });
  });

  open.post('/api/auth/v2/signUp', signIn, ({ world, body }) =>
    useLink(world, body, (use) => {
      if (use !== 'signup') throw wrongLink();
      const { email, provider } = body;
      return world.students.findByEmail(email) ?? world.students.add(email, provider);
    }),
  );

  open.post('/api/auth/student/email/signIn', email, ({ world, body, request }) => {
    if (!world.students.findByEmail(body)) throw notFound();
    world.accounts.sendLink(body, 'login', appOrigin(request));
  });

  open.post('/api/auth/student/email/signUp', email, ({ world, body, request }) => {
    if (world.accounts.employerEmails.includes(body.toLowerCase())) throw conflict('OTHER_ACCOUNT');
    world.accounts.sendLink(body, 'signup', appOrigin(request));
  });

  remove('/api/student/delete', v.optional(text), ({ world, student }) => {
    if (world.subscriptions.all.some(({ studentId, status }) => studentId === student.id && status === 'ACTIVE')) {
      throw conflict('ACTIVE_SUBSCRIPTION');
    }
    world.removeStudent(student);
  });
}
