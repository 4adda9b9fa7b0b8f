import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { Panel } from '../../../editor_kit/Panel';
import { PanelRows } from '../../../editor_kit/PanelRows';
import type { MenuItem } from '../../../model/menuItem';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { Page } from '../../../toolkit/navigation/Page';
import { usePages } from '../../../toolkit/navigation/usePages';
import { useRemove } from '../useRemove';

export interface ChildEditorProps {
  child: MenuItem;
  /** The list that holds it. */
  siblings: MenuItem[];
  rows: Panel<MenuItem>;
}

/** One picture, text or other child of a block. */
export function ChildEditor({ child, siblings, rows }: ChildEditorProps) {
  const { close } = usePages();
  const remove = useRemove(siblings);
  const deleteChild = () => {
    remove(child);
    close();
  };
  return (
    <Page
      isNarrow
      title="Child"
      actions={<IconButton label="Delete" icon={editorIcon('delete')} onPress={deleteChild} />}
    >
      <PanelRows panel={rows} record={child} />
    </Page>
  );
}
