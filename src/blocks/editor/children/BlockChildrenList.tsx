import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import type { MenuItem } from '../../../model/menuItem';
import { DividedRowCard } from '../../../toolkit/controls/DividedRowCard';
import { FloatingButton } from '../../../toolkit/controls/FloatingButton';
import { IconView } from '../../../toolkit/controls/IconView';
import { ListTile } from '../../../toolkit/controls/ListTile';
import { ItemView } from '../../../toolkit/lists/ItemView';
import { itemKeys } from '../../../toolkit/lists/itemKeys';
import { Page } from '../../../toolkit/navigation/Page';
import { type Pages, usePages } from '../../../toolkit/navigation/usePages';
import { ChildEditor } from './ChildEditor';
import { ChildPicture } from './ChildPicture';

/** What the children of a type of block are. */
export interface ChildKind {
  /** With which one is edited. */
  rows: Panel<MenuItem>;
  /** Gives a new one, and nothing where the owner thinks better of it. */
  make: (pages: Pages) => Promise<MenuItem | undefined>;
}

export interface BlockChildrenListProps {
  block: Block;
  kind: ChildKind;
}

export const BlockChildrenList = observer(function BlockChildrenList({ block, kind }: BlockChildrenListProps) {
  const pages = usePages();
  const { children } = block;
  const keys = itemKeys(children);
  const add = async () => {
    const child = await kind.make(pages);
    if (child) block.children.push(child);
  };
  return (
    <Page
      isNarrow
      title="Children"
      floatingButton={<FloatingButton label="Add" icon={editorIcon('add')} onPress={add} />}
    >
      {children.map((child, index) => (
        <DividedRowCard key={keys[index]}>
          <ItemView
            item={child}
            index={index}
            draw={() => (
              <ListTile
                leading={<ChildPicture child={child} />}
                title={child.title}
                trailing={<IconView icon={editorIcon('chevron_right')} />}
                onPress={() => pages.open(<ChildEditor child={child} siblings={children} rows={kind.rows} />)}
              />
            )}
          />
        </DividedRowCard>
      ))}
    </Page>
  );
});
