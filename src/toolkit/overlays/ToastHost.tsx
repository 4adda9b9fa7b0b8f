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

/** Shows one toast at a time, at the lower edge of the topmost page, which ends above it. */
export const ToastHost = observer(function ToastHost({ queue, theme }: ToastHostProps) {
  const host = useRef<HTMLDivElement>(null);
  const isWide = useMediaQuery(wideWindow);
  const { shown, isLeaving } = queue;

  useLayoutEffect(() => {
    if (!shown) return;
    const element = host.current!;
    const stack = element.parentElement!;
    let area: HTMLElement | undefined;
    const place = () => {
      const lowest = lowestArea(stack, isWide);
      if (lowest !== area) {
        area?.style.removeProperty('border-block-end');
        // Tells when another tab hides the area.
        if (lowest) resizing.observe(lowest);
      }
      area = lowest;
      if (area) makeRoom(element, area, stack);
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
    return () => {
      changes.disconnect();
      resizing.disconnect();
      looking.disconnect();
      area?.style.removeProperty('border-block-end');
      stack.style.removeProperty('--toast-edge');
    };
  }, [shown, isWide]);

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
  Object.assign(host.style, { left: `${left}px`, width: `${area.offsetWidth}px` });
  stack.style.setProperty('--toast-edge', `${stack.clientHeight - host.offsetTop}px`);
  area.style.borderBlockEnd = `${lowerEdge - host.offsetTop}px solid transparent`;
}

interface ToastViewProps extends Pick<ToastHostProps, 'theme'> {
  toast: Toast;
  isLeaving: boolean;
  onHold(isHeld: boolean): void;
  onDismiss(): void;
}

function ToastView({ toast, theme, isLeaving, onHold, onDismiss }: ToastViewProps) {
  // A toast keeps its theme, even after the page that it came with has closed.
  const [source] = useState(theme);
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
