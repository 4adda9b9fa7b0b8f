// @vitest-environment happy-dom
import { act, useState } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { beforeEach, expect, test, vi } from 'vitest';
import { Slider } from './Slider';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
const frames: FrameRequestCallback[] = [];
vi.stubGlobal('requestAnimationFrame', (frame: FrameRequestCallback) => frames.push(frame));
const nextFrame = () =>
  act(async () => {
    for (const frame of frames.splice(0)) frame(0);
    await new Promise((painted) => setTimeout(painted));
  });

const told = vi.fn();
function Size() {
  const [size, setSize] = useState(0);
  const change = (value: number) => {
    told(value);
    setSize(value);
  };
  return <Slider label="Size" max={10} divisions={10} value={size} onChange={change} />;
}

let root: Root;
const input = () => document.querySelector('input')!;
const dragTo = (...values: number[]) => {
  for (const value of values) {
    act(() => {
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(input(), `${value}`);
      input().dispatchEvent(new Event('input', { bubbles: true }));
    });
    expect(input().value).toBe(`${value}`);
  }
};

beforeEach(async () => {
  frames.length = 0;
  told.mockClear();
  root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(() => root.render(<Size />));
  return () => act(() => root.unmount());
});

test('a thumb is where the finger is, and tells it once a frame', async () => {
  dragTo(1, 2, 3);
  expect(told.mock.calls).toEqual([[1]]);
  await nextFrame();
  dragTo(4, 5);
  await nextFrame();
  await nextFrame();
  expect(told.mock.calls).toEqual([[1], [3], [5]]);
});

test.each([
  ['the finger is lifted', () => act(() => input().dispatchEvent(new Event('pointerup', { bubbles: true })))],
  [
    'the slider goes away',
    () => {
      act(() => root.unmount());
      return nextFrame();
    },
  ],
])('the last value arrives when %s before the next frame', async (_when, end) => {
  dragTo(1, 2, 3);
  await end();
  expect(told.mock.lastCall).toEqual([3]);
});
