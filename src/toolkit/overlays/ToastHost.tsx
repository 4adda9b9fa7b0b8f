import { observer } from 'mobx-react-lite';
import { type CSSProperties, useLayoutEffect, useRef, useState } from 'react';
import { mergeProps, useFocusWithin, useHover } from 'react-aria';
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

/** Shows one toast at a time, above the bottom bar of the topmost page. */
export const ToastHost = observer(function ToastHost({ queue, theme }: ToastHostProps) {
  const host = useRef<HTMLDivElement>(null);
  const [bottom, setBottom] = useState(0);
  const { shown, isLeaving } = queue;

  useLayoutEffect(() => {
    if (!shown) return;
    const stack = host.current!.parentElement!;
    const place = () => {
      const height = host.current!.offsetHeight;
      stack.style.setProperty('--toast-room', `${height}px`);
      setBottom(heightOfBottomBar(stack, height));
    };
    place();
    // Another page or tab may have another bottom bar, and a toast with a theme of its own is rendered a moment later.
    const changes = new MutationObserver(place);
    changes.observe(stack, { childList: true, subtree: true });
    return () => changes.disconnect();
  }, [shown]);

  return (
    <div
      ref={host}
      className="toast-host"
      role="status"
      data-fixed={shown?.isFixed || undefined}
      style={{ '--bar-below': `${bottom}px` } as CSSProperties}
    >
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
 * Height that a toast has to leave free: the highest bottom bar of all visible pages, together with an open sheet. A
 * dialog's buttons count if the toast would cover them.
 */
function heightOfBottomBar(stack: HTMLElement, ownHeight: number) {
  const { bottom } = stack.getBoundingClientRect();
  // Leaves out pages on simulated phones, which have a `PageStack` of their own.
  const own = (selector: string, where: Element) =>
    [...where.querySelectorAll(selector)].filter((it) => it.closest('.page-stack') === stack);
  const heights = own('.stacked-view:not([inert])', stack).map((view) => {
    const page = own('.page-middle, .page-side', view).at(-1)?.parentElement;
    const bar = page
      ? page.querySelector(':scope > .page-middle ~ :not(.page-side)')
      : view.querySelector('.dialog-actions');
    const place = (bar ?? page)?.getBoundingClientRect();
    if (!place || (!page && bottom - place.bottom >= ownHeight)) return 0;
    const sheet = page?.querySelector<HTMLElement>('.page-sheet > *');
    return bottom - (bar ? place.top : place.bottom) + (sheet?.offsetHeight ?? 0);
  });
  return Math.max(0, ...heights);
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
