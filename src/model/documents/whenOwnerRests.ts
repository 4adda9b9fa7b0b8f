import { _getGlobalState } from 'mobx';
import { whenIdle } from '../../platform/inIdleTime';

const TICK = 250;

/**
 * Calls back when the owner pauses after a change, after a second of changes without a pause, and when the page is left.
 * What somebody changes is shown somewhere, so MobX has run. To follow all that could be changed would cost more with each
 * letter that is typed.
 */
export function whenOwnerRests(look: () => void): void {
  let seen = 0;
  let busyTicks = 0;
  setInterval(() => {
    const { runId } = _getGlobalState();
    const isBusy = runId !== seen;
    seen = runId;
    if (isBusy) busyTicks++;
    if (busyTicks === 0 || (isBusy && busyTicks < 3)) return;
    busyTicks = 0;
    whenIdle(() => {
      look();
      seen = _getGlobalState().runId;
    }, TICK);
  }, TICK);
  // A phone may end the page in the background.
  document.addEventListener('visibilitychange', look);
  addEventListener('pagehide', look);
}
