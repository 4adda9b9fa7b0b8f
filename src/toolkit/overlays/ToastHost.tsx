import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef, useState } from 'react';
import { mergeProps, useFocusWithin, useHover } from 'react-aria';
import { useMediaQuery, wideWindow } from '../layouts/useMediaQuery';
import { rememberFocus } from '../navigation/rememberFocus';
import { SameThemeScope, type ThemeSource } from '../theme/ThemeScope';
import './ToastHost.css';
import { SnackBar } from './SnackBar';
import type { Toast, ToastQueue } from './ToastQueue';
import { useDragToDismiss } from './useDragToDismiss';

interface ToastHostProps {
  queue: ToastQueue;
  /** Theme of the topmost page. */
  theme: ThemeSource | null;
}

interface TakenRoom {
  /** The part of a page that ends above the toast, or above the room that the last one has left. */
  area?: HTMLElement;
  /** What was scrolled meanwhile, perhaps further than it could without the toast. */
  scrolled: Set<Element>;
  /** Leaves the room to the next toast. */
  stopGivingBack(): void;
}

/** Shows one toast at a time, at the lower edge of the topmost page, which ends above it. */
export const ToastHost = observer(function ToastHost({ queue, theme }: ToastHostProps) {
  const host = useRef<HTMLDivElement>(null);
  const isWide = useMediaQuery(wideWindow);
  const { shown, isLeaving } = queue;
  const { current: room } = useRef<TakenRoom>({ scrolled: new Set(), stopGivingBack() {} });

  useLayoutEffect(() => {
    if (!shown) return;
    room.stopGivingBack();
    const element = host.current!;
    const stack = element.parentElement!;
    let watched: HTMLElement | undefined;
    const place = () => {
      const area = lowestArea(stack, isWide);
      if (area !== room.area) room.area?.style.removeProperty('border-block-end');
      room.area = area;
      if (!area) return;
      makeRoom(element, area, stack);
      // Tells when another tab hides the area.
      if (area !== watched) resizing.observe(area);
      watched = area;
    };
    const resizing = new stack.ownerDocument.defaultView!.ResizeObserver(place);
    for (const resized of [stack, element]) resizing.observe(resized);
    place();
    // Another page or tab may have another bottom bar, and a toast with a theme of its own is rendered a moment later.
    const changes = new MutationObserver(place);
    changes.observe(stack, { childList: true, subtree: true });
    // A simulated phone may reach below the window, and a toast at its lower edge wouldn't be seen.
    const looking = new IntersectionObserver(([entry]) => {
      const { isIntersecting, boundingClientRect: whole, intersectionRect: seen } = entry!;
      const hidden = isIntersecting ? ((whole.bottom - seen.bottom) * stack.clientHeight) / whole.height : 0;
      element.style.setProperty('--hidden', `${hidden}px`);
      place();
    });
    looking.observe(stack);
    const follow = ({ target }: Event) => room.scrolled.add(target as Element);
    stack.addEventListener('scroll', follow, { capture: true, passive: true });
    return () => {
      changes.disconnect();
      resizing.disconnect();
      looking.disconnect();
      stack.removeEventListener('scroll', follow, { capture: true });
      giveRoomBack(room, stack);
    };
  }, [room, shown, isWide]);

  return (
    <div ref={host} className="toast-host" role="status" data-fixed={shown?.isFixed || undefined}>
      {shown && (
        <ToastView
          key={queue.count}
          toast={shown}
          theme={theme}
          isLeaving={isLeaving}
          onHold={(isHeld) => queue.hold(isHeld)}
          onDismiss={() => queue.dismiss()}
        />
      )}
    </div>
  );
});

/**
 * The part of the topmost page that ends above the toast: its body or, if that is higher up, its side. Pages that stand
 * beside another don't count.
 */
function lowestArea(stack: HTMLElement, isWide: boolean): HTMLElement | undefined {
  const beside = isWide ? ", [data-place='beside'], [data-place='replace']" : '';
  const areas = [...stack.querySelectorAll<HTMLElement>('.page-middle, .page-side')].filter((area) => {
    // Pages of tabs that aren't selected have no box.
    if (!area.offsetParent) return false;
    const view = area.closest('.stacked-view')!;
    // Leaves out pages on simulated phones, which have a `PageStack` of their own.
    return view.closest('.page-stack') === stack && !view.matches(`[data-leaving]${beside}`);
  });
  const last = areas.at(-1);
  const body = last?.matches('.page-side') ? (last.previousElementSibling as HTMLElement) : last;
  return last?.offsetLeft === body?.offsetLeft ? last : body;
}

