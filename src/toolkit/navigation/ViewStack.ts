import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import type { ReactElement } from 'react';
import type { ThemeSource } from '../theme/ThemeScope';
import { rememberFocus } from './rememberFocus';

/**
 * Where a view opens: over the whole page below it or, in a wide window, beside what that page keeps in view. There it
 * lies over what stands beside it already, or takes the place of all that was opened from the same page.
 */
export type Place = 'over' | 'beside' | 'instead';

const noInput = () => undefined;

/** What Back closes. */
interface Closable {
  /** A frame in it has pages of its own, through which Back leads first. */
  hasPages?: boolean;
  close(): void;
}

/** A page, dialog or menu that lies over the application. */
export class OpenView implements Closable {
  /** Closed, and still to be seen until its transition has ended. */
  isLeaving = false;
  /** Where it is drawn. */
  element: HTMLElement | null = null;
  /** Gives what was typed and waits for "Save"; undefined where that is nothing new. */
  unsavedInput: () => unknown = noInput;
  hasPages = false;
  /** Pages stand beside the rail. Dialogs, and pages that ask for it, cover it. */
  isBesideRail = false;

  constructor(
    readonly key: number,
    readonly content: ReactElement,
    /** The look of where it was opened. */
    readonly theme: ThemeSource | null,
    public place: Place,
    /** Gives the focus back to what had it. */
    readonly returnFocus: (() => void) | null,
    /** Grows into the view, and comes back out of it. */
    readonly card: Element | null,
    private readonly whenClosed: (result: unknown) => void,
  ) {
    makeObservable(this, {
      isLeaving: observable,
      place: observable,
      isBesideRail: observable,
      coverAll: action,
      standBesideRail: action,
      close: action,
    });
  }

  /** `useWholeWindow` asks for it. */
  coverAll(): void {
    this.place = 'over';
  }

  standBesideRail(): void {
    this.isBesideRail = true;
  }

  /** Closes it with everything that lies above it. */
  close(result?: unknown): void {
    if (this.isLeaving) return;
    this.isLeaving = true;
    this.whenClosed(result);
  }
}

/** What lies over one application, the last one on top. */
export class ViewStack {
  views: readonly OpenView[] = [];
  /** Where the first page is drawn, which lies below all views. */
  element: HTMLElement | null = null;
  /** Holds the rails of the applications that are open over each other, the last one in view. */
  railPlace: HTMLElement | null = null;
  rails = 0;
  /** Tells the owner, who went back, that what they typed wasn't saved. They may still want it. */
  offerUnsavedInput: (take: () => void) => void = () => {};
  /** It runs on a simulated device that is out of view. */
  rests = false;
  private count = 0;
  /**
   * What Back closes, the last one first, and where that was opened: also in an application that stands inside this one.
   */
  private readonly opened: Map<Closable, ViewStack>;

  constructor(outer: ViewStack | null = null) {
    this.opened = outer?.opened ?? new Map();
    makeObservable(this, {
      views: observableRef,
      rails: observable,
      top: computed,
      whole: computed,
      open: action,
      remove: action,
      addRail: action,
      clearAbove: action,
    });
  }

  get top(): OpenView | undefined {
    return this.views.findLast((view) => !view.isLeaving);
  }

  /** The last one that lies over all below it; nothing where that is the first page. */
  get whole(): OpenView | undefined {
    return this.views.findLast((view) => !view.isLeaving && view.place === 'over');
  }

  /**
   * Gives what the view is closed with; nothing when the owner goes back. Unsaved input that is left behind may come
   * later.
   */
  open<Result>(
    content: ReactElement,
    theme: ThemeSource | null = null,
    place: Place = 'over',
    /** The view that it opens from; without it the first page. */
    from: OpenView | null = null,
    card: Element | null = null,
  ): Promise<Result | undefined> {
    const wayBack = this.wayBack();
    if (place === 'instead') this.clearAbove(from);
    return new Promise((resolve) => {
      const view = new OpenView(++this.count, content, theme, place, wayBack, card, (result) => {
        const input = result === undefined ? view.unsavedInput() : result;
        leaveBack();
        for (const above of this.views.slice(this.views.indexOf(view) + 1)) {
          // It belongs to what is gone with this view.
          above.unsavedInput = noInput;
          above.close();
        }
        if (input === result) resolve(result as Result | undefined);
        else this.offerUnsavedInput(() => resolve(input as Result));
      });
      const leaveBack = this.closeOnBack(view);
      this.views = [...this.views, view];
    });
  }

  remove(view: OpenView): void {
    this.views = this.views.filter((other) => other !== view);
  }

  closeAll(): void {
    this.replace(this.views);
  }

  /** What was typed in the last view is taken over, as if the owner had saved it. */
  takeUnsavedInput(): void {
    const input = this.top?.unsavedInput();
    if (input !== undefined) this.top!.close(input);
  }

  /** Something else is wanted there. What was typed is only thrown away on the way back. */
  private replace(views: readonly OpenView[]): void {
    for (const view of views.toReversed()) view.close(view.unsavedInput());
  }

  /** Gives the way to take it away. */
  addRail(): () => void {
    this.rails++;
    return action(() => void this.rails--);
  }

  /** Without a transition, since something else stands there at once. Without a view, all are closed. */
  clearAbove(view: OpenView | null): void {
    const left = view ? this.views.indexOf(view) + 1 : 0;
    this.replace(this.views.slice(left));
    this.views = this.views.slice(0, left);
  }

  /** Also for what is no view of its own. Gives the way to leave that to its owner again. */
  closeOnBack(it: Closable): () => void {
    this.opened.set(it, this);
    return () => this.opened.delete(it);
  }

  /** Closes what was opened last, and tells whether there was anything. */
  goBack(): boolean {
    const { last } = this;
    last?.close();
    return last !== undefined;
  }

  /** What Back closes next: nothing where nobody would see it. */
  get last(): Closable | undefined {
    return [...this.opened].findLast(([, stack]) => !stack.rests)?.[0];
  }

  /** Back has something to close in this application itself. */
  get hasOpened(): boolean {
    return [...this.opened.values()].includes(this);
  }

  /** How often Back finds something to close. */
  get depth(): number {
    return this.opened.size;
  }

  /** To what has the focus; from a menu that has just closed, to where that came from. */
  private wayBack(): (() => void) | null {
    const focused = this.element?.ownerDocument.activeElement;
    if (!focused) return null;
    const left = this.views.find((view) => view.isLeaving && view.element?.contains(focused));
    return left ? left.returnFocus : rememberFocus(focused);
  }
}
