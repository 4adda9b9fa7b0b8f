import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { fromDesign } from '../../../editor_kit/links/targets';
import { targetText } from '../../../editor_kit/links/targetText';
import { titleForLink } from '../../../editor_kit/links/titleForLink';
import { useTargetName } from '../../../editor_kit/links/useTargetName';
import { PageTile } from '../../../editor_kit/PageTile';
import type { PanelRow } from '../../../editor_kit/Panel';
import { unsetIn } from '../../../editor_kit/untypedRow';
import type { Block } from '../../../model/block';
import { useViews } from '../../../toolkit/navigation/useViews';
import { unsetBlockLink } from './linkRows';

interface ParentTileProps {
  block: Block;
  label: string;
  list: 'categories' | 'brands';
  /** The stored name for this kind of link. The shop's app reads it. */
  linkType: string;
}

const targets = { categories: fromDesign('categories'), brands: fromDesign('brands') };

/** Chooses the category or brand whose subcategories the block shows. */
const ParentTile = observer(function ParentTile({ block, label, list, linkType }: ParentTileProps) {
  const views = useViews();
  const id = block.linkId === 0 ? '' : String(block.linkId);
  const parent = useTargetName(targets[list], id);
  const pick = async () => {
    const chosen = await targets[list].pick(views, id);
    if (!chosen) return;
    runInAction(() => {
      block.title = titleForLink(block.title, parent ?? '', chosen.name);
      block.linkType = linkType;
      block.linkId = Number(chosen.id);
    });
  };
  return (
    <PageTile
      label={label}
      value={id ? targetText(parent) : `All main ${list}`}
      action={unsetIn(block, unsetBlockLink(parent ?? ''))}
      onPress={pick}
    />
  );
});

export const parentCategory: PanelRow<Block> = {
  control: 'custom',
  draw: (block) => <ParentTile block={block} label="Parent category" list="categories" linkType="Category" />,
};

export const parentBrand: PanelRow<Block> = {
  control: 'custom',
  draw: (block) => <ParentTile block={block} label="Parent brand" list="brands" linkType="brand" />,
};
