import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { categoryLayoutFor } from './categoryLayouts';

export const CategoryPagePreview = observer(function CategoryPagePreview() {
  const { Page } = categoryLayoutFor(useAppModel().design.appSettings.content.pageLayout.category);
  return <Page />;
});
