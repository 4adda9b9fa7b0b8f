import { action, makeObservable, observable, observableRef } from 'mobx';
import type { SnackBarProps } from './SnackBar';

export interface Toast extends SnackBarProps {
  /** It waits its turn as others do. Only an action, which the owner may still want, replaces the one before. */
  hasCloseButton?: boolean;
  /** In milliseconds, counted from when it can be read. */
  duration?: number;
  /** The last toast on a topic takes the place of those before it. */
  topic?: string;
  /** Tells what came of a save. The last one counts. */
  isOutcome?: boolean;
}

const tellsOfWork = ({ isBusy, kind }: Toast) => isBusy && kind !== 'error';

const DURATION = 4000;
/** Also the keyboard must get to what a toast offers. */
const DURATION_WITH_ACTION = 10_000;
const LEAVING = 150;

/** Toasts wait for each other, so that each can be read. One that offers something lets the others pass, and comes back. */
export class ToastQueue {
  shown: Toast | null = null;
  isLeaving = false;
  /** Tells toasts apart that say the same. */
  count = 0;
  private waiting: Toast[] = [];
  private isHeld = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    makeObservable<this, 'showNext'>(this, {
      shown: observableRef,
      isLeaving: observable,
      dismiss: action,
      showNext: action,
    });
  }

  show(toast: Toast): void {
    // "Undo" means what was done last, and never takes the place of a button that somebody is about to press.
    if (toast.action) this.drop((earlier) => earlier.action !== undefined);
    if (toast.isOutcome) this.drop((earlier) => earlier.isOutcome);
    // The mouse may rest on the success before, and hold it.
    if (toast.kind === 'error') this.drop((earlier) => earlier.isOutcome && !earlier.action);
    if (toast.topic) this.drop((earlier) => earlier.topic === toast.topic);
    this.waiting.push(toast);
    if (!this.shown) this.showNext();
    else if (this.shown.action && !this.isHeld && !this.isLeaving) {
      this.waiting.push(this.shown);
      this.dismiss();
    }
  }

  /** Says what was done, and how it can be taken back. What was done several times is taken back step by step. */
  offerUndo(text: string, undo: () => void, topic?: string): void {
    const offered = this.isLeaving ? this.waiting : [this.shown, ...this.waiting];
    const earlier = offered.find((toast) => toast?.action && toast.text === text);
    const onPress = () => {
      undo();
      if (earlier) this.show(earlier);
    };
    this.show({ text, action: { label: 'Undo', onPress }, topic });
  }

  /** What toasts offer was meant for something that isn't here any more. */
  withdrawOffers(): void {
    this.drop(({ action }) => action !== undefined);
  }

  /** Work has ended: what told of it goes. That may be a toast that still waits, since others stay to be read. */
  hide(): void {
    if (this.shown && tellsOfWork(this.shown) && !this.isLeaving) {
      this.dismiss();
    } else {
      const ended = this.waiting.findIndex(tellsOfWork);
      if (ended >= 0) this.waiting.splice(ended, 1);
    }
  }

  /** Whoever points at a toast, or is about to answer it, keeps it. */
  hold(isHeld: boolean): void {
    this.isHeld = isHeld;
    clearTimeout(this.timer);
    if (!this.shown || this.isLeaving || isHeld) return;
    const { duration, action: answer } = this.shown;
    this.timer = setTimeout(() => this.dismiss(), duration ?? (answer ? DURATION_WITH_ACTION : DURATION));
  }

  dismiss(): void {
    if (!this.shown || this.isLeaving) return;
    clearTimeout(this.timer);
    this.isLeaving = true;
    setTimeout(() => this.showNext(), LEAVING);
  }

  /** Whoever saves or tries again waits for what comes of it, and would take what came of the time before for that. */
  dismissOutcomes(): void {
    this.drop(({ kind, isBusy, action, isOutcome }) => kind === 'error' || isOutcome || (!isBusy && !action));
  }

  private drop(isOver: (toast: Toast) => boolean | undefined): void {
    this.waiting = this.waiting.filter((toast) => !isOver(toast));
    if (this.shown && isOver(this.shown)) this.dismiss();
  }

  private showNext(): void {
    this.isLeaving = false;
    const next = this.waiting.findIndex(({ action, isOutcome }) => !action || isOutcome);
    this.shown = this.waiting.splice(Math.max(next, 0), 1)[0] ?? null;
    this.count++;
    this.hold(false);
  }
}
