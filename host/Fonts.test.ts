import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import http, { type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterEach, expect, test } from 'vitest';
import { Fonts } from './Fonts';
import type { HttpError } from './http';

const font = readFileSync('assets/icons/editor-0.woff2');
const servers: Server[] = [];

async function serve(answer: RequestListener): Promise<string> {
  const server = http.createServer(answer).listen(0, 'localhost');
  servers.push(server);
  await once(server, 'listening');
  return `http://localhost:${(server.address() as AddressInfo).port}`;
}

/** Imitates the public web-font service: it offers two families, and its font files come from another origin. */
async function startFontService() {
  const files = await serve((_request, response) => response.end(font));
  return serve((request, response) => {
    const family = new URL(request.url!, files).searchParams.get('family')?.split(':')[0];
    if (family !== 'DM Sans' && family !== 'Comic Pants') return response.writeHead(400).end();
    response.end(
      `@font-face { font-family: 'DM Sans'; src: url(${files}/s/dmsans/v15/rP2tp2.woff2) format('woff2'); }`,
    );
  });
}

async function startHost(service: string) {
  const fonts = new Fonts(service, 0.3);
  return serve((request, response) => {
    const path = request.url!.split('/').slice(2).map(decodeURIComponent);
    fonts.answer(path, request, response).catch((error: HttpError) => response.writeHead(error.status ?? 502).end());
  });
}

afterEach(() => {
  for (const server of servers.splice(0)) server.close();
});

test("a family's files come from the page's own address", async () => {
  const host = await startHost(await startFontService());
  const css = await (await fetch(`${host}/fonts/DM%20Sans`)).text();
  const [, path] = /url\((.*?)\)/.exec(css)!;
  expect(path).toMatch(/^\/fonts\/DM%20Sans\//);
  const file = await fetch(host + path);
  expect(Buffer.from(await file.arrayBuffer())).toEqual(font);
});

test.each([
  ['/fonts/Lato', 'a family that the service lacks'],
  ['/fonts/Comic%20Pants', 'a family that the app lacks'],
  ['/fonts/DM%20Sans/other.woff2', 'a file that is not in its style sheet'],
])('%s fails: %s', async (path) => {
  const host = await startHost(await startFontService());
  expect((await fetch(host + path)).ok).toBe(false);
});

test('a silent service is not asked again for a while, so that nothing else waits for it', async () => {
  let requests = 0;
  const host = await startHost(await serve(() => void requests++));
  for (const family of ['Lato', 'Lora', 'Abel']) expect((await fetch(`${host}/fonts/${family}`)).status).toBe(502);
  expect(requests).toBe(1);
});
