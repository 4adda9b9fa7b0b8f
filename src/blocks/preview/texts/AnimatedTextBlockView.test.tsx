// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { show } from '../../../editor_kit/testScreen';
import { block } from '../../../model/block';
import { carouselSettings } from '../../../model/carouselSettings';
import { newMenuItem } from '../../../model/menuItem';
import { AnimatedTextBlockView } from './AnimatedTextBlockView';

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
  await show(<AnimatedTextBlockView block={block.make({ blockType: 'animatedText', children, blockSettings })} />);
  const seen: string[] = [];
  for (let turn = 0; turn < 7; turn++) {
    seen.push(document.querySelector('.animated-text-letters')!.textContent);
    // It appears, stays and goes.
    for (let step = 0; step < 3; step++) await pass();
  }
  expect(seen.join(' ')).toBe(expected);
});
