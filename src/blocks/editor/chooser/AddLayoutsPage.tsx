import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useAppModel } from '../../../app_context/useApp';
import { BottomButton } from '../../../editor_kit/BottomButton';
import type { Block, BlockType } from '../../../model/block';
import { nameOfKind } from '../../../model/kindOfBlock';
import { FoldOutTile } from '../../../toolkit/controls/FoldOutTile';
import { RadioGroup } from '../../../toolkit/controls/RadioGroup';
import { Page } from '../../../toolkit/navigation/Page';
import { useViews } from '../../../toolkit/navigation/useViews';
import { blockKinds } from '../kinds/blockKinds';
import './AddLayoutsPage.css';
import { applyInitialValues, blankBlock } from './applyInitialValues';
import { LayoutCard, PresetsCard } from './LayoutCard';
import { layoutsFor } from './layoutsFor';

/**
 * Lets the owner choose the layout of a new block. `await open<Block>(<AddLayoutsPage />)` returns the block, and the
 * caller adds it to the page.
 */
export const AddLayoutsPage = observer(function AddLayoutsPage() {
  const { open, close } = useViews();
  const groups = layoutsFor(useAppModel().currentSite.site.type);
  const [openGroups, setOpenGroups] = useState<readonly string[]>([blockKinds.bannerGrid.group]);
  const [chosen, choose] = useState<Block>();
  // Until the owner has chosen a layout, “ADD” adds the first one of the group that they opened last.
  const block = chosen ?? blankBlock(groups.get(openGroups.at(-1) ?? '')?.[0]);

  const fold = (group: string, isOpen: boolean) =>
    setOpenGroups(isOpen ? [...openGroups, group] : openGroups.filter((other) => other !== group));

  const choosePreset = async (type: BlockType) => {
    const preset = await open<Block>(blockKinds[type].presets!());
    if (preset) choose(Object.assign(preset, { blockType: type }));
  };
  const cardOf = (type: BlockType) => {
    const card = { type, isChosen: type === block.blockType };
    return blockKinds[type].presets ? (
      <PresetsCard key={type} {...card} onPress={() => choosePreset(type)} />
    ) : (
      <LayoutCard key={type} {...card} />
    );
  };

  return (
    <Page title="Add Layouts" bottomBar={<BottomButton label="ADD" onPress={() => close(applyInitialValues(block))} />}>
      <div className="add-layouts">
        {/* Starts a new block, because the content of a preset doesn't suit other layouts. */}
        <RadioGroup label="Layouts" value={block.blockType} onChange={(type) => choose(blankBlock(type))}>
          {[...groups].map(([group, types]) => {
            const isOpen = openGroups.includes(group);
            const hidden = isOpen ? undefined : types.find((type) => type === block.blockType);
            return (
              <FoldOutTile
                key={group}
                title={group}
                subtitle={hidden && nameOfKind(hidden)}
                isOpen={isOpen}
                onOpenChange={(willOpen) => fold(group, willOpen)}
              >
                <div className="layout-cards">{types.map(cardOf)}</div>
              </FoldOutTile>
            );
          })}
        </RadioGroup>
      </div>
    </Page>
  );
});
