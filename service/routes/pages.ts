import type { Router } from '../router';
import { escapeHtml, standInPage } from '../standInPage';

const PAGES: [path: string, title: string][] = [
  ['/anvandarvillkor', 'Användarvillkor'],
  ['/privacy', 'Integritetspolicy'],
  ['/instagram', 'Instagram'],
  ['/app-store', 'App Store'],
  ['/play-store', 'Google Play'],
  ['/course/:code', 'Kursens egen sida'],
  ['/compare/jamfor-utbildning', 'Jämför utbildningar'],
];

/** The mails that the service would have sent, and the pages outside the app to which it links. */
export function pageRoutes({ open }: Router) {
  open.get('/mail', ({ world, reply }) => {
    reply.type('text/html; charset=utf-8').header('cache-control', 'no-store');
    const mails = world.accounts.mails.map(
      ({ to, subject, link, phoneLink, sent }) =>
        `<article><small>${sent} · ${escapeHtml(to)}</small><h2>${escapeHtml(subject)}</h2>
        <p><a href="${escapeHtml(link)}">${escapeHtml(subject)}</a></p>
        <a href="${escapeHtml(phoneLink)}">Öppna appen på den här telefonen</a></article>`,
    );
    return standInPage('Mail', mails.join('') || '<p>Inga mail än. De kommer hit när någon ber om en länk.</p>');
  });

  open.get('/club-portal', ({ world, reply }) => {
    reply.type('text/html; charset=utf-8').header('cache-control', 'no-store');
    const codes = world.shop.offers.flatMap((offer) => {
      const code = world.shop.qrCodeOf(offer);
      return code ? `<tr><td>${escapeHtml(offer.label)}</td><td>${code}</td></tr>` : [];
    });
    return standInPage(
      'Föreningsportalen',
      `<h2>QR-koder som låser upp biljetter</h2><table>${codes.join('')}</table>`,
    );
  });

  // Links that people share from the app lead back into it.
  for (const screen of ['ZelClub', 'ZelEvent']) {
    open.get(`/${screen.toLowerCase()}/:id(^\\d+$)`, ({ params, reply }) => {
      const route = screen === 'ZelEvent' ? 'SingleZelEvent' : screen;
      return reply.redirect(`/?link=${encodeURIComponent(`zeltora://${route}/${params.id}`)}`);
    });
  }

  for (const [path, title] of PAGES) {
    open.get(path, ({ reply }) => {
      reply.type('text/html; charset=utf-8');
      return standInPage(title, '<p>Den här sidan ersätter den riktiga på en utvecklares dator.</p>');
    });
  }
}
