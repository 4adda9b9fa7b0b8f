import { expect, test } from 'vitest';
import { block } from './block';
import { carouselSettings } from './carouselSettings';
import { changeWithUndo } from './undo';

test('settings that were replaced come back as they were, also after the new ones were edited', () => {
  const edited = block.make({ blockSettings: carouselSettings.make({ autoplayDelay: 4000 }) });
  const undo = changeWithUndo(() => {
    edited.blockSettings = carouselSettings.make({ autoplayDelay: 7000 });
  });
  edited.blockSettings.control = true;
  expect(undo.isOver!()).toBe(false);
  undo();
  expect(edited.blockSettings).toMatchObject({ autoplayDelay: 4000, control: false });
});
