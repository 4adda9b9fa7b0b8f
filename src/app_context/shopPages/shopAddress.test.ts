import { runInAction } from 'mobx';
import { expect, test } from 'vitest';
import { currentSite } from '../../model/currentSite';
import { site } from '../../model/site';
import { shopAddress } from './shopAddress';

test.each([
  ['https://shop.example/store/sale?a=1#b', 'https://shop.example/store/sale?a=1#b'],
  ['http://www.shop.example/store/', 'https://shop.example/store/'],
  ['https://shop.example/store', 'https://shop.example/store'],
  ['https://shop.example/storeroom', undefined],
  ['https://shop.example/', undefined],
  ['https://shop.example:8080/store/', undefined],
  ['https://shop.example.org/store/', undefined],
  ['mailto:owner@shop.example', undefined],
  ['/store/', undefined],
])('%s leads to %s', (link, address) => {
  runInAction(() => {
    currentSite.site = site.make({ url: 'https://shop.example/store' });
  });
  expect(shopAddress(link)).toBe(address);
});
