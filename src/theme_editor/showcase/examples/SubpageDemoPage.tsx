import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { engineName } from '../../../theming/engineNames';
import { Divider } from '../../../toolkit/controls/Divider';
import { AppBar } from '../../../toolkit/navigation/AppBar';
import { NavigationBar } from '../../../toolkit/navigation/NavigationBar';
import { Page } from '../../../toolkit/navigation/Page';
import { TabBar } from '../../../toolkit/navigation/TabBar';
import { Tabs } from '../../../toolkit/navigation/Tabs';
import { textStyle } from '../../../toolkit/theme/textStyle';
import { ColorSchemeColorsGrid, ComponentColorsPanel, ThemeDataColorsGrid } from '../../colors/ColorGrids';
import { EditorAboutButton } from '../../frame/EditorAboutButton';
import type { ThemeViewProps } from '../../kit/ThemePanel';
import { AllComponentsShowcase } from '../components/AllComponentsShowcase';
import { ThemeModeSelector } from '../ThemeModeSelector';
import { PhoneBars } from './PhoneBars';
import './SubpageDemoPage.css';

const tabs = [{ label: 'Home' }, { label: 'Feed' }, { label: 'Settings' }];

const destinations = [
  { label: 'Chat', icon: editorIcon('chat_bubble') },
  { label: 'Tasks', icon: editorIcon('beenhere') },
  { label: 'Archive', icon: editorIcon('create_new_folder') },
];

const Heading = ({ children }: { children: string }) => <h2 style={textStyle('headlineSmall')}>{children}</h2>;

export function SubpageDemoPage({ store }: ThemeViewProps) {
  const [selected, onSelect] = useState(0);
  return (
    <Tabs tabs={tabs}>
      <Page
        label="Subpage Demo"
        coversRail
        className="example-page subpage-demo"
        appBar={
          <>
            <AppBar title="Subpage Demo" actions={<EditorAboutButton />} bottom={<TabBar />} />
            <PhoneBars />
          </>
        }
        bottomBar={<NavigationBar {...{ destinations, selected, onSelect }} />}
      >
        <div className="subpage-demo-content">
          <Heading>Subpage Demo</Heading>
          <p>
            An example of a page in the same theme, which {engineName} makes. It has a navigation bar, too, and a tab
            bar in its app bar.
          </p>
          <ThemeModeSelector store={store} />
          <Divider />
          <Heading>Theme Colors</Heading>
          <div className="subpage-demo-colors">
            <ColorSchemeColorsGrid showTitle />
            <ThemeDataColorsGrid showTitle />
            <ComponentColorsPanel showTitle />
          </div>
          <Divider />
          <Heading>Theme Showcase</Heading>
          <AllComponentsShowcase />
        </div>
      </Page>
    </Tabs>
  );
}
