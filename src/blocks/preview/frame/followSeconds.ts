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

/** Lets an observer that calls it redraw with the next second: one timer for all, and none while nobody follows. */
export const followSeconds = () => void second.reportObserved();
