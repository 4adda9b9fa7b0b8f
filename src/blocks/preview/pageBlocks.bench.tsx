import { observable } from 'mobx';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import type { App } from '../../api/App';
import { AppContext } from '../../app_context/useApp';
import { AppModel } from '../../model/AppModel';
import { type Block, type BlockType, blockTypes, newBlock } from '../../model/block';
import { boxInsets } from '../../model/boxInsets';
import { newMenuItem } from '../../model/menuItem';
import { product, productImage } from '../../model/product';
import { category, post, store } from '../../model/storeData';
import { DevicePreview } from '../../toolkit/device/DevicePreview';
import { type SimulatedDevice, simulatedDevices } from '../../toolkit/device/simulatedDevices';
import { MaxStripWidthContext } from '../../toolkit/layouts/useNearColumns';
import { Page } from '../../toolkit/navigation/Page';
import { baselineTheme } from '../../toolkit/theme/baselineTheme';
import { ThemeScope } from '../../toolkit/theme/ThemeScope';
import { PageBlocks } from './PageBlocks';
import { loadPreviews } from './previewFamilies';

/** A single pixel, because the figures shouldn't include the time for decoding pictures. */
const picture = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';
const ten = <Item,>(make: (image: string, index: number) => Item) =>
  Array.from({ length: 10 }, (_, index) => make(picture, index));

const categoriesUnder = (parent: number, count: number) =>
  Array.from({ length: count }, (_, index) =>
    category.make({ id: parent + index + 1, parent, name: `Lamps &amp; Light ${index}`, image: picture }),
  );
const MANY = 2000;

const model = new AppModel();
Object.assign(model.shopData, {
  categories: [...categoriesUnder(0, 10), ...categoriesUnder(MANY, MANY)],
  brands: categoriesUnder(0, 10),
  stores: ten((icon, id) => store.make({ id, name: `Store ${id}`, icon, banner: icon, average_rating: 4 })),
  posts: ten((image, id) => post.make({ id, image, title: 'A new lamp', excerpt: '<p>It shines &hellip;</p>' })),
  recentProducts: ten((src, index) =>
    product.make({
      name: `Reading Lamp &#8211; No. ${index}`,
      description: '<p>It shines where you read.</p>',
      images: [productImage.make({ src })],
      on_sale: index % 2 === 0,
      average_rating: 4,
      rating_count: 12,
      formattedPrice: '<span class="amount"><bdi>20,00&nbsp;<span>&euro;</span></bdi></span>',
      formattedSalePrice: '<span class="amount"><bdi>15,00&nbsp;<span>&euro;</span></bdi></span>',
    }),
  ),
});

/** A block with the sizes that the editor gives to new ones. */
const sampleBlock = (blockType: BlockType, values: Parameters<typeof newBlock>[0] = {}) =>
  newBlock({
    blockType,
    title: 'Summer',
    childWidth: 180,
    childHeight: /^product/.test(blockType) ? 330 : 200,
    blockPadding: boxInsets.make({ top: 10, bottom: 10 }),
    children: ten((image) => newMenuItem({ title: 'New', image: /video/i.test(blockType) ? '' : image })).slice(0, 4),
    ...values,
  });

/** A page on which all types of blocks take turns. */
const homePage = (count: number) =>
  Array.from({ length: count }, (_, index) => sampleBlock(blockTypes[index % blockTypes.length]!));

async function drawPhone(phone: HTMLElement, blocks: readonly Block[]) {
  await loadPreviews(blocks);
  phone.style.cssText = 'width: 400px; height: 700px; overflow: auto';
  createRoot(phone).render(
    <AppContext value={{ model } as App}>
      <ThemeScope theme={baselineTheme('light', true)}>
        <MaxStripWidthContext value={400}>
          <PageBlocks blocks={blocks} />
        </MaxStripWidthContext>
      </ThemeScope>
    </AppContext>,
  );
  while (!phone.querySelector('.block-place > *')) await new Promise(requestAnimationFrame);
}

/** Measures a change to a page of `count` blocks, after the page was scrolled to its end once. */
function changed(count: number, change: (blocks: Block[]) => void) {
  let page: HTMLElement;
  const blocks = observable.array(homePage(count), { deep: false });
  return {
    budget: '16 ms',
    /** Waits until the last block is drawn, because the place of a new block must not stay empty for a frame. */
    async round() {
      flushSync(() => change(blocks));
      page.scrollTop = page.scrollHeight;
      while (!page.querySelector('.blocks-section:last-child > .block-place:last-child > *')) {
        await new Promise(requestAnimationFrame);
      }
    },
    async stage(phone: HTMLElement) {
      page = phone;
      await drawPhone(phone, blocks);
      // Leaves room for the floating button, as the real page does.
      phone.style.paddingBottom = '88px';
      do {
        await new Promise(requestAnimationFrame);
        phone.scrollTop += 700;
      } while (phone.scrollTop < phone.scrollHeight - phone.clientHeight - 1);
    },
  };
}

