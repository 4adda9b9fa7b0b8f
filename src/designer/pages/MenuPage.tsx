import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { withNewEntry } from '../../editor_kit/lists/newEntries';
import type { MenuGroupsPage } from '../../model/pages';
import { GroupsPreview, type GroupsPreviewProps } from '../menus/preview/GroupsPreview';
import { PageBar } from './PageBar';
import { PageScreen } from './PageScreen';

export interface MenuPageProps extends Pick<GroupsPreviewProps, 'onPressItem'> {
  page: MenuGroupsPage;
  /** Shown in place of the menu groups while there are none. */
  whileEmpty?: ReactNode;
}

/** A page of menu groups as the shop's customers see it. */
export const MenuPage = observer(function MenuPage({ page, whileEmpty, onPressItem }: MenuPageProps) {
  const { floatingAction, actions, menuGroup } = page;
  return (
    <PageScreen floatingAction={floatingAction}>
      <PageBar isPinned buttons={actions} />
      <GroupsPreview groups={menuGroup} onPressItem={onPressItem} />
      {withNewEntry(menuGroup).length === 0 && whileEmpty}
    </PageScreen>
  );
});
