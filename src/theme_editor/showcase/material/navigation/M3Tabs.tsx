/*
 * Shows three tabs with icons. The tabs are given to the surrounding component and not to the bar
 * inside it, and no selection is kept here.
 */
import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { TabBar } from '../../../../toolkit/navigation/TabBar';
import { Tabs } from '../../../../toolkit/navigation/Tabs';

const tabs = [
  { label: 'Video', icon: editorIcon('videocam_outlined') },
  { label: 'Photos', icon: editorIcon('photo_outlined') },
  { label: 'Audio', icon: editorIcon('audiotrack_sharp') },
];

export const M3Tabs = () => (
  <div style={{ background: 'var(--app-bar-background)' }}>
    <Tabs tabs={tabs}>
      <TabBar label="Media" />
    </Tabs>
  </div>
);
