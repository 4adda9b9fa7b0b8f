import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { baselineTheme } from '../theme/baselineTheme';
import { ThemeScope } from '../theme/ThemeScope';
import { ReorderList } from './ReorderList';
import { VirtualGrid } from './VirtualGrid';

const icons = Array.from({ length: 24_526 }, (_, index) => `icon_${index}`);
const searches = [icons, icons.filter((name) => name.includes('7'))];
const theme = baselineTheme('light', true);
let root: Root;
let plain: HTMLElement;
let turn = 0;

const draw = (items: readonly string[]) =>
  flushSync(() =>
    root.render(
      <ThemeScope theme={theme}>
        <div style={{ width: 400, height: 800 }}>
          <VirtualGrid label="Icons" columns={6} items={items} onPick={() => {}}>
            {(name) => <span>{name}</span>}
          </VirtualGrid>
        </div>
      </ThemeScope>,
    ),
  );

const stage = (element: HTMLElement) => {
  plain = document.createElement('div');
  element.after(plain);
  plain.style.cssText = 'display: grid; grid: auto-flow 66px / repeat(6, 66px); height: 800px; overflow: auto';
  root = createRoot(element);
  draw(icons);
};

/** For comparison, renders as many plain elements as the list does. */
const baseline = () => {
  const drawn = document.querySelectorAll('[role=option]').length;
  plain.innerHTML = Array.from({ length: drawn }, (_, index) => `<div><span>icon_${index}</span></div>`).join('');
};

const rows = Array.from({ length: 1000 }, (_, index) => `row ${index}`);

const drawRows = () =>
  flushSync(() =>
    root.render(
      <ThemeScope theme={theme}>
        <div style={{ width: 400, height: 800, overflow: 'auto' }}>
          <ReorderList label="Rows" items={rows.slice()} nameOf={(row) => row} onDrop={() => {}}>
            {(row) => <span>{row}</span>}
          </ReorderList>
        </div>
      </ThemeScope>,
    ),
  );

export default {
  'add a row to 1,000 that can be put in order': {
    stage(element: HTMLElement) {
      root = createRoot(element);
      drawRows();
    },
    round() {
      rows.push(`row ${rows.length}`);
      drawRows();
    },
    budget: '16 ms',
  },
  'draw another search in 24,526 icons': { stage, baseline, round: () => draw(searches[++turn % 2]!), budget: '16 ms' },
  'scroll them by a screen': {
    stage,
    baseline,
    round: () => {
      const grid = document.querySelector('[role=listbox]')!;
      grid.scrollTop += 800;
      grid.dispatchEvent(new Event('scroll'));
    },
    budget: '16 ms',
  },
};
