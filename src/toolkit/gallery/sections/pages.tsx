import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Button } from '../../controls/Button';
import { IconButton } from '../../controls/IconButton';
import { Page } from '../../navigation/Page';
import { PageStack } from '../../navigation/PageStack';
import { usePages } from '../../navigation/usePages';
import { BottomPanel } from '../../overlays/BottomPanel';
import { ConfirmDialog } from '../../overlays/ConfirmDialog';
import { SideDrawer } from '../../overlays/SideDrawer';
import { useMessages } from '../../overlays/useMessages';
import { useOpenMenu, usePopupMenu } from '../../overlays/usePopupMenu';

/** An application in a box: what it opens stays in it. */
export default function Pages() {
  return (
    <div style={{ height: 640 }}>
      <PageStack>
        <FirstPage />
      </PageStack>
    </div>
  );
}

const schemes = Array.from({ length: 56 }, (_, index) => ({ label: `Scheme ${index + 1}` }));

function FirstPage() {
  const { open } = usePages();
  const messages = useMessages();
  const openMenu = useOpenMenu();
  const [result, setResult] = useState('');
  const [scheme, setScheme] = useState(30);
  const schemeMenu = usePopupMenu({ label: 'Schemes', entries: schemes, selected: scheme, onPick: setScheme });

  const actions = (
    <IconButton
      label="More"
      icon={editorIcon('more_vert')}
      onPress={({ target }) =>
        openMenu(
          { label: 'More', entries: ['Edit', 'Share', 'Delete'].map((label) => ({ label, leading: null })) },
          target,
        )
      }
    />
  );
  const samples = {
    'Open a page': async () => setResult(`Page: ${await open<string>(<NamePage depth={1} />)}`),
    'Open a dialog': async () => {
      const agreed = await open<boolean>(
        <ConfirmDialog title="Delete block?">Its settings are lost, and the page closes up.</ConfirmDialog>,
      );
      setResult(`Dialog: ${agreed}`);
    },
    'Open a panel': () =>
      open(
        <BottomPanel label="Blocks">
          {schemes.map(({ label }) => (
            <p key={label} style={{ padding: 16 }}>
              {label}
            </p>
          ))}
        </BottomPanel>,
      ),
    'Open a drawer': () => open(<SideDrawer label="Menu">Menu</SideDrawer>),
    'Show progress': () => messages.show({ text: 'Updating', isBusy: true, duration: 30_000 }),
    'Hide it': () => messages.hide(),
    'Show an error': () => messages.show({ text: 'Unexpected response from server: (500) Error', kind: 'error' }),
  };
  return (
    <Page title="First page" actions={actions}>
      <div style={{ display: 'grid', gap: 8, padding: 16, justifyItems: 'start' }}>
        <output>{result}</output>
        <input aria-label="Note" placeholder="Note" />
        <Button kind="outlined" {...schemeMenu}>
          {schemes[scheme]!.label}
        </Button>
        {Object.entries(samples).map(([label, onPress]) => (
          <Button key={label} kind="tonal" onPress={onPress}>
            {label}
          </Button>
        ))}
        {schemes.map(({ label }) => (
          <p key={label}>{label}</p>
        ))}
      </div>
    </Page>
  );
}

function NamePage({ depth }: { depth: number }) {
  const { open, close } = usePages();
  const [name, setName] = useState('');
  return (
    <Page title={`Page ${depth}`}>
      <div style={{ display: 'grid', gap: 8, padding: 16, justifyItems: 'start' }}>
        <input aria-label="Name" placeholder="Name" value={name} onChange={(event) => setName(event.target.value)} />
        <Button onPress={() => close(name)}>Use the name</Button>
        <Button onPress={() => open(<NamePage depth={depth + 1} />)}>Open another page</Button>
      </div>
    </Page>
  );
}
