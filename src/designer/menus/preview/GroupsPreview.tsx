import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { useAppModel } from '../../../app_context/useApp';
import { useEditableItem } from '../../../blocks/preview/frame/useEditableItem';
import { SchemeColoredIcon } from '../../../blocks/preview/SchemeColoredIcon';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { iconFromName } from '../../../catalogues/icons/iconCatalogue';
import { withNewEntry } from '../../../editor_kit/lists/newEntries';
import { categoryTree } from '../../../model/categoryTree';
import type { MenuGroup, MenuItem } from '../../../model/menuItem';
import type { Category } from '../../../model/storeData';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { IconView } from '../../../toolkit/controls/IconView';
import { ListTile } from '../../../toolkit/controls/ListTile';
import { TileRows } from '../../../toolkit/layouts/TileRows';
import { lastEdited, useScrollToEdited } from '../../../toolkit/navigation/edited';
import { CategoryPicture } from '../../categories/CategoryPicture';
import { CategoryTree } from '../../categories/CategoryTree';
import './GroupsPreview.css';

export interface GroupsPreviewProps {
  groups: readonly MenuGroup[];
  /** Whether a group's type can make it show the shop's categories in place of its items. */
  showsCategories?: boolean;
  /** CSS colour of the icons at the end of the rows. */
  endColor?: string;
  /** Called when an item is tapped. Without it, items can't be tapped. */
  onPressItem?: (item: MenuItem, group: MenuGroup) => void;
}

export const GroupsPreview = observer(function GroupsPreview({ groups, ...rows }: GroupsPreviewProps) {
  const shown = withNewEntry(groups);
  const edited = lastEdited<object>(shown.flatMap((group) => [group, ...withNewEntry(group.menuItems)]));
  const place = useRef<HTMLDivElement>(null);
  // While the list of groups is edited, the preview scrolls past the menu's header, for which a phone has no room.
  useScrollToEdited(edited ? undefined : groups, place);
  return (
    <div ref={place}>
      {shown.map((group, index) => (
        // Another type brings other rows: the group is drawn anew, and scrolled to once more.
        <GroupPreview key={`${index} ${group.type}`} group={group} edited={edited} {...rows} />
      ))}
    </div>
  );
});

interface GroupPreviewProps extends Omit<GroupsPreviewProps, 'groups'> {
  group: MenuGroup;
  edited?: object;
}

const GroupPreview = observer(function GroupPreview(props: GroupPreviewProps) {
  const { group, edited, showsCategories, endColor, onPressItem } = props;
  const type = showsCategories ? group.type : null;
  return (
    <section {...useEditableItem(group, group === edited)} className="menu-preview-group editable-item">
      {group.showTitle && group.title && <h2 dir="auto">{group.title}</h2>}
      {type === 'expandableCategories' ? (
        <CategoryTree isInMenu />
      ) : type === 'Categories' || type === 'postCategories' ? (
        <CategoryRows endColor={endColor} />
      ) : (
        <TileRows items={withNewEntry(group.menuItems)} estimatedHeight={56}>
          {(item) => (
            <ItemRow
              item={item}
              isEdited={item === edited}
              endColor={endColor}
              onPress={onPressItem && (() => onPressItem(item, group))}
            />
          )}
        </TileRows>
      )}
    </section>
  );
});

interface ItemRowProps extends Pick<GroupsPreviewProps, 'endColor'> {
  item: MenuItem;
  isEdited: boolean;
  onPress?: () => void;
}

const ItemRow = observer(function ItemRow({ item, isEdited, endColor, onPress }: ItemRowProps) {
  return (
    <div {...useEditableItem(item, isEdited)} className="editable-item">
      <ListTile
        leading={item.leading && <SchemeColoredIcon item={item} />}
        title={item.title}
        trailing={item.trailing && <IconView icon={iconFromName(item.trailing)} color={endColor} />}
        onPress={onPress}
      />
    </div>
  );
});

const CategoryRows = observer(function CategoryRows({ endColor }: { endColor?: string }) {
  const { categories } = useAppModel().shopData;
  return (
    <TileRows items={categoryTree(categories).top}>
      {(category) => <CategoryRow category={category} endColor={endColor} />}
    </TileRows>
  );
});

const CategoryRow = ({ category, endColor }: { category: Category; endColor?: string }) => (
  <ListTile
    leading={
      <div className="menu-preview-picture">
        <CategoryPicture category={category} />
      </div>
    }
    title={htmlToPlainText(category.name)}
    trailing={<IconView icon={editorIcon('chevron_right')} color={endColor} />}
  />
);
