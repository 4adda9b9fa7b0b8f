// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { AppModel } from '../model/AppModel';
import { site } from '../model/site';
import { ApiClient } from './ApiClient';
import { findSite, siteAddressProblem } from './findSite';

vi.mock('../platform/siteAccess');

test.each([
  ['', 'Please enter site url'],
  ['shop', 'Please enter valid url'],
  ['https://my shop.example', 'Please enter valid url'],
  ['https://shop.example:99999', 'Please enter valid url'],
  ['mailto:me@shop.example', 'Please enter valid url'],
  ['ftp://shop.example', 'Please should start with https or http'],
  ['shop.example', 'Please should start with https or http'],
  ['https://shop.example/store', undefined],
  ['http://localhost:4600/demo-shop', undefined],
  ['http://192.168.1.20', undefined],
  ['http://[::1]:8080', undefined],
])('the address "%s": %s', (address, problem) => expect(siteAddressProblem(address)).toBe(problem));

/** What becomes of a typed address when its site, which has moved, answers so. */
function found(body: string) {
  const send = vi.fn(async ({ address }) => ({
    status: 200,
    reason: 'OK',
    headers: {},
    body: new TextEncoder().encode(body),
    address: address.replace('http://', 'https://www.'),
  }));
  const app = { model: new AppModel(), api: new ApiClient(send) };
  return findSite(app, site.make({ url: 'http://shop.example/store' }));
}

test('a site is known by where it answers, since a POST is not led there', async () =>
  expect(await found('{"name":"Shop"}')).toMatchObject({ name: 'Shop', url: 'https://www.shop.example/store' }));

test.each(['0', 'null', '[]', '{}'])('a site that answers %s has no plug-in', async (body) =>
  expect(await found(body)).toBeUndefined(),
);
