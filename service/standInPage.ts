/*
 * Builds complete HTML pages from a title, content and an optional header. The three are inserted
 * as they are, so content may hold markup and callers pass plain text through escapeHtml first.
 */
import { framePageScript } from '../src/platform/pages/framePageScript';

/**
 * Replaces each character by its numeric reference, with code 60 for '<'. One pass handles all
 * four, so the ampersands it writes are not escaped again.
 */
export const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

/** A plain page in place of somebody else's; the app can follow and steer it in its web view. */
export const standInPage = (title: string, content: string, header = '') => `<!doctype html>
<html lang="sv"><head><script>${framePageScript}</script>
<meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title><style>
  body { font: 16px system-ui; margin: 0; color: #464646 }
  header { background: #1d5b4f; color: #fff; padding: 14px 20px; font-weight: bold }
  main { padding: 20px; max-width: 600px; margin: auto }
  article { border: 1px solid #ddd; border-radius: 13px; padding: 16px; margin: 13px 0 }
  h2 { margin: 4px 0 12px; font-size: 18px } a { color: #0797ed; font-weight: bold }
  button, select { font: inherit; padding: 10px 18px; margin: 12px 0 } select { display: block; width: 100% }
  button { background: #1d5b4f; color: #fff; border: 0; border-radius: 6px }
  table { width: 100%; font-size: 14px } td { padding: 4px 6px 4px 0 }
</style></head><body>${header && `<header>${header}</header>`}<main><h1>${title}</h1>${content}</main></body></html>`;
