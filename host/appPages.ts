import sirv from 'sirv';
import type { Handler } from './exchange';

/** React Aria writes one style rule of its own; the browser names this hash for it. */
const ownRule = "'sha256-XXXX'";

const policy = [
  "default-src 'none'",
  "script-src 'self'",
  "connect-src 'self'",
  "font-src 'self'",
  "frame-src 'self'",
  'img-src * data: blob:',
  'media-src *',
  `style-src 'self' ${ownRule}`,
  // Cleaned HTML of the shop keeps its style attributes.
  "style-src-attr 'unsafe-inline'",
  "base-uri 'none'",
  "form-action 'none'",
  "frame-ancestors 'none'",
].join('; ');

/** The built application. Files whose names hold their hash stay in the browser's cache for good. */
export const appPages = (folder: string): Handler =>
  sirv(folder, {
    gzip: true,
    etag: true,
    setHeaders(response, path) {
      response.setHeader(
        'cache-control',
        path.startsWith('/assets/') ? 'public, max-age=31536000, immutable' : 'no-cache',
      );
      response.setHeader('content-security-policy', policy);
      response.setHeader('referrer-policy', 'no-referrer');
      response.setHeader('x-content-type-options', 'nosniff');
    },
  });
