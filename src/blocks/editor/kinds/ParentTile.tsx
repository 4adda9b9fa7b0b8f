import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { titleForLink } from '../../../editor_kit/links/titleForLink';
import { PageTile } from '../../../editor_kit/PageTile';
import type { PanelRow } from '../../../editor_kit/Panel';
import { pickCategory } from '../../../editor_kit/pickers/CategoryPickerPage';
import type { Block } from '../../../model/block';
import type { Category } from '../../../model/storeData';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { useViews } from '../../../toolkit/navigation/useViews';
import { unsetBlockLink } from './linkRows';

interface ParentTileProps {
  block: Block;
  label: string;
  list: 'categories' | 'brands';
  /** As the shop's app reads it. */
  linkType: string;
}

const nameOf = (category?: Category) => htmlToPlainText(category?.name ?? '');

/** Whose categories or brands the block shows. */
const ParentTile = observer(function ParentTile({ block, label, list, linkType }: ParentTileProps) {
  const { bootstrap } = useAppModel();
  const views = useViews();
  const parent = bootstrap[list].find(({ id }) => id === block.linkId);
  const pick = async () => {
    const chosen = await pickCategory(views, bootstrap[list], block.linkId);
    if (!chosen) return;
    runInAction(() => {
      block.title = titleForLink(block.title, nameOf(parent), nameOf(chosen));
      block.linkType = linkType;
      block.linkId = chosen.id;
    });
  };
  const unset = { label: 'Unset', do: () => unsetBlockLink.do(block) };
  return (
    <PageTile
      label={label}
      value={block.linkId === 0 ? `All main ${list}` : nameOf(parent) || 'No longer in the shop'}
      action={unsetBlockLink.when(block) ? unset : undefined}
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
