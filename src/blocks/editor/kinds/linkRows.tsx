import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import type { EditorIconName } from '../../../catalogues/icons/editorIcons';
import { LinkName } from '../../../editor_kit/links/LinkName';
import { LinkRow } from '../../../editor_kit/links/LinkRow';
import { fromDesign, fromList, type LinkTargets } from '../../../editor_kit/links/targets';
import { titleForLink } from '../../../editor_kit/links/titleForLink';
import { useTargetName } from '../../../editor_kit/links/useTargetName';
import { PageTile } from '../../../editor_kit/PageTile';
import type { PanelRow, Unset } from '../../../editor_kit/Panel';
import { terms } from '../../../editor_kit/pickers/pickerKinds';
import { unsetIn } from '../../../editor_kit/untypedRow';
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

/** Removes the link of a block. A title that came from the link goes, too: both are as in a new block. */
export const unsetBlockLink = (titleOfLink = ''): Unset<Block> => ({
  when: ({ linkType }) => linkType !== '',
  to: ({ title }) => ({ linkType: '', linkId: 0, title: title && title === titleOfLink ? 'New' : title }),
});

interface BlockLinkTileProps extends BlockLinksProps {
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
      action={unsetIn(block, unsetBlockLink(current?.titleFor?.(target ?? '')))}
      onPress={() => open(<BlockLinkChooser block={block} links={links} />)}
    />
  );
});

const linkRow = (question: string, links: readonly BlockLink[]): PanelRow<Block> => ({
  control: 'custom',
  draw: (block) => <BlockLinkTile question={question} block={block} links={links} />,
});

export const postLink = linkRow('Which posts?', postLinks);
export const productLink = linkRow('Which products?', productLinks);
