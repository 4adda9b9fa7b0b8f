import type { Block } from './block';
import { kindOfBlock } from './kindOfBlock';
import type { MenuGroup, MenuItem } from './menuItem';

/** Something in a design that leads somewhere, or shows what lies there. */
export interface DesignLink {
  /** What a block shows is told in the words that items have for it. */
  link: Pick<MenuItem, 'title' | 'linkType' | 'linkId'> & Partial<Pick<MenuItem, 'leading'>>;
  /** What its owner knows it by. */
  name: string;
  /** Its title says where it leads; that of a block is a heading. */
  isSignpost: boolean;
}

const signpost = (link: MenuItem, name = ''): DesignLink => ({ link, name: link.title || name, isSignpost: true });

/** Products and posts have categories, and blocks other words for them than items. */
const wordsOfItems: Record<string, string> = {
  product_cat: 'category',
  product_tag: 'product_tag',
  category: 'post_category',
  post_tag: 'post_tag',
};

const typeOfShown = ({ blockType, linkType, linkId }: Block): string | undefined => {
  const [kind] = /^(product|post|category|brand)/.exec(blockType ?? '') ?? [];
  // Categories and brands are shown by what they lie in.
  return kind === 'category' || kind === 'brand' ? (linkId ? kind : undefined) : kind && wordsOfItems[linkType];
};

function shownBy(block: Block, name: string): DesignLink[] {
  const linkType = typeOfShown(block);
  if (!linkType) return [];
  const link = {
    get title() {
      return block.title;
    },
    set title(title) {
      block.title = title;
    },
    linkType,
    get linkId() {
      return String(block.linkId);
    },
    set linkId(id) {
      block.linkId = Number(id);
      // Without a place of its own it shows what there is.
      if (id === '0') block.linkType = '';
    },
  };
  return [{ link, name, isSignpost: false }];
}

export const linksOfBlocks = (blocks: readonly Block[]): DesignLink[] =>
  blocks.flatMap((block) => {
    const name = block.title || kindOfBlock(block);
    return [...shownBy(block, name), ...block.children.map((child) => signpost(child, name))];
  });

export const linksOfGroups = (groups: readonly MenuGroup[]): DesignLink[] =>
  groups.flatMap(({ menuItems }) => menuItems.map((item) => signpost(item)));
