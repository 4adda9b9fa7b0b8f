import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../controls/IconButton';
import { AppBar } from '../navigation/AppBar';
import { TabBar } from '../navigation/TabBar';
import { Tabs } from '../navigation/Tabs';
import { BarSamples } from './Samples';

const tabs = [
  { label: 'Chat', icon: editorIcon('chat_bubble') },
  { label: 'Tasks', icon: editorIcon('beenhere') },
  { label: 'Folder', icon: editorIcon('create_new_folder') },
];

/** A tab bar in an app bar, and one on the page. */
export const TabBarSamples = () => (
  <BarSamples>
    <Tabs tabs={tabs}>
      <AppBar
        title="TabBar in AppBar"
        leading={<IconButton label="Menu" icon={editorIcon('menu')} />}
        bottom={<TabBar />}
      />
    </Tabs>
    <Tabs tabs={tabs}>
      <TabBar label="On a surface" />
    </Tabs>
  </BarSamples>
);
