import type { ServerResponse } from 'node:http';
import { SiteError } from '../src/platform/SiteError';
import { cspHashes } from './appPages';

/**
 * Exchanges the key in the printed link for a cookie. The key stands behind `#`, which browsers never send. A visitor
 * who comes by a link from another site sends the cookie only with this script's request.
 */
const script = `
  const ask = async (key) => (await fetch('/api/access', { headers: { 'x-access-key': key } })).ok;
  async function enter() {
    const key = /^#key=(.+)$/.exec(location.hash)?.[1] ?? '';
    if (!(await ask(key))) return;
    if (await ask('')) location.replace(location.pathname);
    else document.querySelector('p').textContent = 'Please allow cookies for this address, and open the link again.';
  }
  addEventListener('hashchange', enter);
  enter();
`;

const style = `
  :root { color-scheme: light dark; }
  body { display: grid; place-content: center; justify-items: center; min-height: 90vh; margin: 24px;
    font: 16px / 1.5 system-ui, sans-serif; text-align: center; }
  img { width: 72px; border-radius: 16px; }
`;

const page = `<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>Vantaro</title>
  <link rel="icon" href="/icon.png" />
  <style>${style}</style>
  <img src="/icon.png" alt="" />
  <p>${new SiteError('noAccess').message}</p>
  <script>${script}</script>
</html>
`;

const policy = [
  "default-src 'none'",
  `script-src ${cspHashes([script])}`,
  `style-src ${cspHashes([style])}`,
  "connect-src 'self'",
  "img-src 'self'",
  "base-uri 'none'",
  "form-action 'none'",
  "frame-ancestors 'none'",
].join('; ');

/** What visitors without the access key get in place of the application. */
export function sendAccessPage(response: ServerResponse) {
  response.writeHead(401, {
    'content-type': 'text/html; charset=utf-8',
    'cache-control': 'no-store',
    'content-security-policy': policy,
    'referrer-policy': 'no-referrer',
  });
  response.end(page);
}
