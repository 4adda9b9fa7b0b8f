import { block } from './block';
import { carouselSettings } from './carouselSettings';
import { list } from './fields';
import { jsonText } from './json';
import { menuItem } from './menuItem';
import { textStyleSettings } from './textStyles';

const blocks = list(block);
const children = ['Shoes', 'Shirts', 'Coats', 'Hats'].map((title, index) => ({
  title,
  linkId: `${index}`,
  linkType: 'category',
  image: `https://shop.example/images/2025/${title}.jpg`,
}));
const design = Array.from({ length: 1000 }, (_, id) =>
  block.make({
    id,
    title: `Our choice ${id}`,
    blockType: 'bannerGrid',
    children: children.map(menuItem.make),
    textStyle: textStyleSettings.make(),
    blockSettings: carouselSettings.make(),
  }),
);
const text = jsonText(blocks.write(design) ?? null);
const json = JSON.parse(text);
const records = blocks.read(json);

export default {
  'read a design of 1,000 blocks': {
    round: () => blocks.read(JSON.parse(text)),
    baseline: () => JSON.parse(text),
    budget: '3 × JSON.parse',
  },
  'write a design of 1,000 blocks': {
    round: () => jsonText(blocks.write(records) ?? null),
    baseline: () => JSON.stringify(json),
  },
};
