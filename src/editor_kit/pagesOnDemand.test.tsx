// @vitest-environment happy-dom
import { act, type ReactElement, useContext } from 'react';
import { expect, test } from 'vitest';
import { Button } from '../toolkit/controls/Button';
import { Page } from '../toolkit/navigation/Page';
import { StackContext, useViews } from '../toolkit/navigation/useViews';
import { show, tap } from './testScreen';

function Opener({ name, page }: { name: string; page: ReactElement | Promise<ReactElement> }) {
  const { open } = useViews();
  return <Button onPress={() => void open(page)}>{name}</Button>;
}

/** Makes room for its page, as the tabs of the first screen do. */
function Tab() {
  const stack = useContext(StackContext);
  return <Button onPress={() => stack!.clearAbove(null)}>Theme</Button>;
}

test.each([
  ['opens', ['Shop', 'Sale'], true],
  ['stays away once the owner has gone back', ['Shop', 'Sale', 'Back'], false],
  ['stays away once the owner has chosen another tab', ['Last days', 'Theme'], false],
  ['stays away once the owner has opened another page', ['Last days', 'Shop'], false],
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
  await show(
    <>
      <Opener name="Shop" page={shop} />
      <Opener name="Last days" page={late} />
      <Tab />
    </>,
  );
  for (const name of taps) await tap(name);
  await act(async () => arrive(<Page title="Sale">Half price</Page>));
  expect(document.body.textContent.includes('Half price')).toBe(isOpen);
});