function scrolled(blocks: readonly Block[], slowdown?: number) {
  return {
    slowdown,
    stage: (phone: HTMLElement) => drawPhone(phone, blocks),
    scrolled: (phone: HTMLElement) => phone,
    budget: '5 % late',
  };
}

/** Draws a list of small phones, like the list of ready-made pages. Each phone begins with other blocks. */
async function drawSmallPhones(list: HTMLElement, device = simulatedDevices[1]!) {
  const blocks = homePage(4 * blockTypes.length);
  await loadPreviews(blocks);
  list.style.cssText = 'width: 400px; height: 800px; overflow: auto';
  const theme = baselineTheme('light', true);
  const root = createRoot(list);
  const draw = (device: SimulatedDevice) =>
    root.render(
      <AppContext value={{ model } as App}>
        <ThemeScope theme={theme}>
          <div style={{ display: 'grid', gridTemplateColumns: '1fr 1fr', gap: 16, padding: 16 }}>
            {Array.from({ length: 60 }, (_, index) => (
              <DevicePreview key={index} name={`Design ${index + 1}`} device={device} theme={theme}>
                <Page appBar={null}>
                  <PageBlocks blocks={blocks.slice(2 * index, 2 * index + 10)} />
                </Page>
              </DevicePreview>
            ))}
          </div>
        </ThemeScope>
      </AppContext>,
    );
  draw(device);
  await untilDrawn(list);
  return draw;
}

const isInView = (element: Element) => {
  const { top, bottom } = element.getBoundingClientRect();
  return bottom > 0 && top < 800;
};

async function untilDrawn(list: HTMLElement) {
  const isDrawn = () => {
    const screens = [...list.querySelectorAll('.device-screen')].filter(isInView);
    return screens.length > 0 && screens.every((screen) => screen.querySelector('.block-place > *'));
  };
  do await new Promise(requestAnimationFrame);
  while (!isDrawn());
}

function anotherDevice(slowdown?: number) {
  let list: HTMLElement;
  let draw: Awaited<ReturnType<typeof drawSmallPhones>>;
  let index = 0;
  return {
    slowdown,
    budget: '500 ms',
    async stage(element: HTMLElement) {
      list = element;
      draw = await drawSmallPhones(list);
    },
    async round() {
      flushSync(() => draw(simulatedDevices[++index % 4]!));
      await untilDrawn(list);
    },
  };
}

const smallPhones = (slowdown?: number) => ({
  slowdown,
  stage: drawSmallPhones as (list: HTMLElement) => Promise<unknown>,
  scrolled: (list: HTMLElement) => list,
  budget: '5 % late',
});

const long = sampleBlock('categoryGrid', { linkId: MANY, maxCrossAxisExtent: 150 });

export default {
  ...Object.fromEntries(
    [10, 100, 1000].flatMap((count) => [
      [
        `a letter typed into a title, ${count} blocks`,
        changed(count, (blocks) => {
          blocks.at(-1)!.title += 'a';
        }),
      ],
      [`a block added to ${count}`, changed(count, (blocks) => blocks.push(sampleBlock('bannerGrid')))],
    ]),
  ),
  '1,000 blocks scrolled': scrolled(homePage(1000)),
  '1,000 blocks scrolled, a quarter of the processor’s speed': scrolled(homePage(1000), 4),
  '5,000 blocks scrolled, a quarter of the processor’s speed': scrolled(homePage(5000), 4),
  'a grid of 2,000 categories scrolled, a quarter of the processor’s speed': scrolled([long], 4),
  '60 small phones scrolled': smallPhones(),
  '60 small phones scrolled, a quarter of the processor’s speed': smallPhones(4),
  'another device for 60 small phones': anotherDevice(),
  'another device for 60 small phones, a quarter of the processor’s speed': anotherDevice(4),
  ...Object.fromEntries(
    blockTypes.map((type) => [
      `100 × ${type} scrolled, a quarter of the processor’s speed`,
      scrolled(
        Array.from({ length: 100 }, () => sampleBlock(type)),
        4,
      ),
    ]),
  ),
};
