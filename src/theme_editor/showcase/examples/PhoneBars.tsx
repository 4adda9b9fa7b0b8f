import { SystemBars } from '../../../toolkit/device/SystemBars';
import { simulatedDevices } from '../../../toolkit/device/simulatedDevices';
import './PhoneBars.css';

const phone = simulatedDevices.find(({ name }) => name === 'Medium Android phone')!;

/** The bars of an Android phone, for a page of the class `example-page`. */
export const PhoneBars = () => <SystemBars device={phone} />;
