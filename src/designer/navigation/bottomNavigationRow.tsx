import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { EntriesPage } from '../../editor_kit/lists/EntriesPage';
import type { Panel, PanelRow } from '../../editor_kit/Panel';
import { PanelRows } from '../../editor_kit/PanelRows';
import type { AppSettings } from '../../model/appSettings';
import type { BottomNavBarSettings } from '../../model/navigationSettings';
import { ShopApp } from './ShopApp';
import { tabs } from './tabs';

const typeRows: Panel<BottomNavBarSettings> = [
  {
    control: 'group',
    label: 'Type',
    note: 'While the bar is shifting, only the open tab shows its name, and the bar takes its color',
    rows: [
      {
        control: 'radios',
        field: 'type',
        label: 'Type',
        options: [
          { label: 'Fixed', value: 'fixed' },
          { label: 'Shifting', value: 'shifting' },
        ],
      },
    ],
  },
];

const BottomNavigationPage = observer(function BottomNavigationPage({ settings }: { settings: AppSettings }) {
  const bar = settings.bottomNavigationBar;
  return (
    <EntriesPage
      title="Bottom Navigation"
      subject={bar}
      preview={<ShopApp settings={settings} />}
      entries={bar.items}
      kind={{ ...tabs, below: () => <PanelRows panel={typeRows} record={bar} /> }}
    />
  );
});

export const bottomNavigationRow: PanelRow<AppSettings> = {
  control: 'page',
  label: 'Bottom Navigation',
  icon: editorIcon('call_to_action_outlined'),
  value: () => 'The tabs at the lower edge',
  open: (settings, { open }) => open(<BottomNavigationPage settings={settings} />),
};
