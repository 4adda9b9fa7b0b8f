import { createAtom } from 'mobx';

let timer: ReturnType<typeof setTimeout>;
const second = createAtom('second', waitForNext, () => clearTimeout(timer));

function waitForNext() {
  timer = setTimeout(
    () => {
      waitForNext();
      second.reportChanged();
    },
    1000 - (Date.now() % 1000),
  );
}

/**
 * Makes the calling observer redraw at the next second. All observers share one timer, which stops when none is left.
 */
export const followSeconds = () => void second.reportObserved();
