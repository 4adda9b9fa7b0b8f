import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { PageTile } from '../../../editor_kit/PageTile';
import type { PanelRow } from '../../../editor_kit/Panel';
import { pickCategory } from '../../../editor_kit/pickers/CategoryPickerPage';
import type { Block } from '../../../model/block';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';

interface ParentTileProps {
  block: Block;
  label: string;
  list: 'categories' | 'brands';
  /** As the shop's app reads it. */
  linkType: string;
}

/** Whose categories or brands the block shows. */
const ParentTile = observer(function ParentTile({ block, label, list, linkType }: ParentTileProps) {
  const { bootstrap } = useAppModel();
  const parent = bootstrap[list].find(({ id }) => id === block.linkId);
  return (
    <PageTile
      record={block}
      row={{
        control: 'page',
        label,
        value: () => parent && htmlToPlainText(parent.name),
        open: async (_, pages) => {
          const chosen = await pickCategory(pages, bootstrap[list], block.linkId);
          if (!chosen) return;
          runInAction(() => {
            if (block.title === 'New') block.title = htmlToPlainText(chosen.name);
            block.linkType = linkType;
            block.linkId = chosen.id;
          });
        },
      }}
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
