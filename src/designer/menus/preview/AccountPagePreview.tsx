import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { appMenus } from '../appMenus';
import { MenuPreview } from './MenuPreview';
import { useItemOpener } from './useItemOpener';

export const AccountPagePreview = observer(function AccountPagePreview() {
  const { accountGroup } = useAppModel().design.appSettings.content;
  const openItem = useItemOpener(<AccountPagePreview />);
  return <MenuPreview menu={appMenus.account} groups={accountGroup} onPressItem={openItem} />;
});
