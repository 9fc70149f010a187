import { Refusal } from '../http';
import type { Router } from '../router';
import type { TestSwitches } from '../switches';
import type { Student } from '../world/types';
import type { World } from '../world/world';

interface SignIn {
  provider: string;
  inputToken: string;
  email?: string;
  firstName?: string;
  lastName?: string;
}

const RETRY_TIME = 5_000;

const isVerified = ({ studentStatus }: Student) => studentStatus !== 'NOT_VERIFIED';

export function accountRoutes(router: Router, getWorld: () => World, switches: TestSwitches) {
  const signedIn = (student: Student) => ({
    authToken: getWorld().newToken(student),
    studentId: student.id,
    verified: isVerified(student),
    hasSetExpectedExam: student.hasSetExpectedExam,
    hasSetHobbies: student.hasSetHobbies,
    language: student.language,
    provider: student.provider,
    firstName: student.firstName,
    lastName: student.lastName,
  });

  /**
   * A link signs in once. The app keeps it to renew its session, so it also serves when the student's token has
   * expired; and a moment longer than once, for an app that got no answer.
   */
  function useLink({ inputToken, email = '' }: SignIn, use: 'login' | 'signup', find: () => Student) {
    const world = getWorld();
    const link = world.links.get(inputToken);
    if (!link || link.email !== email.trim().toLowerCase()) throw new Refusal(401, 'WRONG_LINK');
    if (link.used) {
      const { studentId, time } = link.used;
      const isSignedIn = [...world.tokens.values()].includes(studentId);
      if (isSignedIn && Date.now() - time > RETRY_TIME) throw new Refusal(401, 'USED_LINK');
      return world.student(studentId);
    }
    if (link.use !== use) throw new Refusal(401, 'WRONG_LINK');
    const student = find();
    link.used = { studentId: student.id, time: Date.now() };
    return student;
  }

  router.open('POST', '/api/auth/v2/signIn', ({ body }) => {
    if (switches.refusesSignIn) throw new Refusal(403, 'REFUSED');
    return signedIn(
      useLink(body, 'login', () => {
        const student = getWorld().findByEmail((body as SignIn).email ?? '');
        if (!student) throw new Refusal(404, 'NO_ACCOUNT');
        return student;
      }),
    );
  });

  router.open('POST', '/api/auth/v2/signUp', ({ body }) =>
    signedIn(
      useLink(body, 'signup', () => {
        const { email = '', provider } = body as SignIn;
        return getWorld().findByEmail(email) ?? getWorld().addStudent(email, provider);
      }),
    ),
  );

  const addressOf = (request: { protocol: string; host: string }) => `${request.protocol}://${request.host}`;

  router.open('POST', '/api/auth/student/email/signIn', ({ body, request }) => {
    if (!getWorld().findByEmail(body)) throw new Refusal(404, 'NO_ACCOUNT');
    getWorld().sendLink(body, 'login', addressOf(request));
  });

  router.open('POST', '/api/auth/student/email/signUp', ({ body, request }) => {
    if (getWorld().findByEmail(body)) throw new Refusal(409, 'ACCOUNT_EXISTS');
    getWorld().sendLink(body, 'signup', addressOf(request));
  });

  router.delete('/api/student/delete', ({ student }) => getWorld().removeStudent(student));
}
