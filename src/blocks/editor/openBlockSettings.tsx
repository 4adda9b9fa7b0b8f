import type { Block } from '../../model/block';
import { isEdited } from '../../toolkit/navigation/edited';
import type { Views } from '../../toolkit/navigation/useViews';
import { childPictures } from './children/childrenRows';

/** Opens the settings of a block or of its tapped child. `blocks` is the list of the page that contains the block. */
export function openBlockSettings({ open }: Views, block: Block, blocks: Block[], touched?: object) {
  const child = block.children.find((each) => each === touched);
  // The settings may be open already. A child without a picture opens again, because that asks the owner for one.
  const isOpen = child ? isEdited(child) && child.image !== '' : !touched && isEdited(block);
  if (isOpen) return;
  const loaded = Promise.all([import('./settings/BlockSettingsEditor'), child || childPictures.load()]);
  void open(
    loaded.then(([{ BlockSettingsEditor }]) => <BlockSettingsEditor block={block} blocks={blocks} touched={touched} />),
  );
}
