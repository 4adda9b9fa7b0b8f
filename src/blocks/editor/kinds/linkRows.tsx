import { observer } from 'mobx-react-lite';
import { LinkName } from '../../../editor_kit/links/LinkName';
import { LinkTargetPicker, useChoice } from '../../../editor_kit/links/LinkTargetPicker';
import type { LinkType } from '../../../editor_kit/links/linkTypes';
import { fromDesign, fromList, type TargetName } from '../../../editor_kit/links/targets';
import { targetText } from '../../../editor_kit/links/targetText';
import { useTargetName } from '../../../editor_kit/links/useTargetName';
import { PageTile } from '../../../editor_kit/PageTile';
import type { PanelRow, Unset } from '../../../editor_kit/Panel';
import { terms } from '../../../editor_kit/pickers/pickerKinds';
import { unsetIn } from '../../../editor_kit/untypedRow';
import type { Block } from '../../../model/block';
import { wordPressPlatforms } from '../../../model/site';
import { useViews } from '../../../toolkit/navigation/useViews';

// The shop's app reads which posts or products a block shows from the `type` of its link.
const postLinks: readonly LinkType<Block>[] = [
  {
    type: 'category',
    label: 'Post Categories',
    icon: 'category',
    targets: fromList(terms('category', 'Post Categories')),
    keepsTitle: true,
  },
  {
    type: 'post_tag',
    label: 'Post Tag',
    icon: 'sell_outlined',
    targets: fromList(terms('post_tag', 'Post Tags')),
    keepsTitle: true,
  },
  { type: 'new_post', label: 'New Post', icon: 'article_outlined' },
];

const productLinks: readonly LinkType<Block>[] = [
  {
    type: 'product_cat',
    label: 'Category',
    icon: 'category',
    targets: fromDesign('categories'),
  },
  {
    type: 'product_tag',
    label: 'Product Tag',
    icon: 'sell_outlined',
    platforms: wordPressPlatforms,
    targets: fromList(terms('product_tag', 'Product Tags')),
    keepsNew: true,
  },
  { type: 'onSale', label: 'On Sale', icon: 'schedule', givesTitle: 'On Sale' },
  { type: 'featured', label: 'Featured', icon: 'star_border', givesTitle: 'Featured' },
  { type: 'newArrivals', label: 'New Arrivals', icon: 'beenhere', givesTitle: 'New Arrivals' },
  { type: 'bestSelling', label: 'Best Selling', icon: 'verified', givesTitle: 'Best Selling' },
  { type: 'wishList', label: 'WishList', icon: 'favorite_border', givesTitle: 'Wishlist' },
];

/** Removes the link of a block. A title that came from the link goes, too: both are as in a new block. */
const unsetLink = (titleOfLink?: TargetName): Unset<Block> => ({
  when: ({ linkType }) => linkType !== '',
  to: ({ title }) => ({ linkType: '', linkId: 0, title: title && title === titleOfLink ? 'New' : title }),
});

interface BlockLinkTileProps {
  block: Block;
  links: readonly LinkType<Block>[];
  /** Says in plain words what the row is for. */
  question: string;
}

/** Shows what a block links to, and lets the owner change it. */
const BlockLinkTile = observer(function BlockLinkTile({ question, block, links }: BlockLinkTileProps) {
  const { open } = useViews();
  const { linkType: type, linkId } = block;
  const current = links.find((link) => link.type === type);
  const target = useTargetName(current?.targets, String(linkId));
  return (
    <PageTile
      label="Link"
      value={
        <>
          {question} {type ? <LinkName links={links} type={type} id={String(linkId)} /> : 'The newest'}
        </>
      }
      action={unsetIn(block, unsetLink(current?.givesTitle ?? (current?.keepsTitle ? null : target)))}
      onPress={() => open(<LinkTargetPicker item={block} links={links} />)}
    />
  );
});

const linkRow = (question: string, links: readonly LinkType<Block>[]): PanelRow<Block> => ({
  control: 'custom',
  draw: (block) => <BlockLinkTile question={question} block={block} links={links} />,
});

export const postLink = linkRow('Which posts?', postLinks);
export const productLink = linkRow('Which products?', productLinks);

interface ParentTileProps {
  block: Block;
  parents: LinkType<Block>;
  /** What the block shows without a parent. */
  all: string;
}

/** Chooses the category or brand whose subcategories the block shows. */
const ParentTile = observer(function ParentTile({ block, parents, all }: ParentTileProps) {
  const id = block.linkId === 0 ? '' : String(block.linkId);
  const parent = useTargetName(parents.targets, id);
  const choose = useChoice(block, parents, parent);
  return (
    <PageTile
      label={parents.label}
      value={id ? targetText(parent) : all}
      action={unsetIn(block, unsetLink(parent))}
      onPress={() => choose(parents)}
    />
  );
});

const parentRow = (all: string, parents: LinkType<Block>): PanelRow<Block> => ({
  control: 'custom',
  draw: (block) => <ParentTile block={block} parents={parents} all={all} />,
});

export const parentCategory = parentRow('All main categories', {
  type: 'Category',
  label: 'Parent category',
  icon: 'category',
  targets: fromDesign('categories'),
});
export const parentBrand = parentRow('All main brands', {
  type: 'brand',
  label: 'Parent brand',
  icon: 'verified',
  targets: fromDesign('brands'),
});
