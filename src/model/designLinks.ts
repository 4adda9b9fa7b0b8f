import type { Block } from './block';
import { kindOfBlock } from './kindOfBlock';
import type { MenuGroup, MenuItem } from './menuItem';

/** A link in a design: a menu item that opens a category, for example, or a block that shows the products in one. */
export interface DesignLink {
  /** The item's own link, or a block's with the `linkType` that menu items use: "category" for "product_cat". */
  link: Pick<MenuItem, 'title' | 'linkType' | 'linkId'> & Partial<Pick<MenuItem, 'leading'>>;
  /** What messages to the owner call the linking item or block. */
  name: string;
  /** True for a menu item, whose title names the link's target. The title of a block is only a heading. */
  isNamedAfterTarget: boolean;
  /**
   * Removes the linking item from the design, together with a block or group that it leaves empty. Missing for what says
   * something without its link, too.
   */
  leaveOut?: () => void;
}

/** The links of the items that a block or group holds. Items without a title go by their place in the holder's `name`. */
const linksOfItems = <Holder>(items: MenuItem[], holder: Holder, holders: Holder[], name = ''): DesignLink[] =>
  items.map((link, index) => ({
    link,
    name: link.title || (items.length > 1 ? `item ${index + 1} of ${name}` : name),
    isNamedAfterTarget: true,
    leaveOut() {
      items.splice(items.indexOf(link), 1);
      if (items.length === 0) holders.splice(holders.indexOf(holder), 1);
    },
  }));

/** The `linkType` of a block, and the one that menu items use for the same target. */
const wordsOfItems: Record<string, string> = {
  product_cat: 'category',
  product_tag: 'product_tag',
  category: 'post_category',
  post_tag: 'post_tag',
};

const typeOfShown = ({ blockType, linkType, linkId }: Block): string | undefined => {
  const [kind] = /^(product|post|category|brand)/.exec(blockType ?? '') ?? [];
  // A block of categories or brands shows the children of the one in `linkId`.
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
      // A block without a link shows goods from the whole shop.
      if (id === '0') block.linkType = '';
    },
  };
  return [{ link, name, isNamedAfterTarget: false }];
}

const typesOfTexts: readonly Block['blockType'][] = ['textList', 'htmlList', 'animatedText'];

export const linksOfBlocks = (blocks: Block[]): DesignLink[] =>
  blocks.flatMap((block) => {
    const name = block.title || kindOfBlock(block);
    const items = linksOfItems(block.children, block, blocks, name);
    const isOfTexts = typesOfTexts.includes(block.blockType);
    return [...shownBy(block, name), ...(isOfTexts ? items.map(({ leaveOut: _, ...text }) => text) : items)];
  });

export const linksOfGroups = (groups: MenuGroup[]): DesignLink[] =>
  groups.flatMap((group) => linksOfItems(group.menuItems, group, groups));
