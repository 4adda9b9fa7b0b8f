import { SystemBars } from '../../../toolkit/device/SystemBars';
import { simulatedDevices } from '../../../toolkit/device/simulatedDevices';
import './PhoneBars.css';

const phone = simulatedDevices.find(({ name }) => name === 'Medium Android phone')!;

/** Imitates the system bars of an Android phone. The page around them needs the class `example-page`. */
export const PhoneBars = () => <SystemBars device={phone} />;
