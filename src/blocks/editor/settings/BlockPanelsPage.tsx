import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import type { Panel } from '../../../editor_kit/Panel';
import { PanelRows } from '../../../editor_kit/PanelRows';
import type { Block } from '../../../model/block';
import type { MenuItem } from '../../../model/menuItem';
import { TabBar } from '../../../toolkit/navigation/TabBar';
import { TabPager } from '../../../toolkit/navigation/TabPager';
import { Tabs } from '../../../toolkit/navigation/Tabs';
import { useViews } from '../../../toolkit/navigation/useViews';
import { BlockPage } from '../BlockPage';
import { BlockChildrenList } from '../children/BlockChildrenList';
import { ChildEditor } from '../children/ChildEditor';
import { blockKinds } from '../kinds/blockKinds';

export interface BlockPanelsPageProps {
  block: Block;
  /** Each has a tab, which its key names. */
  panels: Record<string, Panel<Block>>;
  /** The tab that is seen first. */
  tab: string;
  onTab?: (tab: string) => void;
  /** One of the things that the block shows, which opens over this page at once. */
  child?: MenuItem;
  actions?: ReactNode;
}

export function BlockPanelsPage({ block, panels, tab, onTab, child, actions }: BlockPanelsPageProps) {
  const views = useViews();
  const labels = Object.keys(panels);
  const [selected, setSelected] = useState(() => labels.indexOf(tab));
  const tabs = Object.entries(panels).map(([label, panel]) => ({
    label,
    content: <PanelRows panel={panel} record={block} />,
  }));
  const kind = block.blockType ? blockKinds[block.blockType].children : undefined;
  const select = (index: number) => {
    setSelected(index);
    onTab?.(labels[index]!);
  };
  const openContent = (touched?: MenuItem) =>
    kind &&
    views.open(
      touched ? (
        <ChildEditor child={touched} block={block} kind={kind} />
      ) : (
        <BlockChildrenList block={block} kind={kind} />
      ),
    );
  const openChild = useEffectEvent(openContent);
  useEffect(() => {
    if (child) void openChild(child);
  }, [child]);
  return (
    <BlockPage
      title="Layout"
      block={block}
      brightness={labels[selected] === 'Color' ? 'light' : undefined}
      actions={actions}
      // Whoever taps the block here sees its settings already: what it shows lies one step further.
      onTap={kind && ((_block, _views, item) => openContent(block.children.find((each) => each === item)))}
    >
      <Tabs tabs={tabs} selected={selected} onSelect={select}>
        <TabBar isScrollable />
        <TabPager />
      </Tabs>
    </BlockPage>
  );
}
