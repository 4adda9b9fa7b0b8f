// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { control, eventually, show, tap } from '../../../editor_kit/testScreen';
import { block } from '../../../model/block';
import { ColorPaletteStrip } from './ColorPaletteStrip';

test('after several palettes, "Undo" leads back to the owner’s own colours', async () => {
  const edited = block.make({ backgroundColor: 0xff123456, titleColor: 0xff654321 });
  await show(<ColorPaletteStrip block={edited} />);
  for (const name of ['Palette 1', 'Palette 2', 'Palette 3']) await tap(name);
  await eventually(() => {
    control('Undo').click();
    expect([edited.backgroundColor, edited.titleColor]).toEqual([0xff123456, 0xff654321]);
  });
});
