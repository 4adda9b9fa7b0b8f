import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { useRemove } from '../../../editor_kit/lists/useRemove';
import { PanelRows } from '../../../editor_kit/PanelRows';
import type { Block } from '../../../model/block';
import type { MenuItem } from '../../../model/menuItem';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { useViews } from '../../../toolkit/navigation/useViews';
import { BlockPage } from '../BlockPage';
import type { ChildKind } from './ChildKind';

export interface ChildEditorProps {
  child: MenuItem;
  block: Block;
  kind: ChildKind;
}

/** One of the things that a block shows. */
export function ChildEditor({ child, block, kind: { rows } }: ChildEditorProps) {
  const { close } = useViews();
  const remove = useRemove(block.children);
  const deleteChild = () => {
    remove(child);
    close();
  };
  return (
    <BlockPage
      title="Child"
      block={block}
      child={child}
      actions={<IconButton label="Delete" icon={editorIcon('delete')} onPress={deleteChild} />}
    >
      <PanelRows panel={typeof rows === 'function' ? rows(block) : rows} record={child} />
    </BlockPage>
  );
}
