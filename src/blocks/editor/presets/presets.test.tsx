// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { show, tap } from '../../../editor_kit/testScreen';
import type { Block } from '../../../model/block';
import { Button } from '../../../toolkit/controls/Button';
import { useViews } from '../../../toolkit/navigation/useViews';
import { BannerPresetChooser } from './BannerPresetChooser';

const chosen: (Block | undefined)[] = [];
function Opener() {
  const { open } = useViews();
  return <Button onPress={async () => chosen.push(await open<Block>(<BannerPresetChooser />))}>Presets</Button>;
}

test('each choice is a block of its own, and leaves the preset as it was', async () => {
  await show(<Opener />);
  for (const name of ['Presets', 'SELECT', 'Presets', 'Back']) await tap(name);
  Object.assign(chosen[0]!, { title: 'Ours', childHeight: 10 });
  chosen[0]!.children.pop();
  for (const name of ['Presets', 'Shuffle', 'SELECT']) await tap(name);
  const [first, none, second] = chosen;
  expect(none).toBeUndefined();
  expect(first).toMatchObject({ style: 'STYLE1', title: 'Ours', children: { length: 2 } });
  expect(second).toMatchObject({ title: 'Banners', childHeight: 300, children: { length: 3 } });
  // The third style looks like the first with three banners.
  expect(second!.style).toBe('STYLE2');
});
