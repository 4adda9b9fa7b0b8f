import { block } from './block';
import { carouselSettings } from './carouselSettings';
import { documentKinds } from './documents/documentKinds';
import { SavedDocument } from './documents/SavedDocument';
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
const loaded = new SavedDocument(documentKinds.homePage);
loaded.receive(json, 0);
loaded.content[0]!.title += '.';
loaded.detectChanges();
const draft = loaded.draft!;

export default {
  'read a design of 1,000 blocks': {
    round: () => blocks.read(JSON.parse(text)),
    baseline: () => JSON.parse(text),
    budget: '3 × JSON.parse',
  },
  'write a design of 1,000 blocks': {
    round: () => jsonText(blocks.write(blocks.read(json)) ?? null),
    baseline: () => JSON.stringify(json),
  },
  'receive a home page of 1,000 blocks': {
    round: () => new SavedDocument(documentKinds.homePage).receive(json, 0),
    baseline: () => JSON.parse(text),
  },
  'receive it with a draft of an earlier time': {
    round: () => {
      const page = new SavedDocument(documentKinds.homePage);
      page.receive(json, 0);
      page.restoreDraft(draft);
    },
    baseline: () => JSON.parse(text),
  },
  'notice a change in it': {
    round: () => {
      loaded.content[500]!.title += '.';
      loaded.detectChanges();
    },
    budget: 'within a frame',
  },
  'write its draft': {
    round: () => {
      loaded.content[500]!.title += '.';
      loaded.detectChanges();
      return loaded.draft;
    },
    budget: 'within a frame',
  },
};
