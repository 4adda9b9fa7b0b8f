import type { Block } from '../../model/block';
import { isEdited } from '../../toolkit/navigation/edited';
import type { Views } from '../../toolkit/navigation/useViews';
import { BlockSettingsEditor } from './settings/BlockSettingsEditor';

/**
 * `blocks` is the list of the page that holds the block. Beside the phone its settings stay as they are when it is tapped
 * again; the picture under the finger opens over them.
 */
export function openBlockSettings({ open }: Views, block: Block, blocks: Block[], touched?: object) {
  const child = isEdited(block) ? block.children.find((each) => each === touched && !isEdited(each)) : undefined;
  if (child || !isEdited(block)) void open(<BlockSettingsEditor block={block} blocks={blocks} child={child} />);
}
