import type { SimulatedDevice } from './simulatedDevices';
import './SystemBars.css';

type StatusBarProps = Pick<SimulatedDevice, 'platform'> & Partial<Pick<SimulatedDevice['body'], 'cutout'>>;

export const StatusBar = ({ platform, cutout }: StatusBarProps) => (
  <div className="status-bar" data-platform={platform} data-cutout={cutout} aria-hidden="true">
    <span>9:41</span>
    <svg viewBox="0 0 44 12" width="44" height="12" fill="currentcolor">
      <path d="M0 8h3v4H0zM4.500 5.500h3V12h-3zM9 3h3v9H9zM13.500 0h3v12h-3z" />
      <path
        fillRule="evenodd"
        d="M23 0h16a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3H23a3 3 0 0 1-3-3V3a3 3 0 0 1 3-3m0 1a2 2 0 0 0-2 2v6a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2V3a2 2 0 0 0-2-2zm.500 1.500h11a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1h-11a1 1 0 0 1-1-1v-5a1 1 0 0 1 1-1M43 4v4q1-2 0-4"
      />
    </svg>
  </div>
);

export const SystemBars = ({ device: { platform, isTurned, body } }: { device: SimulatedDevice }) => (
  <>
    {body.statusBar > 0 && <StatusBar platform={platform} cutout={isTurned ? undefined : body.cutout} />}
    {body.systemBar > 0 && <div className="system-bar" data-platform={platform} aria-hidden="true" />}
  </>
);
