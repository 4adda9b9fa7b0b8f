// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { show } from '../../../editor_kit/testScreen';
import { AppModel } from '../../../model/AppModel';
import { menuGroup, menuItem } from '../../../model/menuItem';
import { storeBootstrap } from '../../../model/storeBootstrap';
import { category } from '../../../model/storeData';
import { GroupsPreview } from './GroupsPreview';

const model = new AppModel();
model.shopData = storeBootstrap.make({
  categories: [
    category.make({ id: 1, name: 'Home &amp; <b>Garden</b>' }),
    category.make({ id: 2, name: 'Lamps', parent: 1 }),
    category.make({ id: 3, name: 'Its own parent', parent: 3 }),
    category.make({ id: 4, name: 'Gifts' }),
  ],
});
const [own, shops] = [['Own'], ['Home & Garden', 'Gifts']];

test.each([
  ['Categories', true, shops],
  ['postCategories', true, shops],
  ['expandableCategories', true, shops],
  ['none', true, own],
  // The app knows this type only as "Categories", and ignores types that it doesn't know.
  ['categories', true, own],
  ['Categories', false, own],
])('a group of type "%s", where types count: %s', async (type, showsCategories, titles) => {
  const groups = [menuGroup.make({ type, showTitle: false, menuItems: [menuItem.make({ title: 'Own' })] })];
  await show(<GroupsPreview groups={groups} showsCategories={showsCategories} />, { model });
  const rows = [...document.querySelectorAll('.menu-preview-group .list-tile-title')];
  expect(rows.map(({ textContent }) => textContent)).toEqual(titles);
});
