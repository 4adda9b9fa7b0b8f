import { useEffect, useEffectEvent, useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { useRemove } from '../../../editor_kit/lists/useRemove';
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
  /** In the preview. There it is filled at once, as long as it holds nothing of the owner's. */
  isTouched?: boolean;
  /** A tap on the block's heading leads back, and calls this. */
  onHeading?: () => void;
}

/** One of the things that a block shows. Another that is tapped takes its place. */
export function ChildEditor(props: ChildEditorProps) {
  const { child: first, block, kind, isTouched, onHeading } = props;
  const { rows } = kind;
  const [child, setChild] = useState(first);
  const views = useViews();
  const fill = useFillChild(block, kind);
  const fillFirst = useEffectEvent(() => isTouched && void fill(first));
  // First the preview turns to it, which it can't where it is covered.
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
