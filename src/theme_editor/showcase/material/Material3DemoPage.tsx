import { type ReactNode, useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { SwitchTile } from '../../../toolkit/controls/SwitchTile';
import { useMediaQuery } from '../../../toolkit/layouts/useMediaQuery';
import { AppBar } from '../../../toolkit/navigation/AppBar';
import { NavigationBar } from '../../../toolkit/navigation/NavigationBar';
import { NavigationRail } from '../../../toolkit/navigation/NavigationRail';
import { Page } from '../../../toolkit/navigation/Page';
import { PageArea } from '../../../toolkit/navigation/PageArea';
import { useLook } from '../../../toolkit/theme/useLook';
import type { ThemeViewProps } from '../../kit/ThemePanel';
import { useEditorSettings } from '../../kit/useEditorSettings';
import { DemoAboutButton } from '../DemoAboutButton';
import { ColorSchemePresentation } from './ColorSchemePresentation';
import { M3DemoComponentLists } from './M3DemoComponentLists';
import { M3DemoElevationPage } from './M3DemoElevationPage';
import { M3DemoTypographyPage } from './M3DemoTypographyPage';
import { m3AppDestinations } from './m3Destinations';
import './Material3DemoPage.css';

interface SlideInProps {
  edge: 'start' | 'bottom';
  isShown: boolean;
  children: ReactNode;
}

/** Slides a bar in at an edge of the screen after another bar has left, or out again. */
const SlideIn = ({ edge, isShown, children }: SlideInProps) => (
  <div className="slide-in slide-in-bar" data-edge={edge} data-shown={isShown || undefined}>
    <div>{children}</div>
  </div>
);

function useToggles({ store }: ThemeViewProps) {
  const { brightness, material3 } = useLook();
  const editor = useEditorSettings();
  return {
    isLight: brightness === 'light',
    setLight: (isLight: boolean) => editor.set('themeMode', isLight ? 'light' : 'dark'),
    material3,
    setMaterial3: (isOn: boolean) => store.set('useMaterial3', isOn),
  };
}

function M3DemoToggleButtons(theme: ThemeViewProps) {
  const { isLight, setLight, material3, setMaterial3 } = useToggles(theme);
  return (
    <>
      <IconButton
        label={isLight ? 'Set to dark' : 'Set to light'}
        icon={editorIcon(isLight ? 'dark_mode_outlined' : 'light_mode_outlined')}
        onPress={() => setLight(!isLight)}
      />
      <IconButton
        label={`Switch to Material ${material3 ? 2 : 3}`}
        icon={editorIcon(material3 ? 'looks_two_outlined' : 'looks_3_outlined')}
        onPress={() => setMaterial3(!material3)}
      />
    </>
  );
}

function M3DemoToggleSwitches(theme: ThemeViewProps) {
  const { isLight, setLight, material3, setMaterial3 } = useToggles(theme);
  const row = { isDense: true, style: { gap: 8, padding: '0 0 0 16px' } };
  return (
    <>
      <SwitchTile {...row} title="Light" isSelected={isLight} onChange={setLight} />
      <SwitchTile {...row} title="Material 3" isSelected={material3} onChange={setMaterial3} />
    </>
  );
}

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
