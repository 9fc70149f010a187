/*
 * Shows the collected mails as one web page, so that their links can be followed in a browser. The
 * world is fetched through getWorld on each request, and no-store keeps the browser from showing
 * an older list.
 */
import type { Router } from '../router';
import type { World } from '../world/world';

/**
 * Replaces the characters that mean something in HTML by their number, so '<' becomes '&#60;'. The
 * double quote is among them because links are also put inside an attribute.
 */
const asText = (text: string) => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

/** The mails that the service would have sent. */
export function mailRoutes({ open }: Router, getWorld: () => World) {
  open('GET', '/mail', ({ reply }) => {
    reply.type('text/html; charset=utf-8').header('cache-control', 'no-store');
    const mails = getWorld().mails.map(
      ({ to, subject, link, sent }) => `
      <article><small>${sent} · ${asText(to)}</small><h2>${asText(subject)}</h2><a href="${asText(link)}">${asText(subject)}</a></article>`,
    );
    return `<!doctype html><html lang="sv"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
      <title>Mail</title><style>
        body { font: 16px system-ui; max-width: 600px; margin: 24px auto; padding: 0 16px; background: #eee; color: #464646 }
        article { background: #fff; border-radius: 13px; padding: 16px; margin: 13px 0 }
        h2 { margin: 4px 0 12px } a { color: #0797ed; font-weight: bold }
      </style><h1>Mail</h1>${mails.join('') || '<p>Inga mail än. De kommer hit när någon ber om en länk.</p>'}`;
  });
}
