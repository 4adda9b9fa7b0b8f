import type { Block } from '../../model/block';
import { isEdited } from '../../toolkit/navigation/edited';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import type { Views } from '../../toolkit/navigation/useViews';
import { childPictures } from './children/childrenRows';
import { BlockSettingsEditor } from './settings/BlockSettingsEditor';

/** `blocks` is the list of the page that holds the block. */
export async function openBlockSettings({ open }: Views, block: Block, blocks: Block[], touched?: object) {
  const child = block.children.find((each) => each === touched);
  // Beside the phone a picture whose page is open keeps it. An empty place asks once more.
  const isOpen = child ? isEdited(child) && child.image !== '' : !touched && isEdited(block);
  if (isOpen) return;
  const isReady = child || childPictures.code || (await loadForPress(childPictures.load().then(() => true)));
  if (!isReady) return;
  void open(<BlockSettingsEditor block={block} blocks={blocks} touched={touched} />);
}
