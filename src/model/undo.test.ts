import { expect, test } from 'vitest';
import { block } from './block';
import { carouselSettings } from './carouselSettings';
import { iconStyle, menuItem } from './menuItem';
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

test('an icon’s first style stays whole once it is edited', () => {
  const item = menuItem.make();
  const undo = changeWithUndo(() => {
    item.iconStyle = iconStyle.make({ color: 0xff112233 });
  });
  item.iconStyle!.borderRadius = 10;
  undo();
  expect(item.iconStyle).toMatchObject({ color: 0xff112233, borderRadius: 10 });
});
