// @vitest-environment happy-dom
import { renderToStaticMarkup } from 'react-dom/server';
import { beforeAll, expect, test } from 'vitest';
import { iconCatalogue } from '../../catalogues/icons/iconCatalogue';
import { iconFamilies } from '../../catalogues/icons/iconFamilies';
import { type IconStyle, iconStyle, menuItem } from '../../model/menuItem';
import { SchemeColoredIcon } from './SchemeColoredIcon';

beforeAll(() => iconCatalogue[0]!.load());
const leading = `${iconFamilies.material}.home`;

test.each<[string, IconStyle | null, [string, string]]>([
  ['without a style stands alone', null, ['', '']],
  ['follows the theme', iconStyle.make({ style: 'onPrimary' }), ['var(--on-primary)', 'var(--primary)']],
  ['keeps its own colours under an unknown style', iconStyle.make({ style: 'Primary' }), ['#ffffff', '#ff5722']],
])('an icon %s', (_what, style, colors) => {
  const item = menuItem.make({ leading, iconStyle: style });
  document.body.innerHTML = renderToStaticMarkup(<SchemeColoredIcon item={item} />);
  const icon = document.querySelector<HTMLElement>('.icon-view')!;
  expect([icon.style.color, icon.parentElement!.style.getPropertyValue('--fill')]).toEqual(colors);
});
