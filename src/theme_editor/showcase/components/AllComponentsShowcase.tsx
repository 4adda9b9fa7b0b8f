import { Fragment } from 'react';
import { Divider } from '../../../toolkit/controls/Divider';
import { WhileNear } from '../../../toolkit/layouts/WhileNear';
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
import { AllListTilesShowcase } from '../../../toolkit/samples/tiles/ListTileShowcases';
import {
  buttons,
  dialogs,
  dropdowns,
  joinedButtons,
  NormalTextsCard,
  PrimaryTextsCard,
  railAndDrawers,
  sheetsAndMessages,
  toggles,
} from './commonSamples';
import { SampleList, type SampleListItem } from './SampleList';

const Progress = () => <ProgressIndicatorShowcase />;

/** The samples of all components. There is a divider between two groups. */
const groups: readonly (readonly SampleListItem[])[] = [
  [TextFieldShowcase, 8, ...dropdowns],
  [...buttons, 8, ...joinedButtons],
  [FloatingActionButtonShowcase, 16, ChipShowcase],
  [PopupMenuButtonShowcase],
  [DropdownMenuShowcase, MenuBarShowcase, MenuAnchorShowcase],
  [TooltipShowcase, 16, IconButtonShowcase, 8, IconToggleButtonsShowcase, 16, Progress],
  toggles,
  [SliderShowcase, 8, RangeSliderShowcase],
  [AllListTilesShowcase],
  [ExpansionTileShowcase],
  [ExpansionPanelListShowcase],
  [AppBarShowcase],
  [BottomAppBarShowcase],
  [TabBarForAppBarShowcase],
  [TabBarForBackgroundShowcase],
  [BottomNavigationBarShowcase, 8, NavigationBarShowcase],
  railAndDrawers,
  dialogs,
  sheetsAndMessages,
  [MaterialShowcase],
  [CardShowcase, 8, NormalTextsCard, 8, PrimaryTextsCard],
];

export const AllComponentsShowcase = () =>
  groups.map((samples, index) => (
    <Fragment key={index}>
      {index > 0 && <Divider height={32} />}
      <WhileNear subject={samples} estimatedHeight={650}>
        <SampleList samples={samples} />
      </WhileNear>
    </Fragment>
  ));
