/*
 * Shows two icon buttons that open popup menus, one with plain options and one with icons before
 * the labels, below an optional heading. The entries have no handlers, so choosing one changes
 * nothing in this sample.
 */
import { type EditorIconName, editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconButton } from '../../controls/IconButton';
import { IconView } from '../../controls/IconView';
import { usePopupMenu } from '../../overlays/usePopupMenu';
import { SampleHeading } from '../SampleHeading';
import { Samples, type WithHeading } from '../Samples';

const options = [1, 2, 3, 4, 5].map((number) => ({ label: `Option ${number}` }));

/**
 * EditorIconName limits the icon to names in the catalogue, so a misspelt one fails when types are
 * checked.
 */
const tile = (label: string, icon: EditorIconName) => ({ label, leading: <IconView icon={editorIcon(icon)} /> });
const tiles = [
  tile('Alarm', 'alarm'),
  tile('Wood cabin', 'cabin'),
  tile('Surveillance', 'camera_outdoor_rounded'),
  tile('Water damage', 'water_damage'),
];

export function PopupMenuButtonShowcase({ showHeading }: WithHeading) {
  // Each button needs its own hook call. The result is spread on the button before label and icon,
  // so those two win over anything of the same name in it.
  const optionsMenu = usePopupMenu({ label: 'Options', entries: options });
  const tilesMenu = usePopupMenu({ label: 'Tiles', entries: tiles });
  return (
    <>
      {showHeading && <SampleHeading title="PopupMenuButton">The classic Material popup menu.</SampleHeading>}
      <Samples gap="16px">
        <IconButton {...optionsMenu} label="Options" icon={editorIcon('more_vert')} />
        <IconButton {...tilesMenu} label="Tiles" icon={editorIcon('more_horiz')} />
      </Samples>
    </>
  );
}
