import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import { useAppModel } from '../../app_context/useApp';
import { lightOnlyColor } from '../../blocks/preview/frame/lightOnlyColor';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { categoryTree } from '../../model/categoryTree';
import type { Category } from '../../model/storeData';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { IconView } from '../../toolkit/controls/IconView';
import { TileRows } from '../../toolkit/layouts/TileRows';
import { CategoryFold } from './CategoryFold';
import { CategoryPicture } from './CategoryPicture';
import './CategoryTree.css';
import { useFolds } from './useFolds';

export interface CategoryTreeProps {
  /** Whether the categories get small pictures, and arrows like the other rows of a menu. */
  isInMenu?: boolean;
}

/** The shop's categories as rows that unfold at any depth. The tree needs a scroll container around it. */
export const CategoryTree = observer(function CategoryTree({ isInMenu = false }: CategoryTreeProps) {
  const { top, childrenOf } = categoryTree(useAppModel().shopData.categories);
  const foldOf = useFolds();

  const drawBranch = (branch: readonly Category[], depth: number) => (
    <TileRows items={branch}>
      {(category) => {
        const children = childrenOf(category);
        const fold = foldOf(category);
        return (
          <CategoryFold
            {...fold}
            subcategories={children}
            arrowIcon={isInMenu ? undefined : editorIcon(fold.isOpen ? 'remove' : 'add')}
            leading={isInMenu && <CategoryPicture category={category} />}
            title={htmlToPlainText(category.name)}
            trailing={
              isInMenu ? (
                <IconView icon={editorIcon('chevron_right')} />
              ) : (
                <IconView icon={editorIcon('cupertino.forward')} size={18} />
              )
            }
            style={{ '--depth': depth } as CSSProperties}
          >
            {drawBranch(children, depth + 1)}
          </CategoryFold>
        );
      }}
    </TileRows>
  );
  return (
    <div className="category-tree" style={{ '--label': lightOnlyColor(0xcc000000, '#9e9e9e') } as CSSProperties}>
      {drawBranch(top, 0)}
    </div>
  );
});
