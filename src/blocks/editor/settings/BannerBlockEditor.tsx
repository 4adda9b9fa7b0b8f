import { type ReactNode, useState } from 'react';
import type { Panel } from '../../../editor_kit/Panel';
import type { Block, BlockType } from '../../../model/block';
import { Page } from '../../../toolkit/navigation/Page';
import { TabBar } from '../../../toolkit/navigation/TabBar';
import { TabPager } from '../../../toolkit/navigation/TabPager';
import { Tabs } from '../../../toolkit/navigation/Tabs';
import { childrenRows } from '../children/childrenRows';
import { blockKinds } from '../kinds/blockKinds';
import { panelTabs } from './panelTabs';
import { alignments, colors, elevation, header, margin, padding, sizes, status } from './sharedRows';

/** The types whose content can be set here too. */
const withContent: readonly (BlockType | null)[] = [
  'bannerScroll',
  'bannerGrid',
  'bannerList',
  'bannerSlider',
  'productScroll',
  'productGrid',
  'productList',
  'productSlider',
  'categoryScroll',
  'categoryGrid',
  'categoryList',
  'categorySlider',
];

function contentOf({ blockType }: Block): Panel<Block> {
  if (!blockType || !withContent.includes(blockType)) return [];
  const { children, content = [] } = blockKinds[blockType];
  return [...(children ? childrenRows('Banners', children) : []), ...content];
}

export interface BannerBlockEditorProps {
  block: Block;
  /** The tab that is seen first. */
  tab: number;
  actions?: ReactNode;
}

/** A block's settings with its measures typed as numbers, and the whole window for them. */
export function BannerBlockEditor({ block, tab, actions }: BannerBlockEditorProps) {
  const [selected, setSelected] = useState(tab);
  const [tabs] = useState(() =>
    panelTabs(
      {
        Padding: padding('number'),
        Margin: margin('number'),
        Dimension: [...sizes('number', 300), ...elevation('number')],
        Color: colors,
        Title: [{ control: 'text', field: 'title', label: 'Text' }, ...header(alignments)],
        Settings: [...status, ...contentOf(block)],
      },
      block,
    ),
  );
  return (
    <Tabs tabs={tabs} selected={selected} onSelect={setSelected}>
      <Page title="Layout" actions={actions} tabBar={<TabBar isScrollable />}>
        <TabPager />
      </Page>
    </Tabs>
  );
}
