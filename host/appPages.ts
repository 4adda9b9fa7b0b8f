import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import sirv from 'sirv';
import type { Handler } from './http';

/** React Aria adds these style rules to the page. The policy allows them by their hash, so each character counts. */
const reactAriaRules = [
  '@layer {\n  [data-react-aria-pressable] {\n    touch-action: pan-x pan-y pinch-zoom;\n  }\n}',
  '@layer {\n  * {\n    overscroll-behavior: contain;\n  }\n}',
];

/** Sources for a content security policy, which allow exactly these inline scripts or styles. */
export const cspHashes = (texts: string[]) =>
  texts.map((text) => `'sha256-${createHash('sha256').update(text).digest('base64')}'`).join(' ');

const inlined = (page: string, tag: string) =>
  [...page.matchAll(new RegExp(`<${tag}>(.*?)</${tag}>`, 'gs'))].map(([, text]) => text!);

const policyFor = (page: string, host: string) =>
  [
    "default-src 'none'",
    `script-src 'self' ${cspHashes(inlined(page, 'script'))}`,
    "connect-src 'self'",
    "font-src 'self'",
    // Frames show videos in blocks, and the shops' own pages, which come from other ports of this host.
    `frame-src 'self' https://www.youtube-nocookie.com http://${new URL(`http://${host}`).hostname}:*`,
    "manifest-src 'self'",
    'img-src * data: blob:',
    'media-src *',
    `style-src 'self' ${cspHashes([...reactAriaRules, ...inlined(page, 'style')])}`,
    // HTML from a shop keeps its `style` attributes when it is cleaned.
    "style-src-attr 'unsafe-inline'",
    "base-uri 'none'",
    "form-action 'none'",
    "frame-ancestors 'none'",
  ].join('; ');

/** Serves the built application. File names below `/assets/` hold a hash, so browsers may keep those files for good. */
export const appPages = (folder: string): Handler =>
  sirv(folder, {
    // Makes sirv look for the files at each request, since an update replaces them while the host runs.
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
