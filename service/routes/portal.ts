import * as v from 'valibot';
import type { Router } from '../router';
import { nothing } from '../schemas';
import { standInPage } from '../standInPage';
import { institutions } from '../world/lists';

/** By university. */
export const PORTAL_COURSES: Record<
  string,
  [name: string, code: string, credits: string, date: string, parts: string[]][]
> = {
  'Uppsala universitet': [
    ['Grundläggande programmering', '1TD433', '7,5', '2025-01-17', ['Tentamen', 'Inlämningsuppgifter']],
    ['Linjär algebra', '1MA025', '5', '2025-06-04', ['Tentamen']],
    ['Hållbar utveckling', '1MV001', '7,5', '2026-01-15', []],
  ],
  'Stockholms universitet': [['Svensk litteratur &amp; språk', 'LV1100', '15', '2024-06-02', ['Hemtentamen']]],
};

const row = ([name, code, credits, date, parts]: (typeof PORTAL_COURSES)[string][number]) => `
  <tr><td scope="row">${name}</td><td>${code}</td><td>${credits}</td><td>G</td><td>${date}</td></tr>
  ${parts.map((part) => `<tr><td>${part}</td><td></td><td></td></tr>`).join('')}`;

const credentials = Object.entries(PORTAL_COURSES)
  .map(
    ([institution, courses]) => `
  <div class="credential-wrapper"><h2>${institution}</h2><table class="table-desktop"><tbody>${courses.map(row).join('')}</tbody></table></div>`,
  )
  .join('');

const page = (title: string, content: string) => standInPage(title, content, 'Antagningsportalen (låtsasversion)');

const LOGIN = `<form method="post" action="login">
    <label>Konto <select name="account">
      <option value="student">Student med kurser</option>
      <option value="contact">Student som ska bekräfta sina kontaktuppgifter</option>
      <option value="empty">Student utan kurser</option>
    </select></label>
    <button type="submit">Logga in</button></form>
  <form id="login_eduid" method="post" action="login"><button type="submit">eduID</button></form>
  <p><a href="loginViaStudentPortal">Lärosäte</a></p>`;

const UNIVERSITIES = `<form id="login_uh" method="post" action="login">
    <select id="universities">${institutions.map(({ institutionName }) => `<option>${institutionName}</option>`).join('')}</select>
    <button type="submit">Logga in</button></form>`;

/** Plain pages that look and answer like the admissions portal's. */
export function portalRoutes({ open }: Router) {
  const show = (path: string, make: (account: string) => string) =>
    open.get(`/portal/se/${path}`, ({ request, reply }) =>
      reply
        .type('text/html; charset=utf-8')
        .header('cache-control', 'no-store')
        .send(make(/portal=(\w+)/.exec(request.headers.cookie ?? '')?.[1] ?? '')),
    );

  show('login', () => page('Logga in', LOGIN));
  show('loginViaStudentPortal', () => page('Välj lärosäte', UNIVERSITIES));
  // A form without a named field, like those of eduID and the universities, sends no body.
  open.post('/portal/se/login', v.optional(v.string(), ''), ({ body, reply }) => {
    const account = new URLSearchParams(body).get('account') ?? 'student';
    return reply
      .header('set-cookie', `portal=${account}; path=/portal`)
      .redirect(account === 'contact' ? '/portal/se/mypages/verifycontactinfo' : '/portal/se/mypages', 303);
  });
  show('mypages/verifycontactinfo', () =>
    page(
      'Stämmer dina uppgifter?',
      '<form id="verifycontactinfo" method="post"><button type="submit">Ja</button></form>',
    ),
  );
  // Sent by POST: a form sent by GET would leave a "?" in an address that the app compares whole.
  open.post('/portal/se/mypages/verifycontactinfo', nothing, ({ reply }) => reply.redirect('/portal/se/mypages', 303));
  open.post('/portal/se/logoutShib', nothing, ({ reply }) =>
    reply.header('set-cookie', 'portal=; path=/portal; max-age=0').redirect('/portal/se/logoutShib', 303),
  );
  show('start', () => page('Sök utbildning', '<p>Här börjar en ansökan.</p>'));
  show('course/:id(^\\d+$)', () => page('Anmäl dig till kursen', '<button>Anmälan</button>'));
  show('mypages', () => page('Mina sidor', '<p>Välkommen!</p>'));
  show('mypages/credentials/academic', (account) =>
    page(
      'Mina meriter',
      `${account === 'empty' ? '<p>Inga kurser.</p>' : credentials}
      <form method="post" action="/portal/se/logoutShib"><button name="logout" type="submit">Logga ut</button></form>`,
    ),
  );
  show('logoutShib', () => page('Du är utloggad', ''));
}
