import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { useShownItem } from '../../../blocks/preview/frame/useShownItem';
import { SchemeColoredIcon } from '../../../blocks/preview/SchemeColoredIcon';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { iconFromName } from '../../../catalogues/icons/iconCatalogue';
import { withNewEntry } from '../../../editor_kit/lists/newEntries';
import { categoryTree } from '../../../model/categoryTree';
import type { MenuGroup, MenuItem } from '../../../model/menuItem';
import type { Category } from '../../../model/storeData';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { IconView } from '../../../toolkit/controls/IconView';
import { ListTile } from '../../../toolkit/controls/ListTile';
import { TileRows } from '../../../toolkit/layouts/TileRows';
import { CategoryTree } from '../../categories/CategoryTree';
import './MenuPreview.css';

export interface GroupsPreviewProps {
  groups: readonly MenuGroup[];
  /** Some types of groups stand for the shop's categories. Where they don't count, each group shows its items. */
  showsCategories?: boolean;
  /** A CSS colour for the icons at the end of the rows. */
  endColor?: string;
}

/** The groups of a menu, as the shop's app shows them. */
export const GroupsPreview = observer(function GroupsPreview({ groups, ...rows }: GroupsPreviewProps) {
  return withNewEntry(groups).map((group, index) => <GroupPreview key={index} group={group} {...rows} />);
});

interface GroupPreviewProps extends Omit<GroupsPreviewProps, 'groups'> {
  group: MenuGroup;
}

const GroupPreview = observer(function GroupPreview({ group, showsCategories, endColor }: GroupPreviewProps) {
  const type = showsCategories ? group.type : null;
  return (
    <section {...useShownItem(group)} className="menu-preview-group shown-item">
      {group.showTitle && <h3>{group.title}</h3>}
      {type === 'expandableCategories' ? (
        <CategoryTree hasPictures />
      ) : type === 'Categories' || type === 'postCategories' ? (
        <CategoryRows endColor={endColor} />
      ) : (
        <TileRows items={withNewEntry(group.menuItems)}>
          {(item) => <ItemRow item={item} endColor={endColor} />}
        </TileRows>
      )}
    </section>
  );
});

const ItemRow = observer(function ItemRow({ item, endColor }: { item: MenuItem; endColor?: string }) {
  return (
    <div {...useShownItem(item)} className="shown-item">
      <ListTile
        leading={item.leading && <SchemeColoredIcon item={item} />}
        title={item.title}
        trailing={item.trailing && <IconView icon={iconFromName(item.trailing)} color={endColor} />}
      />
    </div>
  );
});

const CategoryRows = observer(function CategoryRows({ endColor }: { endColor?: string }) {
  const { categories } = useAppModel().bootstrap;
  return (
    <TileRows items={categoryTree(categories).top}>
      {(category) => <CategoryRow category={category} endColor={endColor} />}
    </TileRows>
  );
});

const CategoryRow = ({ category, endColor }: { category: Category; endColor?: string }) => (
  <ListTile
    leading={
      <span className="menu-preview-picture">
        <NetworkImage address={category.image} />
      </span>
    }
    title={htmlToPlainText(category.name)}
    trailing={<IconView icon={editorIcon('chevron_right')} color={endColor} />}
  />
);
