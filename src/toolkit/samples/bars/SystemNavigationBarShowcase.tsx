import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconView } from '../../controls/IconView';
import { ListTile } from '../../controls/ListTile';
import { DeviceBody } from '../../device/DeviceBody';
import { SystemBars } from '../../device/SystemBars';
import { simulatedDevices } from '../../device/simulatedDevices';
import './SystemNavigationBarShowcase.css';

const phone = simulatedDevices.find(({ name }) => name === 'Samsung Galaxy S20')!;

/** The lower end of an Android phone. The app's content continues behind the system's navigation bar. */
export const SystemNavigationBarShowcase = () => (
  <div className="system-navigation-bar-showcase" inert>
    <DeviceBody device={phone}>
      <div className="device-screen">
        <SystemBars device={phone} />
        <div className="system-navigation-bar-app">
          {['Above the navigation bar', 'Behind the navigation bar'].map((place) => (
            <ListTile key={place} title={place} leading={<IconView icon={editorIcon('widgets')} />} />
          ))}
        </div>
      </div>
    </DeviceBody>
  </div>
);
