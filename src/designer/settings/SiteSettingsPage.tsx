import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Panel } from '../../editor_kit/Panel';
import { PanelPage } from '../../editor_kit/PanelPage';
import type { AppSettings } from '../../model/appSettings';
import { accountRow } from '../account/accountRow';
import { sideMenuRow } from '../menus/sideMenuRow';
import { pageLayoutRows } from '../pages/pageLayoutRows';

const siteSettings: Panel<AppSettings> = [
  {
    control: 'page',
    label: 'Page Layouts',
    icon: editorIcon('dashboard_outlined'),
    field: 'pageLayout',
    rows: pageLayoutRows,
  },
  sideMenuRow,
  accountRow,
];

/** What holds everywhere in the shop's app. */
export const SiteSettingsPage = observer(function SiteSettingsPage() {
  const { appSettings } = useAppModel().design;
  return <PanelPage title="Site Settings" document={appSettings} panel={siteSettings} record={appSettings.content} />;
});
