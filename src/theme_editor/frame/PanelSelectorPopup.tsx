import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../../toolkit/controls/IconButton';
import { usePopupMenu } from '../../toolkit/overlays/usePopupMenu';
import { PopupColorSwatch } from '../kit/PopupColorSwatch';
import { panelDirectory } from '../panels/panelDirectory';

export interface PanelSelectorPopupProps {
  /** The current panel's index in `panelDirectory`. */
  index: number;
  onChange: (index: number) => void;
}

export function PanelSelectorPopup({ index, onChange }: PanelSelectorPopupProps) {
  const menu = usePopupMenu({
    label: 'Panel',
    entries: panelDirectory.map(({ title, icon }, place) => ({
      label: title,
      leading: <PopupColorSwatch value={place} icon={icon} isCurrent={place === index} />,
    })),
    selected: index,
    onPick: onChange,
  });
  return <IconButton {...menu} label="Choose another panel" icon={editorIcon('more_vert')} />;
}
