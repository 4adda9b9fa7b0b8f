import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { TapTarget } from '../../content/TapTarget';
import { Button } from '../../controls/Button';
import { Dropdown } from '../../controls/Dropdown';
import { FloatingButton } from '../../controls/FloatingButton';
import { IconButton } from '../../controls/IconButton';
import { BottomNavigationBar } from '../../navigation/BottomNavigationBar';
import { CollapsingAppBar } from '../../navigation/CollapsingAppBar';
import { Page } from '../../navigation/Page';
import { PageStack } from '../../navigation/PageStack';
import { TabBar } from '../../navigation/TabBar';
import { TabPager } from '../../navigation/TabPager';
import { Tabs } from '../../navigation/Tabs';
import { useViews } from '../../navigation/useViews';
import { DrawerDestinations } from '../../overlays/DrawerDestinations';
import { PageSheet } from '../../overlays/PageSheet';

const places = [
  { label: 'Home', icon: editorIcon('home') },
  { label: 'Favorites', icon: editorIcon('favorite_border'), badge: '3' },
  { label: 'Settings', icon: editorIcon('settings') },
];
const kinds = ['Block', 'Page'].map((value) => ({ value, label: value }));
const lines = Array.from({ length: 40 }, (_, index) => `Line ${index + 1}`);

/** Pages and dialogs that are opened here stay inside the box. */
export default function Pages() {
  return (
    <div style={{ height: 'max(400px, 100dvh - 100px)' }}>
      <PageStack>
        <FirstPage />
      </PageStack>
    </div>
  );
}

function FirstPage() {
  const { open, openFrom } = useViews();
  const [result, setResult] = useState('');
  const [selected, onSelect] = useState(0);
  const navigation = { destinations: places, selected, onSelect };
  const [isPlaying, setPlaying] = useState(false);
  return (
    <Page
      title="First page"
      actions={<IconButton label="Search" icon={editorIcon('search')} />}
      drawer={<DrawerDestinations {...navigation} />}
      floatingButton={<FloatingButton label="Add" icon={editorIcon('add')} />}
      bottomBar={<BottomNavigationBar {...navigation} />}
    >
      <div className="gallery-samples" style={{ padding: 16 }}>
        <output>{result}</output>
        <input aria-label="Note" placeholder="Note" />
        <Button onPress={async () => setResult((await open<string>(<NamePage depth={1} />)) ?? 'nothing')}>Name</Button>
        <Button onPress={() => open(<TabbedPage />)}>Tabs</Button>
        <Button onPress={() => open(<PicturePage />)}>Picture</Button>
        <Button onPress={() => open(<Page title="One task" isDialog />)}>Task</Button>
        <Button onPress={() => setPlaying(!isPlaying)}>{isPlaying ? 'Stop' : 'Play'}</Button>
        <PageSheet label="Player" isOpen={isPlaying} onClose={() => setPlaying(false)}>
          <p style={{ padding: '0 16px 24px' }}>Line after line</p>
        </PageSheet>
        <TapTarget
          label="Card"
          radius={12}
          style={{ padding: 24, background: 'var(--surface-variant)' }}
          onTap={(card) => openFrom(card, <Page title="Out of its card" />)}
        >
          Grows into a page
        </TapTarget>
        {lines.map((line) => (
          <p key={line} style={{ width: '100%' }}>
            {line}
          </p>
        ))}
      </div>
    </Page>
  );
}

function NamePage({ depth }: { depth: number }) {
  const { open, close } = useViews();
  const [name, setName] = useState('');
  return (
    <Page title={`Page ${depth}`}>
      <div className="gallery-samples" style={{ padding: 16 }}>
        <input aria-label="Name" placeholder="Name" value={name} onChange={(event) => setName(event.target.value)} />
        <Dropdown label="Kind" value="Block" options={kinds} />
        <Button onPress={() => close(name)}>Use</Button>
        <Button onPress={() => open(<NamePage depth={depth + 1} />)}>Next</Button>
      </div>
    </Page>
  );
}

function TabbedPage() {
  const tabs = places.map(({ label }) => ({
    label,
    content: (
      <div style={{ padding: 16 }}>
        <input aria-label={`Note in ${label}`} placeholder={label} />
        {lines.map((line) => (
          <p key={line}>{line}</p>
        ))}
      </div>
    ),
  }));
  return (
    <Tabs tabs={tabs}>
      <Page title="Tabs" tabBar={<TabBar />}>
        <TabPager />
      </Page>
    </Tabs>
  );
}

function PicturePage() {
  const background = <div style={{ height: '100%', background: 'linear-gradient(teal, gold)' }} />;
  return (
    <Page title="Picture" appBar={null}>
      <CollapsingAppBar
        title="Picture"
        height={220}
        background={background}
        isPinned
        isFloating
        isSnapping
        isStretching
      />
      {lines.map((line) => (
        <p key={line} style={{ padding: 16 }}>
          {line}
        </p>
      ))}
    </Page>
  );
}
