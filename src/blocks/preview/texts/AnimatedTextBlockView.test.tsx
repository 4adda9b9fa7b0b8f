// @vitest-environment happy-dom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test } from 'vitest';
import { block } from '../../../model/block';
import { carouselSettings } from '../../../model/carouselSettings';
import { newMenuItem } from '../../../model/menuItem';
import { AnimatedTextBlockView } from './AnimatedTextBlockView';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const pass = () =>
  act(async () =>
    document.querySelector('.animated-text-clock')!.dispatchEvent(new Event('animationend', { bubbles: true })),
  );

test.each([
  ['without end', {}, 'One  Two One  Two One'],
  ['twice', { repeatForever: false, totalRepeatCount: 2 }, 'One  Two One  Two Two'],
])('texts take turns %s', async (_how, settings, expected) => {
  const children = ['One', '', 'Two'].map((description) => newMenuItem({ description }));
  const blockSettings = carouselSettings.make(settings);
  const shown = block.make({ blockType: 'animatedText', children, blockSettings });
  const root = createRoot(document.body);
  await act(async () => root.render(<AnimatedTextBlockView block={shown} />));
  const seen: string[] = [];
  for (let turn = 0; turn < 7; turn++) {
    seen.push(document.querySelector('.animated-text-letters')!.textContent);
    // Each text has three steps: it appears, stays and disappears.
    for (let step = 0; step < 3; step++) await pass();
  }
  await act(async () => root.unmount());
  expect(seen.join(' ')).toBe(expected);
});
