import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../controls/IconButton';
import { IconView } from '../controls/IconView';
import { usePopupMenu } from '../overlays/usePopupMenu';
import './SimulatorDevicePopupMenu.css';
import { type SimulatedDevice, simulatedDevices } from './simulatedDevices';

export interface SimulatorDevicePopupMenuProps {
  /** The device's index in `simulatedDevices`. */
  deviceIndex: number;
  onChanged: (index: number) => void;
}

export function SimulatorDevicePopupMenu({ deviceIndex, onChanged }: SimulatorDevicePopupMenuProps) {
  const menu = usePopupMenu({
    label: 'Device',
    entries: simulatedDevices.map((device, index) => ({
      label: device.name,
      leading: <DeviceIcon device={device} isCurrent={index === deviceIndex} />,
    })),
    selected: deviceIndex,
    onPick: onChanged,
  });
  const current = simulatedDevices[deviceIndex]!;
  return (
    <IconButton {...menu} label={`Device: ${current.name}`} hasTooltip={false}>
      <DeviceIcon device={current} isCurrent />
    </IconButton>
  );
}

const DeviceIcon = ({ device: { icon, iconSize }, isCurrent }: { device: SimulatedDevice; isCurrent: boolean }) => (
  <span className="simulator-device-icon">
    <IconView
      icon={editorIcon(icon)}
      size={iconSize}
      color={isCurrent ? 'var(--text-button-foreground)' : 'var(--on-surface)'}
    />
  </span>
);
