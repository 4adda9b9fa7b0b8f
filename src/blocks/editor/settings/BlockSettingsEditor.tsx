import { useState } from 'react';
import type { PageRow, Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { TabBar } from '../../../toolkit/navigation/TabBar';
import { TabPager } from '../../../toolkit/navigation/TabPager';
import { Tabs } from '../../../toolkit/navigation/Tabs';
import { type Pages, usePages } from '../../../toolkit/navigation/usePages';
import { BlockEditorContext } from '../../preview/BlockEditorContext';
import { BlockChildrenList } from '../children/BlockChildrenList';
import { childrenRows } from '../children/childrenRows';
import { blockKinds } from '../kinds/blockKinds';
import { BannerBlockEditor } from './BannerBlockEditor';
import { DeleteBlockButton } from './DeleteBlockButton';
import { PreviewedPage } from './PreviewedPage';
import { panelTabs } from './panelTabs';
import { alignments, colors, elevation, header, margin, padding, sizes, status } from './sharedRows';

const stack = { key: 'Stack', value: 'stack' };

/** What stands on each tab. */
function panelsOf({ blockType }: Block, enterManually: (tab: number) => PageRow<Block>): Record<string, Panel<Block>> {
  const { children, content = [], style = [] } = blockType ? blockKinds[blockType] : {};
  return {
    Color: colors,
    Title: [
      { control: 'text', field: 'title', label: 'Title' },
      { control: 'text', field: 'description', label: 'Description' },
      ...header([...alignments, stack]),
    ],
    Padding: [...padding('slider'), enterManually(0)],
    Margin: [...margin('slider'), enterManually(1)],
    Dimension: [
      ...sizes('slider', 1000),
      { control: 'switch', field: 'horizontal', label: 'Horizontal' },
      { control: 'slider', field: 'crossAxisCount', label: 'Cross Axis Count', min: 1, max: 10, isWhole: true },
      { control: 'slider', field: 'childAspectRatio', label: 'Child Aspect Ratio', min: 0.1, max: 5, step: 0.1 },
      ...elevation('slider'),
      enterManually(2),
    ],
    Settings: [...status, ...(children ? childrenRows('Children', children) : []), ...content],
    Style: style,
  };
}

export interface BlockSettingsEditorProps {
  block: Block;
  /** The list of the page that shows it. A block that isn't in it, as a preset, can't be deleted. */
  blocks: Block[];
}

/** Everything that can be set for a block, beside the block itself. Each change is made at once. */
export function BlockSettingsEditor({ block, blocks }: BlockSettingsEditorProps) {
  const pages = usePages();
  const deleteBlock = () => {
    blocks.splice(blocks.indexOf(block), 1);
    pages.close();
  };
  const deletion = blocks.includes(block) && <DeleteBlockButton onDelete={deleteBlock} />;
  const [tabs] = useState(() => {
    const enterManually = (tab: number): PageRow<Block> => ({
      control: 'page',
      label: 'Enter Manually',
      open: () => pages.open(<BannerBlockEditor block={block} tab={tab} actions={deletion} />),
    });
    return panelTabs(panelsOf(block, enterManually), block);
  });
  return (
    <BlockEditorContext value={openChildren}>
      <PreviewedPage title="Layout" block={block} actions={deletion}>
        <Tabs tabs={tabs}>
          <TabBar isScrollable />
          <TabPager />
        </Tabs>
      </PreviewedPage>
    </BlockEditorContext>
  );
}

/** Whoever taps the block here sees its settings already: what it shows lies one step further. */
function openChildren(block: Block, { open }: Pages) {
  const kind = block.blockType && blockKinds[block.blockType].children;
  if (kind) open(<BlockChildrenList block={block} kind={kind} />);
}
