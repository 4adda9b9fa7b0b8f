import { createHash } from 'node:crypto';
import sirv from 'sirv';
import type { Handler } from './exchange';

/** The style rules that React Aria adds to the page by itself. */
const ownRules = [
  '@layer {\n  [data-react-aria-pressable] {\n    touch-action: pan-x pan-y pinch-zoom;\n  }\n}',
  '@layer {\n  * {\n    overscroll-behavior: contain;\n  }\n}',
].map((rule) => `'sha256-${createHash('sha256').update(rule).digest('base64')}'`);

const policy = [
  "default-src 'none'",
  "script-src 'self'",
  "connect-src 'self'",
  "font-src 'self'",
  // The player of the blocks with films of this service.
  "frame-src 'self' https://www.youtube-nocookie.com",
  "manifest-src 'self'",
  'img-src * data: blob:',
  'media-src *',
  `style-src 'self' ${ownRules.join(' ')}`,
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
      response.setHeader('content-security-policy', policy);
      response.setHeader('referrer-policy', 'no-referrer');
      response.setHeader('x-content-type-options', 'nosniff');
    },
  });
