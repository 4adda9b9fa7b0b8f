import { observer } from 'mobx-react-lite';
import { useContext, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { mergeProps, useFocusWithin, useHover } from 'react-aria';
import { useMediaQuery, wideWindow } from '../layouts/useMediaQuery';
import { rememberFocus } from '../navigation/rememberFocus';
import { StackContext, useIsBeside, ViewContext } from '../navigation/useViews';
import { SameThemeScope } from '../theme/ThemeScope';
import { SnackBar } from './SnackBar';
import type { Toast, ToastQueue } from './ToastQueue';
import './ToastRow.css';
import { useDragToDismiss } from './useDragToDismiss';
import { useToasts } from './useToasts';

/**
 * A row at the lower end of a page or dialog, in which toasts are shown while nothing covers it. Screen readers only
 * tell what comes into a row that was there before.
 */
export const ToastRow = observer(function ToastRow({ isInDialog = false }: { isInDialog?: boolean }) {
  const toasts = useToasts();
  const view = useContext(ViewContext);
  const isLeaving = view?.isLeaving;
  const isBeside = useIsBeside();
  const isInReach = useContext(StackContext)!.isInReach(view, useMediaQuery(wideWindow));
  const row = useRef<HTMLDivElement>(null);
  const told = useRef(0);

  useLayoutEffect(() => {
    if (!isLeaving && !isBeside) return toasts.addRow(row.current!, isInDialog);
  }, [toasts, isInDialog, isLeaving, isBeside]);

  useLayoutEffect(() => {
    const page = row.current!.parentElement!;
    const follow = ({ target }: Event) => keepInPlace(target as Element, row.current!);
    page.addEventListener('scroll', follow, { capture: true, passive: true });
    return () => page.removeEventListener('scroll', follow, { capture: true });
  }, []);

  const isPlace = toasts.row !== undefined && toasts.row === row.current;
  useLayoutEffect(() => {
    if (isPlace) toasts.cover(!isInReach);
  }, [toasts, isPlace, isInReach]);
  useLayoutEffect(() => {
    if (isInReach) told.current = toasts.count;
  });

  // Nobody would hear or read what comes below an open menu.
  const toast = isPlace && (isInReach || told.current === toasts.count) ? toasts.shown : null;
  return (
    <div ref={row} className="toast-row" role="status">
      {toast && <ToastView key={toasts.count} toast={toast} toasts={toasts} />}
    </div>
  );
});

/**
 * What was scrolled to its end above a toast would jump down when the toast goes. So the row keeps its height until
 * there is as much to scroll below.
 */
function keepInPlace(scrolled: Element, row: HTMLElement) {
  const { scrollTop, scrollHeight, clientHeight } = scrolled;
  const [above, place] = [scrolled.getBoundingClientRect(), row.getBoundingClientRect()];
  if (scrollHeight <= clientHeight || above.left >= place.right || above.right <= place.left) return;
  const below = scrollTop > 0 ? scrollHeight - clientHeight - scrollTop : place.height;
  row.style.minHeight = `${Math.max(0, place.height - below)}px`;
}

const followVisibility = (onChange: () => void) => {
  document.addEventListener('visibilitychange', onChange);
  return () => document.removeEventListener('visibilitychange', onChange);
};

const ToastView = observer(function ToastView({ toast, toasts }: { toast: Toast; toasts: ToastQueue }) {
  const { theme = null, action, ...content } = toast;
  // Ignores the second tap of a double tap, which would run “Undo” twice, or that of the toast that comes next.
  const answerOnce = () => {
    if (toasts.isLeaving || performance.now() - toasts.answeredAt < 300) return;
    toasts.answeredAt = performance.now();
    toasts.dismiss();
    action?.onPress?.();
  };
  const view = useRef<HTMLDivElement>(null);
  const drag = useDragToDismiss(view, 'bottom', () => toasts.dismiss());
  const { hoverProps, isHovered } = useHover({});
  const [hasFocus, setFocus] = useState(false);
  const returnFocus = useRef<(() => void) | null>(null);
  const { focusWithinProps } = useFocusWithin({
    onFocusWithinChange: setFocus,
    onFocusWithin: ({ relatedTarget }) => {
      returnFocus.current = relatedTarget && rememberFocus(relatedTarget);
    },
  });

  // Nobody reads it while another tab is in front, or while the phone sleeps.
  const isUnseen = useSyncExternalStore(followVisibility, () => document.hidden);
  useLayoutEffect(() => toasts.hold(isHovered || hasFocus || isUnseen));

  // A simulated phone may reach below the window, and a toast at its lower edge wouldn't be seen.
  useLayoutEffect(() => {
    const { parentElement: row, style } = view.current!;
    const looking = new IntersectionObserver(([entry]) => {
      const { isIntersecting, boundingClientRect: whole, intersectionRect: seen } = entry!;
      // The row's page may still be sliding in from below.
      const end = Math.min(row!.getBoundingClientRect().bottom, whole.bottom);
      if (isIntersecting) style.setProperty('--hidden', `${end - seen.bottom}px`);
    });
    looking.observe(row!.closest('.page-stack')!);
    return () => looking.disconnect();
  }, []);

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
      data-fixed={toast.isFixed || undefined}
      data-leaving={toasts.isLeaving || undefined}
    >
      <SameThemeScope source={theme}>
        <SnackBar {...content} action={action && { ...action, onPress: answerOnce }} />
      </SameThemeScope>
    </div>
  );
});
