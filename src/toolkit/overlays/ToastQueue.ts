import { action, computed, makeObservable, observable, observableRef, when } from 'mobx';
import type { ThemeSource } from '../theme/ThemeScope';
import type { SnackBarProps } from './SnackBar';

/** Its `action` closes it, too. One without `onPress` does nothing else. */
export interface Toast extends SnackBarProps {
  /** Time in milliseconds for which the toast is shown. */
  duration?: number;
  /** A new toast replaces earlier ones with the same topic. */
  topic?: string;
  /** Tells how a request has ended. Whatever it offers goes with the next request. */
  isResult?: boolean;
  /** Without it, the toast looks like its page. */
  theme?: ThemeSource | null;
  /** Tells, for observers, that the action has nothing left to do. The toast goes then. */
  isOver?: () => boolean;
  /** What an “Undo” changes back. */
  subject?: object;
}

const isWork = ({ kind }: Toast) => kind === 'work';
const isOffer = ({ action }: Toast) => action?.onPress !== undefined;
/** Tells that something was done, and nothing else. */
const isNews = ({ kind, action }: Toast) => !kind && !action;

/** What goes when a new toast comes. All others stay to be read, and the new one waits for them. */
const replaces = (toast: Toast, earlier: Toast) =>
  // “Undo” has to mean the latest change. A save is none, so “Save all” leaves it.
  (isOffer(toast) && isOffer(earlier) && (!toast.isResult || earlier.isResult)) ||
  // An error is told at once, even while the mouse keeps an earlier success open.
  ((isNews(toast) || toast.kind === 'error') && isNews(earlier)) ||
  (toast.topic !== undefined && toast.topic === earlier.topic);

/** An offer leaves enough time to reach its button with the keyboard. */
const durationOf = (toast: Toast) => toast.duration ?? (isWork(toast) ? 30_000 : isOffer(toast) ? 10_000 : 4000);
const LEAVING = 150;

interface ToastPlace {
  row: Element;
  /** The first toast that may be shown there. */
  from: number;
}

const byPosition = ({ row: one }: ToastPlace, { row: other }: ToastPlace) =>
  one.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING ? -1 : 1;

/** Shows toasts one after the other. An offer gives way to new ones, and comes back after them. */
export class ToastQueue {
  shown: Toast | null = null;
  isLeaving = false;
  /** Number of toasts shown so far: a key that differs even between toasts with the same text. */
  count = 0;
  /** When the owner has last pressed what a toast offers. */
  answeredAt = Number.NEGATIVE_INFINITY;
  private rows: readonly ToastPlace[] = [];
  private waiting: Toast[] = [];
  /** The latest change that can be undone, after those to which its “Undo” leads. */
  private undoable: Toast[] = [];
  private isHeld = false;
  private isCovered = false;
  private timer?: ReturnType<typeof setTimeout>;
  /** Milliseconds that the toast had left at `runsSince`, which is infinite while its time stands still. */
  private timeLeft = 0;
  private runsSince = Number.POSITIVE_INFINITY;
  private stopWatching = () => {};

  constructor() {
    makeObservable<this, 'rows' | 'showNext'>(this, {
      shown: observableRef,
      isLeaving: observable,
      count: observable,
      rows: observableRef,
      row: computed,
      addRow: action,
      dismiss: action,
      showNext: action,
    });
  }

  /** Where the toast is shown: in the topmost page, or in the dialog that is open over it. */
  get row(): Element | undefined {
    return this.rows.findLast(({ from }) => from <= this.count)?.row;
  }

  /**
   * Adds a place for toasts. A new page takes over the one that is shown. A dialog waits for the next, since nothing may
   * move while it opens. Returns a function that removes the place.
   */
  addRow(row: Element, isInDialog: boolean): () => void {
    const place = { row, from: isInDialog ? this.count + 1 : 0 };
    this.rows = [...this.rows, place].sort(byPosition);
    return action(() => {
      this.rows = this.rows.filter((other) => other !== place);
    });
  }

