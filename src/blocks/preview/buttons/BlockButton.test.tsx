// @vitest-environment happy-dom
import { renderToStaticMarkup } from 'react-dom/server';
import { beforeAll, expect, test } from 'vitest';
import { iconCatalogue } from '../../../catalogues/icons/iconCatalogue';
import { iconFamilies } from '../../../catalogues/icons/iconFamilies';
import { buttonStyleSettings, newMenuItem } from '../../../model/menuItem';
import { legacyTextStyle } from '../../../model/textStyles';
import { BlockButton } from './BlockButton';

beforeAll(() => iconCatalogue[0]!.load());

function draw(blockStyle: string | null, values: Parameters<typeof newMenuItem>[0]) {
  const item = newMenuItem({ leading: `${iconFamilies.material}.home`, ...values });
  document.body.innerHTML = renderToStaticMarkup(<BlockButton blockStyle={blockStyle} item={item} />);
  const button = document.querySelector<HTMLElement>('.button')!;
  return { button, label: button.querySelector<HTMLElement>('span:last-child')! };
}

test.each([
  ['STYLE1', 'elevated', false, '#ff5722'],
  ['STYLE2', 'outlined', false, 'transparent'],
  ['STYLE3', 'text', false, 'transparent'],
  ['STYLE4', 'elevated', true, '#ff5722'],
  ['STYLE5', 'outlined', true, 'transparent'],
  ['STYLE6', 'text', true, 'transparent'],
  ['STYLE7', 'elevated', false, '#ff5722'],
  [null, 'elevated', false, '#ff5722'],
])('the buttons of a block in %s are %s, with an icon: %s, on %s', (style, kind, hasIcon, background) => {
  const { button } = draw(style, { buttonStyle: buttonStyleSettings.make() });
  expect(button.classList).toContain(`${kind}-button`);
  expect(button.querySelector('.icon-view') !== null).toBe(hasIcon);
  expect(button.style.getPropertyValue('--fill')).toBe(background);
});

test('a text style counts only beside a button style, and its colour comes before the foreground', () => {
  const textStyle = legacyTextStyle.make({ fontSize: 20, color: 0xff112233 });
  expect(draw('STYLE1', { textStyle }).label.style.fontSize).toBe('');
  const { button, label } = draw('STYLE1', { textStyle, buttonStyle: buttonStyleSettings.make() });
  expect([button.style.color, label.style.color, label.style.fontSize]).toEqual(['#ffffff', '#112233', '20px']);
});
