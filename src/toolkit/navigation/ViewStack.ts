import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import type { ReactElement } from 'react';
import { ToastQueue } from '../overlays/ToastQueue';
import type { ThemeSource } from '../theme/ThemeScope';
import { rememberFocus } from './rememberFocus';

/**
 * `over` covers the whole window. In a wide one, `beside` leaves the page's body in view. `replace` does the same, but
 * first closes what was opened from that page before.
 */
export type Place = 'over' | 'beside' | 'replace';

/** What the owner has changed in a view and not accepted yet. */
export interface UnsavedInput {
  /** The view's result if the owner wants to keep the input after all. */
  result?: unknown;
  /** Takes back what counts already. Input without this counts once it is accepted. */
  takeBack?: () => void;
  /** The view's form doesn't accept the input yet. */
  isIncomplete?: boolean;
}

/** Anything that Back closes, such as a page or a menu. */
interface Closable {
  /** True if a frame inside has pages of its own, through which Back leads first. */
  hasPages?: boolean;
  close(): void;
}

/** A page, dialog or menu that lies over the application. */
export class OpenView implements Closable {
  /** True from the view's closing until its transition has ended. */
  isLeaving = false;
  element: HTMLElement | null = null;
  /** Returns undefined while there is nothing new. */
  unsavedInput?: () => UnsavedInput | undefined;
  /** True once a save has sent the input, or while another view takes this one's place: nothing is taken back then. */
  keepsInput = false;
  hasPages = false;
  /** A page covers what lies below it, a dialog or a menu doesn't. */
  isPage = false;
  /** Pages stand beside the navigation rail. Dialogs and pages with `coversRail` cover it. */
  isBesideRail = false;

  constructor(
    readonly key: number,
    readonly content: ReactElement,
    /** The theme of the component that opened the view. */
    readonly theme: ThemeSource | null,
    public place: Place,
    /** Returns the focus to the element that had it before the view opened. */
    readonly returnFocus: (() => void) | null,
    /** The card that grows into the view, and into which the view shrinks again. */
    readonly card: Element | null,
    private readonly whenClosed: (result: unknown) => void,
  ) {
    makeObservable(this, {
      isLeaving: observable,
      place: observable,
      isPage: observable,
      isBesideRail: observable,
      coverAll: action,
      showPage: action,
      close: action,
    });
  }

  coverAll(): void {
    this.place = 'over';
  }

  showPage(coversRail: boolean): void {
    this.isPage = true;
    if (!coversRail) this.isBesideRail = true;
  }

  /** Closes this view and all views above it. */
  close(result?: unknown): void {
    if (this.isLeaving) return;
    this.isLeaving = true;
    this.whenClosed(result);
  }
}

/** All views that lie over an app's first page, the topmost last. */
export class ViewStack {
  views: readonly OpenView[] = [];
  /** The element of the app's first page. */
  element: HTMLElement | null = null;
  /** Contains the navigation rails of apps that are open over each other. Only the last one is visible. */
  railPlace: HTMLElement | null = null;
  rails = 0;
  /** How many times input was saved. Each time, an earlier offer to save other input is out of date. */
  saves = 0;
  /** How many times a page or tab was chosen. A page whose code comes late only opens if none was chosen since. */
  presses = 0;
  readonly toasts = new ToastQueue();
  /** True while the app runs on a simulated device that is out of view. */
  isPaused = false;
  private count = 0;
  /** Everything that Back can close, newest last, with its stack. Apps inside other apps share this map. */
  private readonly closables: Map<Closable, ViewStack>;

  constructor(outer: ViewStack | null = null) {
    this.closables = outer?.closables ?? new Map();
    makeObservable(this, {
      views: observableRef,
      rails: observable,
      saves: observable,
      top: computed,
      topFullWindowView: computed,
      open: action,
      remove: action,
      addRail: action,
      clearAbove: action,
    });
  }

  get top(): OpenView | undefined {
    return this.views.findLast((view) => !view.isLeaving);
  }

  /** The topmost view that covers the whole window, or undefined if the first page does. */
  get topFullWindowView(): OpenView | undefined {
    return this.views.findLast((view) => !view.isLeaving && view.place === 'over');
  }

  /** Whether the owner can use a view or, for null, the first page. */
  isInReach(view: OpenView | null, isWide: boolean): boolean {
    return view === (this.top ?? null) || (isWide && view === (this.topFullWindowView ?? null));
  }

