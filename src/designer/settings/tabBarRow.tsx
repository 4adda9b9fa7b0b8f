import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { PanelRow } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';
import { TabBarPreview } from './TabBarPreview';

export const tabBarRow: PanelRow<AppSettings> = {
  control: 'page',
  label: 'Tab Bar',
  title: 'Bottom Tab Bar',
  icon: editorIcon('tab_outlined'),
  value: () => 'The shop’s categories as tabs',
  field: 'bottomTabBarStyle',
  rows: [
    {
      control: 'switch',
      field: 'isScrollable',
      label: 'Is Scrollable',
      help: 'For more categories than fit side by side',
    },
    {
      control: 'switch',
      field: 'tabBarIndicatorSize',
      label: 'Label Indicator Size',
      help: 'The line is as long as the name',
      on: 'label',
      off: 'tab',
    },
    { control: 'slider', field: 'labelPadding', label: 'Label Padding', min: 6, max: 60, step: 1 },
    { control: 'slider', field: 'indicatorPadding', label: 'Indicator Padding', min: 0, max: 80, step: 1 },
    { control: 'slider', field: 'indicatorWeight', label: 'Indicator Weight', min: 1, max: 20, step: 1 },
  ],
  preview: ({ bottomTabBarStyle }) => <TabBarPreview settings={bottomTabBarStyle} />,
};
