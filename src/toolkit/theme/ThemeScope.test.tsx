// @vitest-environment happy-dom
import { act } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { beforeEach, expect, test, vi } from 'vitest';
import { AsInApp } from './AsInApp';
import { baselineTheme } from './baselineTheme';
import type { Theme } from './Theme';
import { ThemeScope } from './ThemeScope';
import { useLook } from './useLook';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
const animate = vi.fn();
HTMLElement.prototype.animate = animate;

const light = baselineTheme('light', true);
const withCard = (card: Partial<Theme['components']['card']>): Theme => ({
  ...light,
  components: { ...light.components, card: { ...light.components.card, ...card } },
});

const draw = vi.fn();
function Watcher() {
  draw(useLook().textField.filled);
  return null;
}
const content = <Watcher />;
const show = (root: Root, theme: Theme) => act(() => root.render(<ThemeScope theme={theme}>{content}</ThemeScope>));

let root: Root;
beforeEach(async () => {
  document.body.replaceChildren();
  draw.mockClear();
  animate.mockClear();
  root = createRoot(document.body.appendChild(document.createElement('div')));
  await show(root, light);
});
const scope = () => document.querySelector<HTMLElement>('.theme-scope')!;
const layer = () => document.body.lastElementChild!.firstElementChild as HTMLElement;
/** The corner radius of cards that is set on an element, or else on its parent. */
const radiusIn = (element: HTMLElement) =>
  [element, element.parentElement!].map(({ style }) => style.getPropertyValue('--card-radius')).find(Boolean);

test('overlays open at the end of the document, in the same theme', async () => {
  await show(root, withCard({ radius: 20 }));
  expect(layer().className).toBe('overlay-layer');
  for (const element of [scope(), layer()]) expect(radiusIn(element)).toBe('20px');

  act(() => root.unmount());
  expect(document.querySelector('.overlay-layer')).toBeNull();
});

test('a dragged value writes one property and redraws no component', async () => {
  const write = vi.spyOn(scope().style, 'setProperty');
  await show(root, withCard({ radius: 20 }));
  expect(write.mock.calls.filter(([name]) => name.startsWith('--'))).toEqual([['--card-radius', '20px']]);
  expect(draw).toHaveBeenCalledTimes(1);
});

test('while a size is dragged, samples follow at once and the editor around them when it rests', async () => {
  const edit = (theme: Theme) =>
    act(() =>
      root.render(
        <ThemeScope isEditor theme={theme}>
          {editor}
        </ThemeScope>,
      ),
    );
  const editor = (
    <AsInApp>
      <i />
    </AsInApp>
  );
  /** Of the sample, and of the editor. */
  const radii = () => {
    const own = document
      .querySelector('i')!
      .closest<HTMLElement>('.theme-scope')!
      .style.getPropertyValue('--card-radius');
    return [own || radiusIn(scope()), radiusIn(scope())];
  };
  vi.useFakeTimers();
  await edit(light);
  vi.advanceTimersByTime(1000);
  await edit(withCard({ radius: 20 }));
  expect(radii()).toEqual(['20px', '20px']);
  for (const radius of [21, 22]) {
    await edit(withCard({ radius }));
    expect(radii()).toEqual([`${radius}px`, '20px']);
  }
  // Colors of the page lie behind the samples.
  const { colors } = light;
  await edit({ ...withCard({ radius: 23 }), colors: { ...colors, primary: 0xff112233 } });
  expect(radii()).toEqual(['23px', '23px']);
  await edit({ ...withCard({ radius: 24 }), colors: { ...colors, primary: 0xff112233 } });
  expect(radii()).toEqual(['24px', '23px']);
  await act(() => vi.advanceTimersByTime(1000));
  expect(radii()).toEqual(['24px', '24px']);
  vi.useRealTimers();
});

test('another look leaves nothing of what was dragged before', async () => {
  await show(root, withCard({ radius: 20 }));
  await show(root, baselineTheme('dark', true));
  for (const element of [scope(), layer()]) expect(radiusIn(element)).toBe('12px');
});

test('a flag redraws the components that ask for it', async () => {
  const { components } = light;
  await show(root, { ...light, components: { ...components, textField: { ...components.textField, filled: true } } });
  expect(draw).toHaveBeenLastCalledWith(true);
});

test.each<[string, boolean, Theme]>([
  ['another scheme', true, { ...light, scheme: 'other' }],
  ['the dark', true, baselineTheme('dark', true)],
  ['Material 2', true, baselineTheme('light', false)],
  ['a dragged colour', false, { ...light, colors: { ...light.colors, primary: 0xff112233 } }],
])('%s is animated: %s', async (_what, isAnimated, theme) => {
  await show(root, theme);
  expect(animate).toHaveBeenCalledTimes(isAnimated ? 2 : 0);
});
