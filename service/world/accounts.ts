import { randomBytes } from 'node:crypto';
import { Area } from './area';
import type { Student } from './students';
import { serverTime } from './time';

export interface Mail {
  to: string;
  subject: string;
  /** Opens the app in a browser, */
  link: string;
  /** and on a phone. */
  phoneLink: string;
  sent: string;
}

export interface LinkToken {
  email: string;
  use: 'login' | 'signup';
  /** Whom it signed in, when, and the bearer token that it was exchanged for. */
  used?: { studentId: number; time: number; authToken: string };
}

/** How people come in: mailed links, and the bearer tokens that they are exchanged for. */
export class Accounts extends Area {
  mails: Mail[] = [];
  links = new Map<string, LinkToken>();
  sessions: { token: string; studentId: number }[] = [];
  /** Addresses that belong to accounts which are not students'. */
  employerEmails = ['rekrytering@norrsken.example'];

  newToken({ id }: Student) {
    const token = randomBytes(24).toString('hex');
    this.sessions.push({ token, studentId: id });
    return token;
  }

  isSignedIn = (token: string) => this.sessions.some((session) => session.token === token);

  findStudent = (token: string) =>
    this.world.students.find(this.sessions.find((session) => session.token === token)?.studentId);

  endSessions(isEnded: (session: { token: string; studentId: number }) => boolean) {
    this.sessions = this.sessions.filter((session) => !isEnded(session));
  }

  sendLink(email: string, use: LinkToken['use'], origin: string) {
    const token = randomBytes(16).toString('hex');
    this.links.set(token, { email: email.trim().toLowerCase(), use });
    const phoneLink = `zeltora://${['UseMagicLink', use, email.trim(), token].map(encodeURIComponent).join('/')}`;
    this.send(email.trim(), use === 'login' ? 'Logga in på Zeltora' : 'Skapa ditt konto på Zeltora', phoneLink, origin);
  }

  /** A link that opens the app. Without an origin it leads to the app beside this service. */
  send(to: string, subject: string, phoneLink: string, origin = '') {
    const link = `${origin}/?link=${encodeURIComponent(phoneLink)}`;
    this.mails.unshift({ to, subject, link, phoneLink, sent: serverTime() });
  }
}
