import { ExpansionPanelListShowcase, ExpansionTileShowcase } from '../../toolkit/samples/tiles/ExpansionShowcases';
import { AllListTilesShowcase } from '../../toolkit/samples/tiles/ListTileShowcases';
import type { ThemePanel } from '../kit/ThemePanel';

const onlyShown = 'It has no settings of its own. Here you see it with the current theme.';

export const listTilePanel: ThemePanel = [
  {
    control: 'note',
    label: 'List tiles',
    explanation:
      'List tiles are the rows of lists, settings and options, and come in many kinds. They have no settings of their own, but those with a switch, a checkbox or a radio button take its colors from the panel “Switch, CheckBox and Radio”. Here you see every kind with the current theme.',
  },
  { control: 'section' },
  { control: 'sample', sample: <AllListTilesShowcase />, isWide: true },
  { control: 'section', label: 'ExpansionTile', explanation: onlyShown },
  { control: 'sample', sample: <ExpansionTileShowcase />, isWide: true },
  { control: 'section', label: 'ExpansionPanelList', explanation: onlyShown },
  { control: 'sample', sample: <ExpansionPanelListShowcase /> },
];
