import { expect, test } from 'vitest';
import { pageSummary } from '../pages';
import { Design } from './Design';
import { DraftStore } from './DraftStore';
import { documentKinds } from './documentKinds';
import { placesLinkingTo } from './placesLinkingTo';

const link = { linkType: 'appPage', linkId: '3' };
const sale = pageSummary.make({ id: 3, title: 'Sale' });
const gifts = pageSummary.make({ id: 4, title: 'Gifts' });

test('what leads to a page is named once, wherever it is held, but for the page itself and deleted ones', async () => {
  const design = new Design(new DraftStore(), 'shop');
  await design.draftsLoaded;
  const places = () => placesLinkingTo(design, 'appPage', (id) => id === 3, documentKinds.page(sale).option);
  design.receive(design.homePage, [{ blockType: 'bannerGrid', children: [{ ...link, linkType: 'menuGroup' }] }], 0);
  expect(places()).toEqual([]);

  design.homePage.content[0]!.children[0]!.linkType = 'appPage';
  const menuGroup = [{ title: 'Shop', menuItems: [{ title: 'Sale', ...link }, link] }];
  design.receive(design.appSettings, { menuGroup, floatingButtons: [link] }, 0);
  const pages = design.document(documentKinds.pages);
  design.receive(pages, [{ ...pageSummary.write(sale), actions: [link] }, pageSummary.write(gifts), 'no page'], 0);
  design.receive(design.document(documentKinds.page(sale)), { id: 3, floatingAction: link }, 0);
  design.receive(design.document(documentKinds.page(gifts)), { id: 4, title: 'Gifts', floatingAction: link }, 0);
  expect(places()).toEqual(['the home page', 'the side menu', 'a floating button', 'the page “Gifts”']);
  // The product page has no template, which isn’t the first one.
  expect(placesLinkingTo(design, 'template', (id) => id >= 0)).toEqual([]);
  pages.content.splice(1);
  expect(places()).not.toContain('the page “Gifts”');
});
