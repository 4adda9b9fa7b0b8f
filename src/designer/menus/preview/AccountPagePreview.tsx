import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { appMenus } from './appMenus';
import { MenuPreview } from './MenuPreview';

/** The page of the shop's app on which customers find their orders and settings. */
export const AccountPagePreview = observer(function AccountPagePreview() {
  return <MenuPreview menu={appMenus.account} groups={useAppModel().design.appSettings.content.accountGroup} />;
});
