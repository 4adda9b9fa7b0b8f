import { appSettings } from './appSettings';
import { block } from './block';
import { allChecked, checked, type Field, list, number, orBlank, text, under } from './fields';
import { product } from './product';
import { type RecordOf, record } from './record';
import { firebaseSettings } from './shopSettings';
import { category, customer, infoLink, post, store } from './storeData';
import { designTheme } from './theme/designTheme';

const pixels: Field<number> = {
  ...number(0),
  read: (stored) => number(0).read(text('0').read(stored).replaceAll('px', '')),
};

const typographyStyle = record('TypographyStyle', {
  ...allChecked(orBlank(text()), 'font-family', 'font-weight'),
  ...allChecked(orBlank(pixels), 'font-size', 'line-height'),
  ...allChecked(orBlank(number(0)), 'letter-spacing', 'word-spacing'),
});

const typography = record(
  'TypographySettings',
  allChecked(
    typographyStyle,
    ...(['body_text_1', 'body_text_2', 'subtitle_1', 'subtitle_2', 'headline_1', 'headline_2', 'headline_3'] as const),
    ...(['headline_4', 'headline_5', 'headline_6', 'caption', 'overline', 'button'] as const),
  ),
);

/** What a site answers when its design is loaded: the design itself, and the shop's data that the previews show. */
export const storeBootstrap = record('StoreBootstrap', {
  blocks: under('lumeno_blocks', orBlank(list(block))),
  settings: under('lumeno_settings', orBlank(appSettings)),
  theme: under('lumeno_theme', orBlank(designTheme)),
  recentProducts: list(product),
  categories: list(category),
  stores: list(store),
  user: orBlank(customer),
  brands: list(category),
  posts: list(post),
  informations: list(infoLink),
  typography: checked(typography),
  firebaseSettings: orBlank(firebaseSettings),
});
export interface StoreBootstrap extends RecordOf<typeof storeBootstrap> {}
