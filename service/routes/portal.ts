import { framePageScript } from '../../src/platform/framePageScript';
import type { Router } from '../router';

const COURSES: Record<string, [name: string, code: string, credits: string, date: string, parts: string[]][]> = {
  'Uppsala universitet': [
    ['Grundläggande programmering', '1TD433', '7,5', '2025-01-17', ['Tentamen', 'Inlämningsuppgifter']],
    ['Linjär algebra', '1MA025', '5', '2025-06-04', ['Tentamen']],
    ['Hållbar utveckling', '1MV001', '7,5', '2026-01-15', []],
  ],
  'Stockholms universitet': [['Svensk litteratur &amp; språk', 'LV1100', '15', '2024-06-02', ['Hemtentamen']]],
};

const row = ([name, code, credits, date, parts]: (typeof COURSES)[string][number]) => `
  <tr><td scope="row">${name}</td><td>${code}</td><td>${credits}</td><td>G</td><td>${date}</td></tr>
  ${parts.map((part) => `<tr><td>${part}</td><td></td><td></td></tr>`).join('')}`;

const credentials = Object.entries(COURSES)
  .map(
    ([institution, courses]) => `
  <div class="credential-wrapper"><h2>${institution}</h2><table class="table-desktop"><tbody>${courses.map(row).join('')}</tbody></table></div>`,
  )
  .join('');

const page = (
  title: string,
  content: string,
) => `<!doctype html><html lang="sv"><head><script>${framePageScript}</script>
  <meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title><style>
    body { font: 16px system-ui; margin: 0; color: #333 } header { background: #1d5b4f; color: #fff; padding: 14px 20px; font-weight: bold }
    main { padding: 20px } label { display: block; margin: 12px 0 } input { font: inherit; padding: 8px; width: 100%; box-sizing: border-box }
    button { font: inherit; padding: 10px 18px; background: #1d5b4f; color: #fff; border: 0; border-radius: 6px } td { padding: 4px 8px 4px 0 }
  </style></head><body><header>Antagningsportalen (låtsasversion)</header><main><h1>${title}</h1>${content}</main></body></html>`;

const LOGIN = `<form method="post" action="login">
    <label>Konto <select name="account" style="font: inherit">
      <option value="student">Student med kurser</option>
      <option value="contact">Student som ska bekräfta sina kontaktuppgifter</option>
      <option value="empty">Student utan kurser</option>
    </select></label>
    <button type="submit">Logga in</button></form>`;

/** Plain pages that look and answer like the admissions portal's. */
export function portalRoutes({ open }: Router) {
  const show = (path: string, make: (account: string) => string) =>
    open('GET', `/portal/se/${path}`, ({ request, reply }) =>
      reply
        .type('text/html; charset=utf-8')
        .header('cache-control', 'no-store')
        .send(make(/portal=(\w+)/.exec(request.headers.cookie ?? '')?.[1] ?? '')),
    );

  show('login', () => page('Logga in', LOGIN));
  open('POST', '/portal/se/login', ({ body, reply }) => {
    const account = new URLSearchParams(body as string).get('account') ?? 'student';
    return reply
      .header('set-cookie', `portal=${account}; path=/portal`)
      .redirect(account === 'contact' ? '/portal/se/mypages/verifycontactinfo' : '/portal/se/mypages', 303);
  });
  // Posted and sent on, so that no "?" of a form ends up in the addresses that the app waits for.
  open('POST', '/portal/se/mypages/verifycontactinfo', ({ reply }) => reply.redirect('/portal/se/mypages', 303));
  open('POST', '/portal/se/logoutShib', ({ reply }) => reply.redirect('/portal/se/logoutShib', 303));
  show('mypages/verifycontactinfo', () =>
    page(
      'Stämmer dina uppgifter?',
      '<form id="verifycontactinfo" method="post" action="verifycontactinfo"><button type="submit">Ja</button></form>',
    ),
  );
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
