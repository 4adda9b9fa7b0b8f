import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Button } from '../../controls/Button';
import { IconButton } from '../../controls/IconButton';
import { IconView } from '../../controls/IconView';
import { PageStack } from '../../navigation/PageStack';
import { useViews } from '../../navigation/useViews';
import { BottomPanel } from '../../overlays/BottomPanel';
import { ConfirmDialog } from '../../overlays/ConfirmDialog';
import { ContextMenu } from '../../overlays/ContextMenu';
import { DrawerDestinations } from '../../overlays/DrawerDestinations';
import { MenuBar } from '../../overlays/MenuBar';
import { SideDrawer } from '../../overlays/SideDrawer';
import { usePopupMenu } from '../../overlays/usePopupMenu';
import { useToasts } from '../../overlays/useToasts';
import { BottomSheetShowcase, ModalBottomSheetShowcase } from '../../samples/overlays/BottomSheetShowcases';
import { AlertDialogShowcase } from '../../samples/overlays/DialogShowcases';
import { SnackBarShowcase } from '../../samples/overlays/SnackBarShowcases';
import { baselineTheme } from '../../theme/baselineTheme';
import { ThemeScope } from '../../theme/ThemeScope';

const schemes = Array.from({ length: 56 }, (_, index) => ({ label: `Scheme ${index + 1}` }));
const places = [
  { label: 'Inbox', icon: editorIcon('home') },
  { label: 'Favorites', icon: editorIcon('favorite') },
];

export default function Overlays() {
  return (
    <div style={{ height: 'max(400px, 100dvh - 100px)' }}>
      <PageStack>
        <Samples />
      </PageStack>
    </div>
  );
}

function Samples() {
  const { open } = useViews();
  const toasts = useToasts();
  const [done, setDone] = useState('');
  const [scheme, setScheme] = useState(30);
  const action = (label: string) => ({ label, onPress: () => setDone(label) });
  const fileMenu = [
    { ...action('Open'), leading: <IconView icon={editorIcon('home')} />, trailing: 'Ctrl+O' },
    { ...action('Share'), isDisabled: true },
    { label: 'Color', entries: [action('Red'), action('Green')] },
  ];
  const schemeMenu = usePopupMenu({ label: 'Schemes', entries: schemes, selected: scheme, onPick: setScheme });
  const moreMenu = usePopupMenu({ label: 'More', entries: fileMenu });
  const destinations = <DrawerDestinations destinations={places} selected={0} onSelect={() => {}} />;

  async function confirm() {
    const agreed = await open<boolean>(
      <ConfirmDialog title="Delete block?">Its settings are lost, and the page closes up.</ConfirmDialog>,
    );
    setDone(agreed ? 'Deleted' : 'Kept');
  }
  const panel = (
    <BottomPanel label="Lines">
      {schemes.map(({ label }) => (
        <p key={label} style={{ padding: 16 }}>
          {label}
        </p>
      ))}
    </BottomPanel>
  );
  return (
    <div style={{ height: '100%', padding: 8, overflow: 'auto' }}>
      <div className="gallery-samples">
        <output>{done}</output>
        <Button {...schemeMenu}>{schemes[scheme]!.label}</Button>
        <IconButton {...moreMenu} label="More" icon={editorIcon('more_vert')} />
        <Button onPress={confirm}>Dialog</Button>
        <Button onPress={() => open(panel)}>Panel</Button>
        <Button onPress={() => open(<SideDrawer label="Menu">{destinations}</SideDrawer>)}>Drawer</Button>
        <Button onPress={() => toasts.show({ text: 'Updating', kind: 'work' })}>Work</Button>
        <Button onPress={() => toasts.hide()}>End work</Button>
        <Button onPress={() => toasts.show({ text: 'The site did not answer', kind: 'error' })}>Fail</Button>
        <Button onPress={() => toasts.offerUndo('Deleted', () => setDone('Kept'))}>Delete</Button>
      </div>
      <div className="gallery-samples">
        <MenuBar
          label="Menus"
          menus={[
            { label: 'File', entries: fileMenu },
            { label: 'Help', entries: [action('About')] },
          ]}
        />
      </div>
      <ThemeScope theme={baselineTheme('dark', false)}>
        <OpenInOtherLook />
      </ThemeScope>
      <ContextMenu label="Here" entries={fileMenu}>
        <div style={{ padding: 24, border: '1px dashed' }}>Tap for a menu</div>
      </ContextMenu>
      <AlertDialogShowcase />
      <SnackBarShowcase />
      <BottomSheetShowcase />
      <ModalBottomSheetShowcase />
    </div>
  );
}

function OpenInOtherLook() {
  const { open } = useViews();
  return (
    <Button onPress={() => open(<ConfirmDialog title="Dark">It looks like its button.</ConfirmDialog>)}>Dark</Button>
  );
}
