import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { Page } from '../navigation/Page';
import { SampleNavigationBar } from '../samples/bars/NavigationBarShowcases';
import { FilledButtonShowcase, OutlinedButtonShowcase } from '../samples/buttons/ButtonShowcases';
import { CardShowcase } from '../samples/surfaces/CardShowcase';
import { baselineTheme } from '../theme/baselineTheme';
import type { Theme } from '../theme/Theme';
import { ThemeScope } from '../theme/ThemeScope';
import { DemoHostApp } from './DemoHostApp';
import { DevicePreview } from './DevicePreview';
import { simulatedDevices } from './simulatedDevices';

const theme = baselineTheme('light', true);
const page = (
  <Page title="Shop" bottomBar={<SampleNavigationBar />}>
    <FilledButtonShowcase />
    <OutlinedButtonShowcase />
    <CardShowcase />
  </Page>
);

const nextFrame = () => new Promise(requestAnimationFrame);

const withCardRadius = (radius: number): Theme => {
  const { components } = theme;
  return { ...theme, components: { ...components, card: { ...components.card, radius } } };
};

let phone: Root;
let radius = 0;
const drag = () =>
  flushSync(() =>
    phone.render(
      <ThemeScope theme={withCardRadius(++radius % 30)}>
        <DemoHostApp deviceIndex={1} page={page} />
      </ThemeScope>,
    ),
  );

const ROW = 460;
let list: HTMLElement;
const isDrawn = () => {
  const { top, bottom } = list.getBoundingClientRect();
  return [...list.querySelectorAll('.device-frame')].every((device) => {
    const place = device.getBoundingClientRect();
    return place.bottom < top || place.top > bottom || device.querySelector('.page') !== null;
  });
};

export default {
  'a dragged setting reaches a phone in use': {
    async stage(element: HTMLElement) {
      phone = createRoot(element);
      drag();
      while (!element.querySelector('iframe')?.contentDocument?.querySelector('.page')) await nextFrame();
    },
    round: drag,
    budget: 'one frame, 16 ms',
  },
  '60 small previews are scrolled by a row, until all in view are drawn': {
    async stage(element: HTMLElement) {
      list = element;
      element.style.cssText = `height: 700px; overflow: auto`;
      createRoot(element).render(
        <ThemeScope theme={theme}>
          <div style={{ display: 'grid', gridTemplateColumns: 'repeat(4, 200px)', gridAutoRows: ROW }}>
            {Array.from({ length: 60 }, (_, index) => (
              <DevicePreview key={index} device={simulatedDevices[1]!} theme={theme}>
                {page}
              </DevicePreview>
            ))}
          </div>
        </ThemeScope>,
      );
      while (!element.querySelector('.page')) await nextFrame();
    },
    async round() {
      const isAtEnd = list.scrollTop + list.clientHeight >= list.scrollHeight;
      list.scrollTop = isAtEnd ? 0 : list.scrollTop + ROW;
      while (!isDrawn()) await nextFrame();
    },
  },
};
