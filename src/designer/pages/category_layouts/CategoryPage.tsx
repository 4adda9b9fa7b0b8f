import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useAppModel } from '../../../app_context/useApp';
import { type CategoryTree, categoryTree } from '../../../model/categoryTree';
import { Page, type PageProps } from '../../../toolkit/navigation/Page';

export interface CategoryPageProps extends Pick<PageProps, 'title' | 'label' | 'actions'> {
  children: (tree: CategoryTree) => ReactNode;
}

/** A page of the shop's app that shows its categories. What is as wide as the page says so in `cqw`. */
export const CategoryPage = observer(function CategoryPage({ children, ...bar }: CategoryPageProps) {
  return (
    <Page title="Categories" {...bar}>
      {children(categoryTree(useAppModel().bootstrap.categories))}
    </Page>
  );
});
