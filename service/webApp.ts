/*
 * Answers GET requests outside /api/ with a file from the web root, or with index.html when a page
 * is asked for. Files are read synchronously on each request, and what is not found gets a 404.
 */
import { readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import type { FastifyReply, FastifyRequest } from 'fastify';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.svg': 'image/svg+xml',
};

/**
 * A missing path gives false instead of an exception, and so does a folder.
 */
const isFile = (name: string) => statSync(name, { throwIfNoEntry: false })?.isFile() ?? false;

/** The built app's files; every other page address opens the app. */
export function serveWebApp(
  webRoot: string | undefined,
  { method, url, headers }: FastifyRequest,
  reply: FastifyReply,
) {
  const name = url.split('?')[0];
  if (!webRoot || method !== 'GET' || name.startsWith('/api/')) return reply.code(404).send('NOT_FOUND');
  // The leading slash keeps every ".." inside the folder.
  const asked = path.join(webRoot, path.normalize(`/${decodeURIComponent(name)}`));
  const isPage = name === '/' || (headers.accept ?? '').includes('text/html');
  // An existing file wins. Otherwise only requests for / or those that accept HTML get index.html,
  // so a missing script gets a 404 instead of a page.
  const file = isFile(asked) ? asked : isPage && path.join(webRoot, 'index.html');
  if (!file || !isFile(file)) return reply.code(404).send('NOT_FOUND');
  // Paths in these two folders may be cached for a year without asking again; others must be
  // checked with the server before reuse.
  const isLasting = name.startsWith('/_expo/') || name.startsWith('/assets/');
  return reply
    .type(TYPES[path.extname(file)] ?? 'application/octet-stream')
    .header('cache-control', isLasting ? 'max-age=31536000, immutable' : 'no-cache')
    .send(readFileSync(file));
}