  show(toast: Toast): void {
    this.drop((earlier) => replaces(toast, earlier));
    this.waiting.push(toast);
    if (!this.shown) this.showNext();
    else if ((isOffer(this.shown) || this.isCovered) && !this.isHeld && !this.isLeaving) {
      this.waiting.push(this.shown);
      this.dismiss();
    }
  }

  /**
   * Shows a toast that can undo a change. Its “Undo” brings back the toast that this one has replaced, so that changes are
   * taken back one by one. Those that owners try one after the other have the same `subject`: for them, this goes on
   * after their toasts have gone.
   */
  offerUndo(text: string, undo: (() => void) & Pick<Toast, 'isOver'>, subject: object = {}): void {
    const { isOver } = undo;
    if (isOver?.()) {
      this.show({ text });
      return;
    }
    const onPress = () => {
      undo();
      this.undoable = this.undoable.slice(0, this.undoable.indexOf(toast));
      const before = this.undoable.findLast((it) => !it.isOver?.());
      if (before) this.show(before);
    };
    const toast: Toast = { text, action: { label: 'Undo', onPress }, isOver, subject };
    const isLatestOffered = [this.shown, ...this.waiting].some((it) => it === this.undoable.at(-1));
    const earlier = this.undoable.filter((it) => isLatestOffered || it.subject === subject);
    this.undoable = [...earlier, toast];
    this.show(toast);
  }

  /** Removes offers such as “Undo”, for when what they apply to is gone. */
  dismissActions(): void {
    this.undoable = [];
    this.drop(isOffer);
  }

  /** Removes the toast about work in progress, shown or still waiting. Other toasts stay long enough to be read. */
  hide(): void {
    if (this.shown && isWork(this.shown) && !this.isLeaving) {
      this.dismiss();
    } else {
      const ended = this.waiting.findIndex(isWork);
      if (ended >= 0) this.waiting.splice(ended, 1);
    }
  }

  /** Keeps the toast open while the mouse or the focus is on it. */
  hold(isHeld: boolean): void {
    if (isHeld === this.isHeld) return;
    this.isHeld = isHeld;
    // Whoever was about to take it gets the whole time again.
    if (this.shown) this.timeLeft = durationOf(this.shown);
    this.countDown();
  }

  /** Stops the toast's time while a menu or dialog lies over it, since nobody can use it then. */
  cover(isCovered: boolean): void {
    if (isCovered === this.isCovered) return;
    this.isCovered = isCovered;
    this.countDown();
  }

  /** Lets the toast's time run, or stand still. */
  private countDown(): void {
    clearTimeout(this.timer);
    const now = performance.now();
    this.timeLeft -= Math.max(0, now - this.runsSince);
    const isRunning = this.shown && !this.isLeaving && !this.isHeld && !this.isCovered;
    this.runsSince = isRunning ? now : Number.POSITIVE_INFINITY;
    if (isRunning) this.timer = setTimeout(() => this.dismiss(), this.timeLeft);
  }

  dismiss(): void {
    if (!this.shown || this.isLeaving) return;
    this.isLeaving = true;
    this.countDown();
    setTimeout(() => this.showNext(), LEAVING);
  }

  /** Call this before saving or trying again, so that nobody takes an earlier result for the new one. */
  dismissResults(): void {
    this.drop((toast) => !isWork(toast) && (toast.isResult || !isOffer(toast)));
  }

  private drop(isOver: (toast: Toast) => boolean): void {
    this.waiting = this.waiting.filter((toast) => !isOver(toast));
    if (this.shown && isOver(this.shown)) this.dismiss();
  }

  private showNext(): void {
    this.isLeaving = false;
    this.stopWatching();
    this.waiting = this.waiting.filter(({ isOver }) => !isOver?.());
    const next = this.waiting.findIndex((toast) => !isOffer(toast) || toast.isResult);
    this.shown = this.waiting.splice(Math.max(next, 0), 1)[0] ?? null;
    this.count++;
    this.isHeld = false;
    this.timeLeft = this.shown ? durationOf(this.shown) : 0;
    this.countDown();
    const { isOver } = this.shown ?? {};
    if (isOver) this.stopWatching = when(isOver, () => this.dismiss());
  }
}
