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
}

const isWork = ({ kind }: Toast) => kind === 'work';
const isOffer = ({ action }: Toast) => action?.onPress !== undefined;
/** Tells that something was done, and nothing else. */
const isNews = ({ kind, action }: Toast) => !kind && !action;

/** What goes when a new toast comes. All others stay to be read, and the new one waits for them. */
const replaces = (toast: Toast, earlier: Toast) =>
  // “Undo” has to mean the latest change.
  (isOffer(toast) && isOffer(earlier)) ||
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
  private rows: readonly ToastPlace[] = [];
  private waiting: Toast[] = [];
  private isHeld = false;
  private isCovered = false;
  private timer?: ReturnType<typeof setTimeout>;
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
   * Shows a toast that can undo a change. After several changes with the same text or topic, each “Undo” brings back the
   * toast for the change before.
   */
  offerUndo(text: string, undo: (() => void) & Pick<Toast, 'isOver'>, topic?: string): void {
    const { isOver } = undo;
    if (isOver?.()) {
      this.show({ text, topic });
      return;
    }
    // A change that replaces an earlier one has just ended the toast for that.
    const isUndone = this.isLeaving && !this.shown?.isOver;
    const offered = isUndone ? this.waiting : [this.shown, ...this.waiting];
    const isLike = (toast: Toast) => toast.text === text || (topic !== undefined && toast.topic === topic);
    const earlier = offered.findLast((toast) => toast?.action && isLike(toast));
    const onPress = () => {
      undo();
      if (earlier) this.show(earlier);
    };
    this.show({ text, action: { label: 'Undo', onPress }, topic, isOver });
  }

  /** Removes offers such as “Undo”, for when what they apply to is gone. */
  dismissActions(): void {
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
    this.countDown();
  }

  /** Keeps the toast while a menu or dialog lies over it, so that there is time to use it afterwards. */
  cover(isCovered: boolean): void {
    if (isCovered === this.isCovered) return;
    this.isCovered = isCovered;
    this.countDown();
  }

  private countDown(): void {
    clearTimeout(this.timer);
    if (!this.shown || this.isLeaving || this.isHeld || this.isCovered) return;
    this.timer = setTimeout(() => this.dismiss(), durationOf(this.shown));
  }

  dismiss(): void {
    if (!this.shown || this.isLeaving) return;
    clearTimeout(this.timer);
    this.isLeaving = true;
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
    const next = this.waiting.findIndex((toast) => !isOffer(toast));
    this.shown = this.waiting.splice(Math.max(next, 0), 1)[0] ?? null;
    this.count++;
    this.isHeld = false;
    this.countDown();
    const { isOver } = this.shown ?? {};
    if (isOver) this.stopWatching = when(isOver, () => this.dismiss());
  }
}
