// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { PanelRows } from '../../../editor_kit/PanelRows';
import { show, tap } from '../../../editor_kit/testScreen';
import { block } from '../../../model/block';
import { carouselSettings } from '../../../model/carouselSettings';
import { animatedTextSettings } from './animatedTextSettings';

const [blue, red] = [0xff2196f3, 0xfff44336];

test.each([
  ['OK', red],
  ['Cancel', blue],
])('after "%s", one of the colors that run through a text is %i', async (end, expected) => {
  const blockSettings = carouselSettings.make({ colorizeColors: [blue] });
  const edited = block.make({ blockType: 'animatedText', blockSettings });
  await show(<PanelRows panel={animatedTextSettings} record={edited} />);
  for (const name of ['Colors', 'Color', 'Red', end]) await tap(name);
  expect(blockSettings.colorizeColors).toEqual([expected]);
});
