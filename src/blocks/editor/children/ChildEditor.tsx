import { useEffect, useEffectEvent, useState } from 'react';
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
  /** In the preview. There an empty one is filled at once. */
  isTouched?: boolean;
}

/** One of the things that a block shows. Another that is tapped takes its place. */
export function ChildEditor({ child: first, block, kind: { rows, choose }, isTouched }: ChildEditorProps) {
  const [child, setChild] = useState(first);
  const views = useViews();
  const fill = (touched: MenuItem) => !touched.image && void choose?.(views, touched);
  const fillFirst = useEffectEvent(() => isTouched && fill(first));
  useEffect(() => void fillFirst(), []);
  const goTo = (touched?: object) => {
    const other = block.children.find((each) => each === touched);
    if (!other) return;
    setChild(other);
    fill(other);
  };
  const remove = useRemove(block.children);
  const deleteChild = () => {
    remove(child);
    views.close();
  };
  return (
    <BlockPage
      title="Child"
      block={block}
      child={child}
      onTap={goTo}
      actions={<IconButton label="Delete" icon={editorIcon('delete')} onPress={deleteChild} />}
    >
      <PanelRows panel={typeof rows === 'function' ? rows(block) : rows} record={child} />
    </BlockPage>
  );
}
