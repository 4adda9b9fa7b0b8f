import { ListTile } from '../../../toolkit/controls/ListTile';
import { AppBarShowcase } from '../../../toolkit/samples/bars/AppBarShowcase';
import { BottomAppBarShowcase } from '../../../toolkit/samples/bars/BottomAppBarShowcase';
import {
  BottomNavigationBarShowcase,
  NavigationBarShowcase,
} from '../../../toolkit/samples/bars/NavigationBarShowcases';
import { TabBarForAppBarShowcase, TabBarForBackgroundShowcase } from '../../../toolkit/samples/bars/TabBarShowcases';
import { ChipShowcase } from '../../../toolkit/samples/buttons/ChipShowcase';
import { FloatingActionButtonShowcase } from '../../../toolkit/samples/buttons/FloatingActionButtonShowcase';
import { IconButtonShowcase } from '../../../toolkit/samples/buttons/IconButtonShowcase';
import { IconToggleButtonsShowcase } from '../../../toolkit/samples/buttons/IconToggleButtonsShowcase';
import { ProgressIndicatorShowcase } from '../../../toolkit/samples/buttons/ProgressIndicatorShowcase';
import { RangeSliderShowcase, SliderShowcase } from '../../../toolkit/samples/inputs/SliderShowcases';
import { TextFieldShowcase } from '../../../toolkit/samples/inputs/TextFieldShowcase';
import { DropdownMenuShowcase } from '../../../toolkit/samples/menus/DropdownMenuShowcase';
import { MenuAnchorShowcase } from '../../../toolkit/samples/menus/MenuAnchorShowcase';
import { MenuBarShowcase } from '../../../toolkit/samples/menus/MenuBarShowcase';
import { PopupMenuButtonShowcase } from '../../../toolkit/samples/menus/PopupMenuButtonShowcase';
import { TooltipShowcase } from '../../../toolkit/samples/overlays/TooltipShowcase';
import { CardShowcase } from '../../../toolkit/samples/surfaces/CardShowcase';
import { MaterialShowcase } from '../../../toolkit/samples/surfaces/MaterialShowcase';
import { ExpansionPanelListShowcase, ExpansionTileShowcase } from '../../../toolkit/samples/tiles/ExpansionShowcases';
import {
  CheckboxListTileShowcase,
  ListTileShowcase,
  RadioListTileShowcase,
  SwitchListTileShowcase,
} from '../../../toolkit/samples/tiles/ListTileShowcases';
import { ColorSchemeColorsGrid, ComponentColorsPanel, ThemeDataColorsGrid } from '../../colors/ColorGrids';
import type { ThemeViewProps } from '../../kit/ThemePanel';
import { ThemeModeSelector } from '../ThemeModeSelector';
import {
  buttons,
  dialogs,
  dropdowns,
  joinedButtons,
  NormalTexts,
  PrimaryTextsCard,
  railAndDrawers,
  sheetsAndMessages,
  toggles,
} from './commonSamples';
import { Line, type SampleListItem, ThinLine } from './SampleList';

/**
 * Samples with a common background: a card, a card without padding (`rowsCard`), the page with space at the sides, or
 * the page from edge to edge (`wide`).
 */
export type SampleBlock = readonly ['card' | 'rowsCard' | 'page' | 'wide', ...SampleListItem[]];

interface ComponentTab {
  label: string;
  blocks: readonly SampleBlock[];
}

/** Devices remember the open tab by its index, so the order must not change. */
export const componentTabs = ({ store }: ThemeViewProps): readonly ComponentTab[] => [
  {
    label: 'Colors',
    blocks: [
      ['rowsCard', () => <ThemeModeSelector store={store} />],
      ['card', ColorSchemeColorsGrid],
      ['card', ThemeDataColorsGrid],
      ['card', ComponentColorsPanel],
    ],
  },
  {
    label: 'Buttons',
    blocks: [
      ['card', ...buttons],
      ['card', ...joinedButtons],
      ['card', FloatingActionButtonShowcase, 8, IconButtonShowcase, 8, IconToggleButtonsShowcase],
    ],
  },
  {
    label: 'Input',
    blocks: [
      ['card', TextFieldShowcase],
      ['card', ...dropdowns],
      ['card', ChipShowcase],
    ],
  },
  {
    label: 'Menus',
    blocks: [
      ['card', PopupMenuButtonShowcase, 8, DropdownMenuShowcase],
      ['wide', MenuBarShowcase],
      ['page', MenuAnchorShowcase],
    ],
  },
  {
    label: 'Toggles',
    blocks: [
      ['card', ...toggles],
      ['rowsCard', SwitchListTileShowcase, ThinLine, CheckboxListTileShowcase, ThinLine, RadioListTileShowcase],
    ],
  },
  {
    label: 'ListTile',
    blocks: [['rowsCard', ListTileShowcase, Line, ExpansionTileShowcase, Line, ExpansionPanelListShowcase]],
  },
  {
    label: 'Slider',
    blocks: [
      ['rowsCard', SliderShowcase],
      ['rowsCard', RangeSliderShowcase],
      ['rowsCard', ProgressIndicators, 16],
    ],
  },
  {
    label: 'AppBar',
    blocks: [
      ['wide', 8, AppBarShowcase, 8, Line, BottomAppBarShowcase, Line],
      ['wide', TabBarForAppBarShowcase, 8, Line, TabBarForBackgroundShowcase],
    ],
  },
  {
    label: 'Navigation',
    blocks: [
      ['wide', 8, BottomNavigationBarShowcase, 8, Line, 8, NavigationBarShowcase, 8, Line],
      ['wide', ...railAndDrawers],
    ],
  },
  {
    label: 'Dialogs',
    blocks: [
      ['card', ...dialogs],
      ['wide', ...sheetsAndMessages],
    ],
  },
  {
    label: 'Card',
    blocks: [
      ['page', 8, CardShowcase, 16, Line, 8],
      ['page', MaterialShowcase, 8],
    ],
  },
  {
    label: 'Text',
    blocks: [
      ['card', TooltipShowcase],
      ['card', NormalTexts],
      ['rowsCard', PrimaryTextsCard],
    ],
  },
];

function ProgressIndicators() {
  return (
    <>
      <ListTile title="Progress indicators" />
      <div style={{ paddingInline: 16 }}>
        <ProgressIndicatorShowcase />
      </div>
    </>
  );
}
