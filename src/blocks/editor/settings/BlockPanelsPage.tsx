import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import type { Panel } from '../../../editor_kit/Panel';
import { PanelRows } from '../../../editor_kit/PanelRows';
import type { Block } from '../../../model/block';
import { TabBar } from '../../../toolkit/navigation/TabBar';
import { TabPager } from '../../../toolkit/navigation/TabPager';
import { Tabs } from '../../../toolkit/navigation/Tabs';
import { heading } from '../../preview/BlockEditorContext';
import { BlockPage } from '../BlockPage';
import { useOpenChild } from '../children/useOpenChild';

export interface BlockPanelsPageProps {
  block: Block;
  /** The panels, by the names of their tabs. */
  panels: Record<string, Panel<Block>>;
  /** The tab that is open at first, unless `touched` leads to another one. */
  tab: string;
  onTab?: (tab: string) => void;
  /** The part of the block that the owner tapped. If it is a child, the child's page opens over this one. */
  touched?: object;
  actions?: ReactNode;
}

/** The tab that edits the tapped part of a block. */
const tabOf = (touched?: object) => (touched === heading ? 'Title' : 'Settings');

export function BlockPanelsPage({ block, panels, tab, onTab, touched, actions }: BlockPanelsPageProps) {
  const labels = Object.keys(panels);
  const [selected, setSelected] = useState(() => labels.indexOf(touched ? tabOf(touched) : tab));
  const tabs = Object.entries(panels).map(([label, panel]) => ({
    label,
    content: <PanelRows panel={panel} record={block} />,
  }));
  const select = (index: number) => {
    setSelected(index);
    onTab?.(labels[index]!);
  };
  const goTo = (part?: object) => setSelected(labels.indexOf(tabOf(part)));
  const openChild = useOpenChild(block, () => goTo(heading));
  const openTouched = useEffectEvent(openChild);
  useEffect(() => void openTouched(touched), [touched]);
  return (
    <BlockPage
      title="Layout"
      block={block}
      part={labels[selected] === 'Title' ? heading : undefined}
      brightness={labels[selected] === 'Color' ? 'light' : undefined}
      actions={actions}
      onTap={(part) => {
        if (!openChild(part)) goTo(part);
      }}
    >
      <Tabs tabs={tabs} selected={selected} onSelect={select}>
        <TabBar isScrollable />
        <TabPager />
      </Tabs>
    </BlockPage>
  );
}
