import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Page } from '../../../toolkit/navigation/Page';
import { TabBar } from '../../../toolkit/navigation/TabBar';
import { TabPager } from '../../../toolkit/navigation/TabPager';
import { Tabs } from '../../../toolkit/navigation/Tabs';
import { EditorAboutButton } from '../../frame/EditorAboutButton';
import type { ThemeViewProps } from '../../kit/ThemePanel';
import { useEditorSettings } from '../../kit/useEditorSettings';
import { componentTabs, type SampleBlock } from './componentTabs';
import { SampleList } from './SampleList';
import './ThemedComponentsPage.css';

/** A demo app that shows all components, with a tab for each kind. */
export const ThemedComponentsPage = observer(function ThemedComponentsPage({ store }: ThemeViewProps) {
  const editor = useEditorSettings();
  const [tabs] = useState(() =>
    componentTabs({ store }).map(({ label, blocks }) => ({ label, content: <SampleBlocks blocks={blocks} /> })),
  );
  return (
    <Tabs
      tabs={tabs}
      selected={editor.simulatorComponentsIndex}
      onSelect={(index) => editor.set('simulatorComponentsIndex', index)}
    >
      <Page
        title="Themed Components"
        className="themed-components"
        actions={<EditorAboutButton />}
        tabBar={<TabBar label="Components" isScrollable />}
      >
        <TabPager />
      </Page>
    </Tabs>
  );
});

const SampleBlocks = ({ blocks }: { blocks: readonly SampleBlock[] }) =>
  blocks.map(([ground, ...samples], index) => (
    <div key={index} className="sample-block" data-ground={ground}>
      <SampleList samples={samples} />
    </div>
  ));
