// @vitest-environment happy-dom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { TapTarget } from './TapTarget';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test.each([
  ['a tap', 3, 1],
  ['a drag', 30, 0],
])('%s is known even if what it touches is drawn anew, so that no click follows', async (_what, way, taps) => {
  const onTap = vi.fn();
  const root = createRoot(document.body);
  const draw = (picture: string) =>
    act(async () =>
      root.render(
        <TapTarget label="Banner" onTap={onTap}>
          <img key={picture} alt={picture} />
        </TapTarget>,
      ),
    );
  const point = (type: string, clientX: number) =>
    act(async () => {
      const place = { bubbles: true, pointerId: 1, pointerType: 'touch', width: 20, height: 20, clientX, clientY: 50 };
      document.querySelector('img')!.dispatchEvent(new PointerEvent(type, place));
    });
  await draw('One');
  const target = document.querySelector('.tap-target')!;
  target.getBoundingClientRect = () => new DOMRect(0, 0, 400, 200);
  await point('pointerdown', 100);
  await draw('Two');
  await point('pointerup', 100 + way);
  await act(() => new Promise((done) => setTimeout(done, 150)));
  expect(onTap).toHaveBeenCalledTimes(taps);
  await act(async () => root.unmount());
});
