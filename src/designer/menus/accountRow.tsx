import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { PanelRow } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';
import { appMenuRows } from './appMenuRows';
import { appMenus } from './appMenus';
import { accountGroups } from './menuGroups';
import { menuPreviewProps } from './menuPreviewProps';
import { AccountPagePreview } from './preview/AccountPagePreview';

const view = menuPreviewProps<AppSettings>(() => <AccountPagePreview />);

export const accountRow: PanelRow<AppSettings> = {
  control: 'page',
  label: 'Account',
  icon: editorIcon('account_circle_outlined'),
  value: () => 'The customers’ own page',
  rows: [
    { control: 'switch', field: 'customAccount', label: 'Enable Custom Account' },
    ...appMenuRows({
      menu: appMenus.account,
      groups: accountGroups,
      groupsLabel: 'Account Groups',
      themeLabel: 'Account Theme',
      themeNote: 'Your app has these colors. The phone here keeps to those of your theme.',
      view,
    }),
  ],
  ...view,
};
