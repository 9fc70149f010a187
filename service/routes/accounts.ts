import { badRequest, conflict, notFound, Refusal } from '../errors';
import { type Call, originOf } from '../http';
import type { OpenCall, Router } from '../router';
import type { TestSwitches } from '../switches';
import type { Student } from '../world/types';
import type { World } from '../world/world';

interface SignIn {
  provider: string;
  inputToken: string;
  email?: string;
}

/** How long an app that got no answer may use its link again. */
const RETRY_TIME = 5_000;

const wrongLink = () => new Refusal(401, 'WRONG_LINK');

/**
 * A link signs in once. The app keeps it to renew its session: it works again when the bearer token that it was
 * exchanged for has expired.
 */
function useLink(world: World, { inputToken, email = '' }: SignIn, find: (use: string) => Student) {
  const link = world.links.get(inputToken);
  if (!link || link.email !== email.trim().toLowerCase()) throw wrongLink();
  if (link.used && world.tokens.has(link.used.authToken) && Date.now() - link.used.time > RETRY_TIME) throw wrongLink();

  const student = link.used ? world.student(link.used.studentId) : find(link.use);
  link.used = { studentId: student.id, time: Date.now(), authToken: world.newToken(student) };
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

export function accountRoutes({ open, delete: remove }: Router, switches: TestSwitches) {
  open('POST', '/api/auth/v2/signIn', ({ world, body }: OpenCall<SignIn>) => {
    if (switches.refusesSignIn) throw new Refusal(403, 'REFUSED');
    return useLink(world, body, (use) => {
      const student = world.findByEmail(body.email ?? '');
      if (!student) throw notFound();
      if (use !== 'login') throw wrongLink();
      return student;
    });
  });

  open('POST', '/api/auth/v2/signUp', ({ world, body }: OpenCall<SignIn>) =>
    useLink(world, body, (use) => {
      if (use !== 'signup') throw wrongLink();
      const { email = '', provider } = body;
      return world.findByEmail(email) ?? world.addStudent(email, provider);
    }),
  );

  open('POST', '/api/auth/student/email/signIn', ({ world, body, request }: OpenCall<string>) => {
    if (!world.findByEmail(String(body))) throw notFound();
    world.sendLink(body, 'login', originOf(request));
  });

  open('POST', '/api/auth/student/email/signUp', ({ world, body, request }: OpenCall<string>) => {
    const email = String(body).trim();
    if (!/^\S+@\S+$/.test(email)) throw badRequest('EMAIL');
    if (world.employerEmails.includes(email.toLowerCase())) throw conflict('OTHER_ACCOUNT');
    world.sendLink(email, 'signup', originOf(request));
  });

  remove('/api/student/delete', ({ world, student }: Call) => {
    if (world.subscriptions.some(({ studentId, status }) => studentId === student.id && status === 'ACTIVE')) {
      throw conflict('ACTIVE_SUBSCRIPTION');
    }
    world.removeStudent(student);
  });
}
