import type { Block } from '../../model/block';
import { isEdited } from '../../toolkit/navigation/edited';
import type { Views } from '../../toolkit/navigation/useViews';
import { AddLayoutsPage } from './chooser/AddLayoutsPage';
import { HomeBlocksMenuPage } from './HomeBlocksMenuPage';
import { BlockSettingsEditor } from './settings/BlockSettingsEditor';

/**
 * `blocks` is the list of the page that holds the block. Beside the phone its settings stay as they are when it is tapped
 * again; the picture under the finger opens over them.
 */
export function openBlockSettings({ open }: Views, block: Block, blocks: Block[], touched?: object) {
  const child = isEdited(block) ? block.children.find((each) => each === touched && !isEdited(each)) : undefined;
  if (child || !isEdited(block)) void open(<BlockSettingsEditor block={block} blocks={blocks} child={child} />);
}

/**
 * Puts a block of the layout that the owner chooses at the end of a page, which may have been loaded anew by then.
 * False: they thought better of it.
 */
export async function addBlock({ open }: Views, blocksOfPage: () => Block[]): Promise<boolean> {
  const added = await open<Block>(<AddLayoutsPage />);
  if (added) blocksOfPage().push(added);
  return added !== undefined;
}

export const openHomeMenu = ({ open }: Views) => open(<HomeBlocksMenuPage />);

export { BlockList } from './reorder/BlockList';
