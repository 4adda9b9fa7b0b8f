// @vitest-environment happy-dom
import { observable, runInAction } from 'mobx';
import { act } from 'react';
import { expect, test } from 'vitest';
import { control, show } from '../testScreen';
import { SwatchList } from './SwatchList';

test('the mark follows a color that is picked elsewhere in the dialog', async () => {
  const picked = observable({ color: 0xffff0000 });
  const colors = [
    { name: 'Red', color: 0xffff0000 },
    { name: 'Blue', color: 0xff0000ff },
  ];
  const isMarked = () => colors.map(({ name }) => control(name).getAttribute('aria-selected'));
  await show(<SwatchList label="Recent" colors={colors} isChosen={(it) => it === picked.color} onPick={() => {}} />);
  expect(isMarked()).toEqual(['true', 'false']);
  await act(async () => runInAction(() => Object.assign(picked, { color: 0xff0000ff })));
  expect(isMarked()).toEqual(['false', 'true']);
});
