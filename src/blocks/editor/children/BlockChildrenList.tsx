import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { EntryList } from '../../../editor_kit/lists/EntryList';
import type { ListKind } from '../../../editor_kit/lists/ListKind';
import type { Block } from '../../../model/block';
import type { MenuItem } from '../../../model/menuItem';
import { FloatingButton } from '../../../toolkit/controls/FloatingButton';
import { BlockPage } from '../BlockPage';
import { ChildEditor } from './ChildEditor';
import type { ChildKind } from './ChildKind';
import { childEntries } from './childEntries';
import { useAddChildren } from './useAddChildren';
import { useOpenChild } from './useOpenChild';

export interface BlockChildrenListProps {
  block: Block;
  kind: ChildKind;
}

export const BlockChildrenList = observer(function BlockChildrenList({ block, kind }: BlockChildrenListProps) {
  const children: ListKind<MenuItem> = {
    ...childEntries(kind),
    open: (child, { open }) => open(<ChildEditor child={child} block={block} kind={kind} />),
  };
  const openChild = useOpenChild(block);
  const { add, added } = useAddChildren({ block, kind });
  const end = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (added) end.current!.scrollIntoView({ behavior: 'smooth', block: 'end' });
  }, [added]);
  return (
    <BlockPage
      title="Children"
      block={block}
      onTap={openChild}
      floatingButton={<FloatingButton label="Add" icon={editorIcon('add')} onPress={add} />}
    >
      <EntryList entries={block.children} kind={children} />
      <div ref={end} />
    </BlockPage>
  );
});
