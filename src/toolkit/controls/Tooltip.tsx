import { type PointerEvent, type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { TooltipContext, TooltipTrigger, useContextProps } from 'react-aria-components';
import { createPortal } from 'react-dom';
import { useOverlayLayer } from '../theme/ThemeScope';
import { placeTooltip } from './placeTooltip';
import './Tooltip.css';

const HOLD = 500;

export interface TooltipProps {
  /** Drawn only while it is seen. Without it there is no tooltip. */
  text: ReactNode;
  placement?: 'bottom' | 'end';
  /** For what does nothing else when it is touched. */
  opensOnTap?: boolean;
  /** The button or field that it explains. */
  children: ReactNode;
}

/** Shows while a mouse rests on the control, while the keyboard is on it, and after a long touch. */
export function Tooltip({ text, placement = 'bottom', opensOnTap = false, children }: TooltipProps) {
  const [isOpen, setOpen] = useState(false);
  const [isHeld, setHeld] = useState(false);
  // Until it has faded. A page has hundreds of tooltips, most of which are never seen.
  const [isShown, setShown] = useState(false);
  if (isOpen && text && !isShown) setShown(true);
  // Nobody asks what a control does when the focus comes back to it, and Escape would close the tooltip, not the page.
  const isBack = useRef(false);

  function startHold({ pointerType, target }: PointerEvent) {
    setHeld(false);
    if (pointerType !== 'touch' || !text) return;
    const hold = setTimeout(() => {
      // The touch asked what the control does: letting go must not press it.
      target.dispatchEvent(new PointerEvent('pointercancel', { bubbles: true }));
      setHeld(true);
      setOpen(true);
      whenTouchEnds(target as Element, () => setOpen(false));
    }, HOLD);
    whenTouchEnds(target as Element, ({ type }) => {
      clearTimeout(hold);
      if (!opensOnTap || type !== 'pointerup') return;
      // It stays as long as after a long touch.
      setHeld(true);
      setShown(true);
    });
  }

  return (
    <TooltipTrigger delay={0} closeDelay={0} isOpen={isOpen} onOpenChange={(open) => setOpen(open && !isBack.current)}>
      <span
        className="tooltip-trigger"
        onFocusCapture={({ relatedTarget, currentTarget }) => {
          isBack.current = viewOf(relatedTarget) !== viewOf(currentTarget);
        }}
        onPointerEnter={() => {
          isBack.current = false;
        }}
        onPointerDownCapture={startHold}
      >
        {children}
      </span>
      {isShown && text && <Bubble {...{ text, placement, isOpen, isHeld }} onGone={() => setShown(false)} />}
    </TooltipTrigger>
  );
}

/** Wherever the finger is by then: one that scrolls the page leaves what it touched. */
function whenTouchEnds({ ownerDocument }: Element, act: (event: Event) => void) {
  const touch = new AbortController();
  const end = (event: Event) => {
    touch.abort();
    act(event);
  };
  for (const type of ['pointerup', 'pointercancel'])
    ownerDocument.addEventListener(type, end, { capture: true, signal: touch.signal });
}

/** The bubble alone, as a part of the page: what the theme makes of it is seen without a pointer. */
export const TooltipBubble = ({ children }: { children: ReactNode }) => <div className="tooltip">{children}</div>;

const viewOf = (element: Element | null) => element?.closest('.stacked-view') ?? null;

/** What the trigger tells its bubble. */
interface TriggerLink {
  id?: string;
  triggerRef?: RefObject<Element | null>;
}

interface BubbleProps extends Required<Pick<TooltipProps, 'text' | 'placement'>> {
  isOpen: boolean;
  isHeld: boolean;
  onGone: () => void;
}

/** How long it waits and how long it stays says the theme, so its animations keep the time. */
function Bubble({ text, placement, isOpen, isHeld, onGone }: BubbleProps) {
  const [{ id, triggerRef }, bubble] = useContextProps<TriggerLink, object, HTMLDivElement>({}, null, TooltipContext);
  const layer = useOverlayLayer();
  // Each time it is drawn: with its text it becomes larger or smaller.
  useLayoutEffect(() => {
    const [control, tooltip, room] = [triggerRef!.current!, bubble.current!, layer].map((it) =>
      it.getBoundingClientRect(),
    );
    const { left, top } = placeTooltip(control!, tooltip!, room!, placement);
    Object.assign(bubble.current!.style, { left: `${left}px`, top: `${top}px` });
  });

  return createPortal(
    <div
      ref={bubble}
      id={id}
      role="tooltip"
      className="tooltip"
      data-held={isHeld || undefined}
      data-exiting={!isOpen || undefined}
      onAnimationEnd={() => !isOpen && onGone()}
    >
      {text}
    </div>,
    layer,
  );
}
