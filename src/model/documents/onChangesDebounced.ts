import { _getGlobalState } from 'mobx';
import { whenIdle } from '../../platform/inIdleTime';

const TICK = 250;

/**
 * Calls back once the owner pauses after a change, after a second of changes without a pause, and when the page is left.
 * Whatever changes is shown somewhere, so MobX has run. To observe all that could change would cost more with each letter
 * that is typed.
 */
export function onChangesDebounced(callback: () => void): void {
  let lastRunId = 0;
  let busyTicks = 0;
  setInterval(() => {
    const { runId } = _getGlobalState();
    const isBusy = runId !== lastRunId;
    lastRunId = runId;
    if (isBusy) busyTicks++;
    if (busyTicks === 0 || (isBusy && busyTicks < 3)) return;
    busyTicks = 0;
    whenIdle(() => {
      callback();
      lastRunId = _getGlobalState().runId;
    }, TICK);
  }, TICK);
  // A phone may end the page in the background.
  document.addEventListener('visibilitychange', callback);
  addEventListener('pagehide', callback);
}
