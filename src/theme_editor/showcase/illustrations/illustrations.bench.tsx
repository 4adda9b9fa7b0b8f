import { createRoot } from 'react-dom/client';
import { ThemeSettingsStore } from '../../../theme_store/ThemeSettingsStore';
import { DeviceFrame } from '../../../toolkit/device/DeviceFrame';
import { simulatedDevices } from '../../../toolkit/device/simulatedDevices';
import { PageStack } from '../../../toolkit/navigation/PageStack';
import { ThemeScope } from '../../../toolkit/theme/ThemeScope';
import { IllustrationsDemoPage } from './IllustrationsDemoPage';

const store = new ThemeSettingsStore();
const scrolled = (element: HTMLElement) =>
  element.querySelector('iframe')!.contentDocument!.querySelector<HTMLElement>('.illustrations-demo')!;

async function stage(element: HTMLElement) {
  element.style.height = '100vh';
  createRoot(element).render(
    <ThemeScope theme={store.theme('light')}>
      <PageStack>
        <DeviceFrame device={simulatedDevices[0]!}>
          <IllustrationsDemoPage store={store} />
        </DeviceFrame>
      </PageStack>
    </ThemeScope>,
  );
  const isReady = () => element.querySelector('iframe')?.contentDocument?.querySelector('.recolored-svg > svg');
  while (!isReady()) await new Promise(requestAnimationFrame);
}

export default {
  'the 1,000 illustrations are scrolled': { stage, scrolled, slowdown: 4, budget: '10 % late' },
};
