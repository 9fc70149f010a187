import type { Call } from '../http';
import type { Router } from '../router';

const ANSWERS: [question: string, answer: string][] = [
  ['Vad är en zelBuddy?', 'Någon du känner eller vill lära känna. Ni blir buddies när båda har sagt ja.'],
  ['Hur visar jag att jag studerar?', 'Logga in på antagningsportalen från din profil, eller ange en aktiveringskod.'],
];

/** What the app itself tells and asks, whoever uses it. */
export function appRoutes({ get, post }: Router, log: (text: string) => void) {
  post('/api/app/logError', ({ body }: Call<string>) => log(`  The app reports: ${body}`));
  // Nothing is pushed from here: a socket tells the app while it is open.
  post('/api/app/setIosDeviceToken', () => undefined);
  post('/api/app/setAndroidDeviceToken', () => undefined);
  get('/api/questionAnswer/getAll', () =>
    ANSWERS.map(([question, answer], index) => ({ id: index + 1, question, answer })),
  );
}
