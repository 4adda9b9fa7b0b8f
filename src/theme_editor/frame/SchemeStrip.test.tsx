// @vitest-environment happy-dom
import { act, Profiler } from 'react';
import { expect, test, vi } from 'vitest';
import { control, show, tap } from '../../editor_kit/testScreen';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { SchemeStrip } from './SchemeStrip';

test.each([
  { isVertical: false, compactMode: true, opened: 40 * 52.2, moved: 3 * 52.2 },
  { isVertical: true, compactMode: false, opened: 40 * 67.2, moved: 3 * 67.2 },
])(
  'the strip follows a choice made elsewhere and stays at a tap: %o',
  async ({ isVertical, compactMode, opened, moved }) => {
    const themeStore = new ThemeSettingsStore();
    themeStore.set('compactMode', compactMode);
    const store = new ThemeSettingsStore();
    await show(<SchemeStrip store={store} isVertical={isVertical} />, { themeStore });
    const strip = control<HTMLElement>('Color schemes', '[role=toolbar]');
    const place = () => (isVertical ? strip.scrollTop : strip.scrollLeft);
    expect(place()).toBeCloseTo(opened);

    await tap('Set to color scheme Customizable');
    expect(store.schemeIndex).toBe(55);
    expect(place()).toBeCloseTo(opened);

    await act(async () => store.set('schemeIndex', 3));
    expect(place()).toBeCloseTo(moved);
  },
);

test('a setting draws only the buttons anew whose colours it changes', async () => {
  const store = new ThemeSettingsStore();
  const draw = vi.fn();
  await show(
    <Profiler id="strip" onRender={draw}>
      <SchemeStrip store={store} />
    </Profiler>,
  );
  draw.mockClear();
  await act(async () => store.setAll({ blendLevel: 30, defaultRadius: 4, darkMethodLevel: 40 }));
  expect(draw).not.toHaveBeenCalled();

  const pictureOf = (name: string) => control(`Set to color scheme ${name}`).innerHTML;
  const [own, given] = [pictureOf('Customizable'), pictureOf('Example Midnight')];
  await act(async () => store.set('primaryLight', 0xff123456));
  expect(pictureOf('Customizable')).not.toBe(own);
  expect(pictureOf('Example Midnight')).toBe(given);
});

test('the arrow keys go from scheme to scheme, and choose none', async () => {
  const store = new ThemeSettingsStore();
  store.set('schemeIndex', 1);
  await show(<SchemeStrip store={store} />);
  const press = (key: string) =>
    act(async () => document.activeElement!.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true })));
  await act(async () => control('Set to color scheme Example Greens').focus());
  await press('ArrowLeft');
  await press('ArrowLeft');
  expect(document.activeElement).toBe(control('Set to color scheme Example Midnight'));
  expect(store.schemeIndex).toBe(1);
});
