import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { useMediaQuery } from '../../../toolkit/layouts/useMediaQuery';
import { AppBar } from '../../../toolkit/navigation/AppBar';
import { NavigationBar } from '../../../toolkit/navigation/NavigationBar';
import { NavigationRail } from '../../../toolkit/navigation/NavigationRail';
import { Page } from '../../../toolkit/navigation/Page';
import { PageArea } from '../../../toolkit/navigation/PageArea';
import { useLook } from '../../../toolkit/theme/useLook';
import type { ThemeViewProps } from '../../kit/ThemePanel';
import { DemoAboutButton } from '../DemoAboutButton';
import { ColorSchemePresentation } from './ColorSchemePresentation';
import { M3DemoComponentLists } from './M3DemoComponentLists';
import { M3DemoElevationPage } from './M3DemoElevationPage';
import { M3DemoToggleButtons, M3DemoToggleSwitches } from './M3DemoToggles';
import { M3DemoTypographyPage } from './M3DemoTypographyPage';
import './Material3DemoPage.css';
import { m3AppDestinations } from './m3Destinations';
import { SlideIn } from './SlideIn';

const about = (
  <DemoAboutButton name="Material demo" icon={editorIcon('looks_3_outlined')}>
    A small app made of Material components. It is here to show them in the theme that you design.
  </DemoAboutButton>
);

export function Material3DemoPage({ store }: ThemeViewProps) {
  const { material3 } = useLook();
  const [selected, onSelect] = useState(0);
  const hasRail = useMediaQuery('(width >= 601px)');
  const hasTwoLists = useMediaQuery('(width >= 831px)');
  const isExtended = useMediaQuery('(width >= 1024px)');

  const title = `Material ${material3 ? 3 : 2}`;
  const toggles = <M3DemoToggleButtons store={store} />;
  const navigation = { destinations: m3AppDestinations, selected, onSelect };
  // The screens have the same order as `m3AppDestinations`.
  const screens = [
    <M3DemoComponentLists key="components" isSplit={hasTwoLists} />,
    <ColorSchemePresentation key="color" store={store} />,
    <M3DemoTypographyPage key="typography" />,
    <M3DemoElevationPage key="elevation" />,
  ];
  return (
    <Page
      label={title}
      className={hasRail ? 'page-with-rail' : undefined}
      appBar={<AppBar title={title} leading={about} actions={!hasRail && toggles} />}
      bottomBar={
        <SlideIn edge="bottom" isShown={!hasRail}>
          <NavigationBar {...navigation} />
        </SlideIn>
      }
    >
      <div className="m3-demo">
        <SlideIn edge="start" isShown={hasRail}>
          <NavigationRail
            {...navigation}
            isExtended={isExtended}
            extendedWidth={180}
            trailing={
              <div className="m3-demo-rail-end">{isExtended ? <M3DemoToggleSwitches store={store} /> : toggles}</div>
            }
          />
        </SlideIn>
        <PageArea className="m3-demo-area">{screens[selected]}</PageArea>
      </div>
    </Page>
  );
}
