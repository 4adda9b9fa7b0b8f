import { useState } from 'react';
import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { ComboBox } from '../controls/ComboBox';
import { IconButton } from '../controls/IconButton';
import { IconView } from '../controls/IconView';
import { ContextMenu } from '../overlays/ContextMenu';
import { MenuBar } from '../overlays/MenuBar';
import { useMessages } from '../overlays/useMessages';
import { usePopupMenu } from '../overlays/usePopupMenu';
import './MenuSamples.css';
import { Samples } from './Samples';

const picture = (icon: EditorIconName) => <IconView icon={editorIcon(icon)} />;

const options = [1, 2, 3, 4, 5].map((number) => ({ label: `Option ${number}` }));
const tiles = [
  { label: 'Alarm', leading: picture('alarm') },
  { label: 'Wood cabin', leading: picture('cabin') },
  { label: 'Surveillance', leading: picture('camera_outdoor_rounded') },
  { label: 'Water damage', leading: picture('water_damage') },
];

export function PopupMenuSamples() {
  const optionsMenu = usePopupMenu({ label: 'Options', entries: options });
  const tilesMenu = usePopupMenu({ label: 'Tiles', entries: tiles });
  return (
    <Samples>
      <IconButton {...optionsMenu} label="Options" icon={editorIcon('more_vert')} />
      <IconButton {...tilesMenu} label="Tiles" icon={editorIcon('more_horiz')} />
    </Samples>
  );
}

const settings = [
  { value: 'one', label: 'Alarm settings', icon: editorIcon('alarm') },
  { value: 'two', label: 'Disabled settings', icon: editorIcon('settings'), isDisabled: true },
  { value: 'three', label: 'Cabin overview', icon: editorIcon('cabin') },
  { value: 'four', label: 'Surveillance view', icon: editorIcon('camera_outdoor_rounded') },
  { value: 'five', label: 'Water alert', icon: editorIcon('water_damage') },
];

export function DropdownMenuSample() {
  const [value, onChange] = useState('one');
  return <ComboBox label="DropdownMenu" options={settings} value={value} onChange={onChange} />;
}

export const ContextMenuSample = () => (
  <ContextMenu label="Sample" entries={tiles} opensOnTap>
    <div className="context-menu-sample">The new M3 MenuAnchor is cool!</div>
  </ContextMenu>
);

export function MenuBarSample() {
  const messages = useMessages();
  const says = (label: string) => ({ label, onPress: () => messages.show({ text: `${label}!` }) });
  const menus = [
    { label: 'File', entries: [says('Save now'), says('Load now'), says('Quit')] },
    { label: 'Style', entries: [says('Bold'), says('Italic'), says('Underline')] },
    { label: 'View', entries: [{ label: 'Disabled item', isDisabled: true }, says('Minify')] },
  ];
  return <MenuBar label="Sample" menus={menus} />;
}
