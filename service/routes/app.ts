import type { Router } from '../router';
import { nothing, text } from '../schemas';
import type { Tools } from '../server';

const ANSWERS = {
  sv: [
    ['Vad är en zelBuddy?', 'Någon du känner eller vill lära känna. Ni blir buddies när båda har sagt ja.'],
    [
      'Hur visar jag att jag studerar?',
      'Logga in på antagningsportalen från din profil, eller ange en aktiveringskod.',
    ],
  ],
  en: [
    ['What is a zelBuddy?', 'Somebody you know or want to know. You become buddies once both of you have said yes.'],
    ['How do I show that I study?', 'Log in to the admissions portal from your profile, or enter an activation code.'],
  ],
};

/** What the app itself tells and asks, whoever uses it. */
export function appRoutes({ get, post }: Router, { log }: Tools) {
  post('/api/app/logError', text, ({ body }) => log(`  The app reports: ${body}`));
  // Nothing is pushed from here: a socket tells the app while it is open.
  post('/api/app/setIosDeviceToken', nothing, () => undefined);
  post('/api/app/setAndroidDeviceToken', nothing, () => undefined);
  get('/api/questionAnswer/getAll', ({ student }) =>
    ANSWERS[student.language === 'en' ? 'en' : 'sv'].map(([question, answer], index) => ({
      id: index + 1,
      question,
      answer,
    })),
  );
}
