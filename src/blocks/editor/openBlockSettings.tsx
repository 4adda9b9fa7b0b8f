import type { Block } from '../../model/block';
import { isEdited } from '../../toolkit/navigation/edited';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import type { Views } from '../../toolkit/navigation/useViews';
import { childPictures } from './children/childrenRows';
import { BlockSettingsEditor } from './settings/BlockSettingsEditor';

/** Opens the settings of a block or of its tapped child. `blocks` is the list of the page that contains the block. */
export async function openBlockSettings({ open }: Views, block: Block, blocks: Block[], touched?: object) {
  const child = block.children.find((each) => each === touched);
  // The settings may be open already. A child without a picture opens again, because that asks the owner for one.
  const isOpen = child ? isEdited(child) && child.image !== '' : !touched && isEdited(block);
  if (isOpen) return;
  const isReady = child || childPictures.code || (await loadForPress(childPictures.load().then(() => true)));
  if (!isReady) return;
  void open(<BlockSettingsEditor block={block} blocks={blocks} touched={touched} />);
}
