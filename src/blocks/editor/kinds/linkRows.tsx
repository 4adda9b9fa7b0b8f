import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import type { EditorIconName } from '../../../catalogues/icons/editorIcons';
import { LinkName } from '../../../editor_kit/links/LinkName';
import { LinkRow } from '../../../editor_kit/links/LinkRow';
import { fromDesign, fromList, type LinkTargets } from '../../../editor_kit/links/targets';
import { titleForLink } from '../../../editor_kit/links/titleForLink';
import { useTargetName } from '../../../editor_kit/links/useTargetName';
import type { PageRow, Unset } from '../../../editor_kit/Panel';
import { terms } from '../../../editor_kit/pickers/pickerKinds';
import type { Block } from '../../../model/block';
import { type Platform, wordPressPlatforms } from '../../../model/site';
import { Page } from '../../../toolkit/navigation/Page';
import { useViews } from '../../../toolkit/navigation/useViews';

/** One way to say which posts or products a block shows. The design stores `type`, and the shop's app reads it. */
interface BlockLink {
  type: string;
  label: string;
  icon: EditorIconName;
  /** The platforms that can list the link's targets. Default: all. */
  platforms?: readonly Platform[];
  targets?: LinkTargets;
  /** The block's title once the owner has chosen a target. A title that the owner has typed stays. */
  titleFor?: (target: string) => string;
  /** Leaves a new block without a title of its own. */
  keepsNew?: boolean;
}

const postLinks: readonly BlockLink[] = [
  {
    type: 'category',
    label: 'Post Categories',
    icon: 'category',
    targets: fromList(terms('category', 'Post Categories')),
  },
  { type: 'post_tag', label: 'Post Tag', icon: 'sell_outlined', targets: fromList(terms('post_tag', 'Post Tags')) },
  { type: 'new_post', label: 'New Post', icon: 'article_outlined' },
];

const productLinks: readonly BlockLink[] = [
  {
    type: 'product_cat',
    label: 'Category',
    icon: 'category',
    targets: fromDesign('categories'),
    titleFor: (category) => category,
  },
  {
    type: 'product_tag',
    label: 'Product Tag',
    icon: 'sell_outlined',
    platforms: wordPressPlatforms,
    targets: fromList(terms('product_tag', 'Product Tags')),
    titleFor: (tag) => tag,
    keepsNew: true,
  },
  { type: 'onSale', label: 'On Sale', icon: 'schedule', titleFor: () => 'On Sale' },
  { type: 'featured', label: 'Featured', icon: 'star_border', titleFor: () => 'Featured' },
  { type: 'newArrivals', label: 'New Arrivals', icon: 'beenhere', titleFor: () => 'New Arrivals' },
  { type: 'bestSelling', label: 'Best Selling', icon: 'verified', titleFor: () => 'Best Selling' },
  { type: 'wishList', label: 'WishList', icon: 'favorite_border', titleFor: () => 'Wishlist' },
];

interface BlockLinksProps {
  block: Block;
  links: readonly BlockLink[];
}

const BlockLinkChooser = observer(function BlockLinkChooser({ block, links }: BlockLinksProps) {
  const views = useViews();
  const platform = useAppModel().currentSite.site.type;
  const offered = links.filter(({ platforms }) => platforms?.includes(platform) ?? true);
  const current = links.find(({ type }) => type === block.linkType);
  const currentTarget = useTargetName(current?.targets, String(block.linkId));
  const choose = async ({ type, targets, titleFor, keepsNew }: BlockLink) => {
    const target = await targets?.pick(views, type === block.linkType ? String(block.linkId) : '');
    if (targets && !target) return;
    runInAction(() => {
      block.linkType = type;
      if (target) block.linkId = Number(target.id);
      if (!titleFor || (keepsNew && ['', 'New'].includes(block.title))) return;
      block.title = titleForLink(
        block.title,
        current?.titleFor?.(currentTarget ?? '') ?? '',
        titleFor(target?.name ?? ''),
      );
    });
    views.close();
  };
  return (
    <Page isNarrow title="Link">
      {offered.map((link) => (
        <LinkRow
          key={link.type}
          {...link}
          isCurrent={link === current}
          target={currentTarget}
          onPress={() => choose(link)}
        />
      ))}
    </Page>
  );
});

/** Removes the link of a block, as in new blocks. */
export const unsetBlockLink: Unset<Block> = {
  when: ({ linkType }) => linkType !== '',
  to: () => ({ linkType: '', linkId: 0 }),
};

/** A row that shows what a block links to, and lets the owner change it. `question` says in plain words what it is for. */
const linkRow = (question: string, links: readonly BlockLink[]): PageRow<Block> => ({
  control: 'page',
  label: 'Link',
  value: ({ linkType, linkId }) => (
    <>
      {question} {linkType ? <LinkName links={links} type={linkType} id={String(linkId)} /> : 'The newest'}
    </>
  ),
  open: (block, { open }) => open(<BlockLinkChooser block={block} links={links} />),
  unset: unsetBlockLink,
});

export const postLink = linkRow('Which posts?', postLinks);
export const productLink = linkRow('Which products?', productLinks);
