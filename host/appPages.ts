import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import sirv from 'sirv';
import type { Handler } from './http';

/** The style rules that React Aria adds to the page by itself. */
const ownRules = [
  '@layer {\n  [data-react-aria-pressable] {\n    touch-action: pan-x pan-y pinch-zoom;\n  }\n}',
  '@layer {\n  * {\n    overscroll-behavior: contain;\n  }\n}',
];

/** Lets these scripts or styles stand in a page, and no others. */
export const cspHashes = (texts: string[]) =>
  texts.map((text) => `'sha256-${createHash('sha256').update(text).digest('base64')}'`).join(' ');

/** What the page of the application holds itself, for its first picture. */
const inlined = (page: string, tag: string) =>
  [...page.matchAll(new RegExp(`<${tag}>(.*?)</${tag}>`, 'gs'))].map(([, text]) => text!);

const policyFor = (page: string, host: string) =>
  [
    "default-src 'none'",
    `script-src 'self' ${cspHashes(inlined(page, 'script'))}`,
    "connect-src 'self'",
    "font-src 'self'",
    // The player of the blocks with films of this service, and the shops' own pages, each on a port of this host.
    `frame-src 'self' https://www.youtube-nocookie.com http://${new URL(`http://${host}`).hostname}:*`,
    "manifest-src 'self'",
    'img-src * data: blob:',
    'media-src *',
    `style-src 'self' ${cspHashes([...ownRules, ...inlined(page, 'style')])}`,
    // Cleaned HTML of the shop keeps its style attributes.
    "style-src-attr 'unsafe-inline'",
    "base-uri 'none'",
    "form-action 'none'",
    "frame-ancestors 'none'",
  ].join('; ');

/** The built application. Files whose names hold their hash stay in the browser's cache for good. */
export const appPages = (folder: string): Handler =>
  sirv(folder, {
    // Looks at each request what is there: an update builds anew below a host that runs, and takes the old files away.
    dev: true,
    gzip: true,
    etag: true,
    setHeaders(response, path) {
      const forGood = path.startsWith('/assets/');
      response.setHeader('cache-control', forGood ? 'public, max-age=31536000, immutable' : 'no-cache');
      const page = readFileSync(join(folder, 'index.html'), 'utf8');
      response.setHeader('content-security-policy', policyFor(page, response.req.headers.host!));
      response.setHeader('referrer-policy', 'no-referrer');
      response.setHeader('x-content-type-options', 'nosniff');
    },
  });
