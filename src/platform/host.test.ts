import { beforeEach, expect, test, vi } from 'vitest';
import { callHost } from './host';

const answer = (text: string) => Promise.resolve(new Response(text));
const asked = async (path: string, body: object) => (await callHost(path, body)).text();

beforeEach(() => {
  vi.stubGlobal('fetch', () => answer('now'));
  globalThis.prefetched = new Map([
    ['saves{}', answer('ahead')],
    ['request{"address":"a"}', answer('ahead')],
  ]);
});

test('what the page has asked ahead isn’t asked again, and answers one call', async () => {
  expect(await asked('saves', {})).toBe('ahead');
  expect(await asked('request', { address: 'a' })).toBe('ahead');
  expect(await asked('request', { address: 'a' })).toBe('now');
});

test('where the start goes another way, no answer is left that would be out of date later', async () => {
  expect(await asked('request', { address: 'b' })).toBe('now');
  expect(await asked('request', { address: 'a' })).toBe('now');
});
