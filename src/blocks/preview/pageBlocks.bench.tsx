import { observable } from 'mobx';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { type Block, newBlock } from '../../model/block';
import { newMenuItem } from '../../model/menuItem';
import { baselineTheme } from '../../toolkit/theme/baselineTheme';
import { ThemeScope } from '../../toolkit/theme/ThemeScope';
import { PageBlocks } from './PageBlocks';

const bannerBlock = () =>
  newBlock({ title: 'Banners', maxCrossAxisExtent: 150, children: Array.from({ length: 4 }, newMenuItem) });

/** A phone with a home page of so many blocks, as long as it is when its owner has seen all of it. */
function bench(count: number, change: (blocks: Block[]) => void) {
  let page: HTMLElement;
  const blocks = observable.array(Array.from({ length: count }, bannerBlock), { deep: false });
  return {
    budget: '16 ms',
    round: () => {
      flushSync(() => change(blocks));
      page.scrollTop = page.scrollHeight;
    },
    async stage(phone: HTMLElement) {
      page = phone;
      phone.style.cssText = 'width: 400px; height: 700px; overflow: auto';
      createRoot(phone).render(
        <ThemeScope theme={baselineTheme('light', true)}>
          <PageBlocks blocks={blocks} />
        </ThemeScope>,
      );
      do {
        await new Promise(requestAnimationFrame);
        phone.scrollTop += 700;
      } while (!phone.querySelector('.blocks-section:last-child > :last-child .block-header'));
      phone.scrollTop = phone.scrollHeight;
    },
  };
}

export default Object.fromEntries(
  [10, 100, 1000].flatMap((count) => [
    [
      `a letter typed into a title, ${count} blocks`,
      bench(count, (blocks) => {
        blocks.at(-1)!.title += 'a';
      }),
    ],
    [`a block added to ${count}`, bench(count, (blocks) => blocks.push(bannerBlock()))],
  ]),
);
