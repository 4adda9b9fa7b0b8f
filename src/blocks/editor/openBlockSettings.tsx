import type { Block } from '../../model/block';
import { isEdited } from '../../toolkit/navigation/edited';
import type { Views } from '../../toolkit/navigation/useViews';
import { BlockSettingsEditor } from './settings/BlockSettingsEditor';

/** `blocks` is the list of the page that holds the block. A picture whose page is open beside the phone keeps it. */
export function openBlockSettings({ open }: Views, block: Block, blocks: Block[], touched?: object) {
  if (touched !== block && isEdited(touched ?? block)) return;
  void open(<BlockSettingsEditor block={block} blocks={blocks} touched={touched} />);
}
