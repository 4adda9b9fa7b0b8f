import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useAppModel } from '../../app_context/useApp';
import { type CategoryTree, categoryTree } from '../../model/categoryTree';
import type { Category } from '../../model/storeData';
import { Page, type PageProps } from '../../toolkit/navigation/Page';

export interface CategoryPageProps extends Pick<PageProps, 'title' | 'label' | 'actions'> {
  children: (tree: CategoryTree, categories: readonly Category[]) => ReactNode;
}

/** The page around every category layout. Layouts measure shares of the page's width in `cqw`. */
export const CategoryPage = observer(function CategoryPage({ children, ...bar }: CategoryPageProps) {
  const { categories } = useAppModel().shopData;
  return (
    <Page title="Categories" {...bar}>
      {children(categoryTree(categories), categories)}
    </Page>
  );
});