  /**
   * Whether other pages hide a view or, for null, the first page. In a wide window, a page stays visible until another
   * one covers the whole window.
   */
  isCovered(view: OpenView | null, isWide: boolean): boolean {
    const staysBesideOthers = isWide && (!view || view.place === 'over');
    return this.views
      .slice(view ? this.views.indexOf(view) + 1 : 0)
      .some(({ isPage, isLeaving, place }) => isPage && !isLeaving && (place === 'over' || !staysBesideOthers));
  }

  /**
   * Resolves to undefined when the owner goes back. If that drops unsaved input, the promise stays pending until the
   * owner wants to keep it.
   */
  open<Result>(
    content: ReactElement,
    theme: ThemeSource | null = null,
    place: Place = 'over',
    /** The view from which the new one opens, or null for the first page. */
    from: OpenView | null = null,
    card: Element | null = null,
  ): Promise<Result | undefined> {
    this.presses++;
    const returnFocus = this.captureFocus();
    if (place === 'replace') this.clearAbove(from);
    return new Promise((resolve) => {
      const view = new OpenView(++this.count, content, theme, place, returnFocus, card, (result) => {
        const input = view.unsavedInput?.();
        if (result !== undefined && input?.result !== undefined) this.saves++;
        leaveBack();
        for (const above of this.views.slice(this.views.indexOf(view) + 1)) {
          // Unsaved input in the views above belongs to what closes with this view.
          above.unsavedInput = undefined;
          above.close();
        }
        const { takeBack, result: dropped } = (result === undefined && input) || {};
        const stays = takeBack !== undefined && view.keepsInput;
        if (!stays) takeBack?.();
        if (stays || dropped === undefined) resolve(result as Result | undefined);
        else this.offerInput(() => resolve(dropped as Result));
      });
      const leaveBack = this.closeOnBack(view);
      this.views = [...this.views, view];
    });
  }

  /** Tells the owner that unsaved input was dropped, and calls `keep` if they want it back. */
  private offerInput(keep: () => void): void {
    const { saves } = this;
    const isOver = () => this.saves !== saves;
    this.toasts.show({ text: 'Your changes there weren’t kept', action: { label: 'Keep', onPress: keep }, isOver });
  }

  remove(view: OpenView): void {
    this.views = this.views.filter((other) => other !== view);
  }

  closeAll(): void {
    this.replace(this.views);
  }

  /**
   * Call this with a save. What it sends stays, although the owner goes back afterwards. False if a form has to be
   * completed first: it comes to the front and says what is missing.
   */
  keepInput(): boolean {
    for (const view of this.views.filter(({ isLeaving }) => !isLeaving)) {
      const { isIncomplete, takeBack } = view.unsavedInput?.() ?? {};
      if (isIncomplete) {
        this.clearAbove(view);
        view.element?.querySelector('form')?.requestSubmit();
        return false;
      }
      if (takeBack) view.keepsInput = true;
    }
    return true;
  }

  /** Closes views to make room for others. Unlike going back, this keeps unsaved input. */
  private replace(views: readonly OpenView[]): void {
    for (const view of views.toReversed()) {
      view.keepsInput = true;
      view.close();
    }
  }

  /** Returns a function that removes the rail. */
  addRail(): () => void {
    this.rails++;
    return action(() => void this.rails--);
  }

  /**
   * Removes the views above `view`, or all for null. There is no transition, because another view takes their place at
   * once.
   */
  clearAbove(view: OpenView | null): void {
    this.presses++;
    const left = view ? this.views.indexOf(view) + 1 : 0;
    this.replace(this.views.slice(left));
    this.views = this.views.slice(0, left);
  }

  /** Lets Back close `it`, which needn't be a view. Returns a function that ends this. */
  closeOnBack(it: Closable): () => void {
    this.closables.set(it, this);
    return () => this.closables.delete(it);
  }

  /** Closes what was opened last. Returns false if there was nothing to close. */
  goBack(): boolean {
    const { nextToClose } = this;
    nextToClose?.close();
    return nextToClose !== undefined;
  }

  /** What Back closes next, except on simulated devices that are out of view. */
  get nextToClose(): Closable | undefined {
    return [...this.closables].findLast(([, stack]) => !stack.isPaused)?.[0];
  }

  /** True if Back has something to close in this app, not only in one around or inside it. */
  get hasClosables(): boolean {
    return [...this.closables.values()].includes(this);
  }

  /** How many times Back finds something to close. */
  get depth(): number {
    return this.closables.size;
  }

  /**
   * Returns a function that restores the current focus. From a closing menu, it returns to where the menu was opened.
   */
  private captureFocus(): (() => void) | null {
    const focused = this.element?.ownerDocument.activeElement;
    if (!focused) return null;
    const left = this.views.find((view) => view.isLeaving && view.element?.contains(focused));
    return left ? left.returnFocus : rememberFocus(focused);
  }
}
