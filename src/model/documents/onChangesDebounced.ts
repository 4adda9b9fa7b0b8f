import { _getGlobalState } from 'mobx';
import { whenIdle } from '../../platform/inIdleTime';

const TICK = 250;

/**
 * Calls back when the owner pauses after a change, every second while changes go on, and when the page is hidden.
 * Changes are noticed by MobX's run counter, because observing every field would slow down typing.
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
  // A phone may close a page in the background without any further event.
  document.addEventListener('visibilitychange', callback);
  addEventListener('pagehide', callback);
}
