// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { isThere, show, tap } from '../../editor_kit/testScreen';
import { AppModel } from '../../model/AppModel';
import { menuItem } from '../../model/menuItem';
import { Page } from '../../toolkit/navigation/Page';
import { AppBarPreview } from './AppBarPreview';

// Each row holds a stored style name, the parts in the order in which the test collects them, and
// a note for the test's title. Every plain object inherits `constructor`, so the last row fails if
// the preview looks up layouts without checking for own keys.
test.each([
  ['STYLE5', ['title'], 'the search in place of a title, without a button before it'],
  ['STYLE6', ['menu', '44px'], 'a low strip'],
  ['STYLE7', ['menu', 'logo', '44px'], 'a logo'],
  ['STYLE8', ['menu', '60px'], 'a high strip'],
  ['STYLE1', ['menu', '60px'], 'as the last'],
  ['style5', ['menu', '60px'], 'a name that the app doesn’t know'],
  ['constructor', ['menu', '60px'], 'another'],
])('the bar of %s has %s: %s', async (appBarType, parts) => {
  const model = new AppModel();
  const { appBarStyle } = model.design.appSettings.content;
  const actions = [menuItem.make({ leading: 'RemixIcons.home_line' }), menuItem.make()];
  Object.assign(appBarStyle, { appBarType, actions, cart: false, searchBar: false });
  await show(
    <Page appBar={null} drawer="Menu">
      <AppBarPreview />
    </Page>,
    { model },
  );
  const bar = document.querySelector<HTMLElement>('.collapsing-app-bar')!;
  const title = bar.querySelector('.app-bar-title')!;
  // A missing part gives false or null, which the filter drops. A strip adds the bar's `--bottom`
  // value instead of a name, so one entry checks both its presence and its height.
  expect(
    [
      isThere('Menu') && 'menu',
      title.querySelector('.bar-search') && 'title',
      title.querySelector('.bar-logo') && 'logo',
      bar.querySelector('.search-strip') && bar.style.getPropertyValue('--bottom'),
    ].filter(Boolean),
  ).toEqual(parts);
  // The bar has two buttons of the owner's, the cart and the search, whatever is switched off.
  expect(bar.querySelectorAll('.app-bar-actions .icon-button')).toHaveLength(4);
  // The bar shows its hint in a span, so an input can only come from the search page that this tap
  // opens.
  await tap('Search');
  expect(document.querySelector('.bar-search input')).not.toBeNull();
});