/** Lays the toast at the lower edge of a page's area. An invisible border keeps the area's content above the toast. */
function makeRoom(host: HTMLElement, area: HTMLElement, stack: HTMLElement) {
  let [left, top] = [0, 0];
  // Unlike `getBoundingClientRect`, this ignores that the page may still be sliding in.
  for (let it = area; it && it !== stack; it = it.offsetParent as HTMLElement) {
    left += it.offsetLeft;
    top += it.offsetTop;
  }
  const lowerEdge = top + area.offsetHeight;
  host.style.setProperty('--below', `${stack.clientHeight - lowerEdge}px`);
  // On a narrow page, the toast stays in the column of the page's rows.
  const { paddingLeft, paddingRight } = getComputedStyle(area.querySelector('.page-body') ?? area);
  const column = area.offsetWidth - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight);
  Object.assign(host.style, { left: `calc(${left}px + ${paddingLeft})`, width: `${column}px` });
  stack.style.setProperty('--toast-edge', `${stack.clientHeight - host.offsetTop}px`);
  area.style.borderBlockEnd = `${lowerEdge - host.offsetTop}px solid transparent`;
}

/**
 * Gives back the room of a toast that has gone, without moving what the owner may be about to press: an open menu or
 * dialog keeps its place until it closes, and a page that was scrolled to its end until it scrolls on.
 */
function giveRoomBack(room: TakenRoom, stack: HTMLElement) {
  const release = () => {
    const { area, scrolled } = room;
    const isOverlaid = stack.querySelector('.scrim') !== null;
    if (!isOverlaid) stack.style.removeProperty('--toast-edge');
    const height = area ? area.offsetHeight - area.clientHeight : 0;
    const belowView = [...scrolled]
      .filter(({ scrollTop, isConnected }) => isConnected && scrollTop > 0)
      .map(({ scrollHeight, clientHeight, scrollTop }) => scrollHeight - clientHeight - scrollTop);
    const left = height - Math.min(height, ...belowView);
    if (left >= 1) area!.style.borderBlockEndWidth = `${left}px`;
    else area?.style.removeProperty('border-block-end');
    if (isOverlaid || left >= 1) return;
    room.stopGivingBack();
    room.area = undefined;
    scrolled.clear();
  };
  const changes = new MutationObserver(release);
  changes.observe(stack, { childList: true, subtree: true });
  stack.addEventListener('scroll', release, { capture: true, passive: true });
  room.stopGivingBack = () => {
    changes.disconnect();
    stack.removeEventListener('scroll', release, { capture: true });
  };
  release();
}

interface ToastViewProps extends Pick<ToastHostProps, 'theme'> {
  toast: Toast;
  isLeaving: boolean;
  onHold(isHeld: boolean): void;
  onDismiss(): void;
}

function ToastView({ toast, theme, isLeaving, onHold, onDismiss }: ToastViewProps) {
  // A toast keeps its theme, even after the page that it came with has closed.
  const [source] = useState(toast.theme ?? theme);
  const { hasCloseButton, ...content } = toast;
  const action = hasCloseButton ? { label: 'Close', onPress() {} } : content.action;
  // Ignores the second tap of a double tap, which would run “Undo” twice.
  const answerOnce = () => {
    if (isLeaving) return;
    onDismiss();
    action?.onPress();
  };
  const view = useRef<HTMLDivElement>(null);
  const drag = useDragToDismiss(view, 'bottom', onDismiss);
  const { hoverProps } = useHover({ onHoverChange: onHold });
  const returnFocus = useRef<(() => void) | null>(null);
  const { focusWithinProps } = useFocusWithin({
    onFocusWithinChange: onHold,
    onFocusWithin: ({ relatedTarget }) => {
      returnFocus.current = relatedTarget && rememberFocus(relatedTarget);
    },
  });

  // After a toast was answered, the focus returns to where it was before.
  useLayoutEffect(() => {
    const element = view.current!;
    return () => {
      if (element.contains(element.ownerDocument.activeElement)) returnFocus.current?.();
    };
  }, []);

  return (
    <div
      {...mergeProps(drag, hoverProps, focusWithinProps)}
      ref={view}
      className="toast"
      data-leaving={isLeaving || undefined}
    >
      <SameThemeScope source={source}>
        <SnackBar {...content} action={action && { ...action, onPress: answerOnce }} />
      </SameThemeScope>
    </div>
  );
}
