import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { CategoryTree } from '../../model/categoryTree';
import type { Category } from '../../model/storeData';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { IconView } from '../../toolkit/controls/IconView';
import { ListTile } from '../../toolkit/controls/ListTile';
import { TileRows } from '../../toolkit/layouts/TileRows';
import { useViews } from '../../toolkit/navigation/useViews';
import { BarIcon } from '../app_bar/barParts';
import './CategoryDrillDownLayout.css';
import { CategoryPage } from './CategoryPage';
import { categoryRow } from './categoryRow';

export const CategoryDrillDownLayout = () => (
  <CategoryPage actions={<BarIcon icon={editorIcon('remix.search_2_line')} />}>
    {(tree) => <DrillDownRows categories={tree.top} tree={tree} />}
  </CategoryPage>
);

const SubCategoryListPage = observer(function SubCategoryListPage({ parent: opened }: { parent: Category }) {
  // Loading the shop's data again replaces all category records, so the page looks up its own by id.
  const parent = useAppModel().shopData.categories.find(({ id }) => id === opened.id) ?? opened;
  return (
    <CategoryPage title={htmlToPlainText(parent.name)}>
      {(tree) => <DrillDownRows categories={tree.childrenOf(parent)} tree={tree} />}
    </CategoryPage>
  );
});

interface DrillDownRowsProps {
  categories: readonly Category[];
  tree: CategoryTree;
}

function DrillDownRows({ categories, tree }: DrillDownRowsProps) {
  const { open } = useViews();
  return (
    <div className="category-drill-down">
      <TileRows items={categories}>
        {(category) => (
          <ListTile
            {...categoryRow(category)}
            trailing={<IconView icon={editorIcon('cupertino.forward')} />}
            onPress={
              tree.childrenOf(category).length > 0
                ? () => void open(<SubCategoryListPage parent={category} />)
                : undefined
            }
          />
        )}
      </TileRows>
    </div>
  );
}
