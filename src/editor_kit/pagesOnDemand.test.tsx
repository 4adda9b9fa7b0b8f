// @vitest-environment happy-dom
import { act, type ReactElement } from 'react';
import { expect, test } from 'vitest';
import { Button } from '../toolkit/controls/Button';
import { Page } from '../toolkit/navigation/Page';
import { useViews } from '../toolkit/navigation/useViews';
import { show, tap } from './testScreen';

function Opener({ name, page }: { name: string; page: ReactElement | Promise<ReactElement> }) {
  const { open } = useViews();
  return <Button onPress={() => void open(page)}>{name}</Button>;
}

test.each([
  ['opens', [], true],
  ['stays away once the owner has gone back', ['Back'], false],
])('a page whose code comes late %s', async (_what, taps, isOpen) => {
  let arrive = (_page: ReactElement) => {};
  const late = new Promise<ReactElement>((resolve) => {
    arrive = resolve;
  });
  const shop = (
    <Page title="Shop">
      <Opener name="Sale" page={late} />
    </Page>
  );
  await show(<Opener name="Shop" page={shop} />);
  for (const name of ['Shop', 'Sale', ...taps]) await tap(name);
  await act(async () => arrive(<Page title="Sale">Half price</Page>));
  expect(document.body.textContent.includes('Half price')).toBe(isOpen);
});
