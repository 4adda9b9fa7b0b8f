import { useEffect, useEffectEvent, useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { useDeleteWithUndo } from '../../../editor_kit/lists/useDeleteWithUndo';
import { PanelRows } from '../../../editor_kit/PanelRows';
import type { Block } from '../../../model/block';
import type { MenuItem } from '../../../model/menuItem';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { useViews } from '../../../toolkit/navigation/useViews';
import { heading } from '../../preview/BlockEditorContext';
import { BlockPage } from '../BlockPage';
import type { ChildKind } from './ChildKind';
import { useFillChild } from './useFillChild';

export interface ChildEditorProps {
  child: MenuItem;
  block: Block;
  kind: ChildKind;
  /** Whether a tap on the preview opened the child. An empty child then asks for its picture or text at once. */
  isTouched?: boolean;
  /** Called after a tap on the block's heading has closed this page. */
  onHeading?: () => void;
}

/** Edits one child of a block, such as a banner. A tap on another child in the preview switches to that one. */
export function ChildEditor(props: ChildEditorProps) {
  const { child: first, block, kind, isTouched, onHeading } = props;
  const { rows } = kind;
  const [child, setChild] = useState(first);
  const views = useViews();
  const fill = useFillChild(block, kind);
  const fillFirst = useEffectEvent(() => isTouched && void fill(first));
  // Lets the preview scroll to the child first. It can't scroll once the picker covers it.
  useEffect(() => {
    const turn = setTimeout(fillFirst);
    return () => clearTimeout(turn);
  }, []);
  const goTo = (touched?: object) => {
    if (touched === heading && onHeading) {
      views.close();
      onHeading();
    }
    const other = block.children.find((each) => each === touched);
    if (!other) return;
    setChild(other);
    void fill(other);
  };
  const remove = useDeleteWithUndo(block.children, ({ title }) => title);
  const deleteChild = () => {
    remove(child);
    views.close();
  };
  return (
    <BlockPage
      title="Child"
      block={block}
      part={child}
      onTap={goTo}
      actions={<IconButton label="Delete" icon={editorIcon('delete')} onPress={deleteChild} />}
    >
      <PanelRows panel={typeof rows === 'function' ? rows(block) : rows} record={child} />
    </BlockPage>
  );
}
