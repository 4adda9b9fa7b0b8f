import { type PointerEvent, type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { TooltipContext, TooltipTrigger, useContextProps } from 'react-aria-components';
import { createPortal } from 'react-dom';
import { useOverlayLayer } from '../theme/ThemeScope';
import { placeTooltip } from './placeTooltip';
import './Tooltip.css';

const HOLD = 500;

export interface TooltipProps {
  /** Rendered only while the tooltip is visible; without a text there is no tooltip. */
  text: ReactNode;
  placement?: 'bottom' | 'end';
  /** Opens the tooltip on a tap, too. For content that doesn't react to taps otherwise. */
  opensOnTap?: boolean;
  children: ReactNode;
}

/** The tooltip opens on hover, on keyboard focus and on a long touch. */
export function Tooltip({ text, placement = 'bottom', opensOnTap = false, children }: TooltipProps) {
  const [isOpen, setOpen] = useState(false);
  const [isHeld, setHeld] = useState(false);
  // Stays true until the tooltip has faded out. Hidden tooltips aren't rendered, since a page has hundreds.
  const [isShown, setShown] = useState(false);
  if (isOpen && text && !isShown) setShown(true);
  // True when the focus returns from another page or dialog. A tooltip would only be in the way then, and Escape would
  // close it instead of the page.
  const isFocusReturning = useRef(false);

  function startHold({ pointerType, target }: PointerEvent) {
    setHeld(false);
    if (pointerType !== 'touch' || !text) return;
    const hold = setTimeout(() => {
      // Cancels the press: lifting the finger after a long touch must not trigger the control.
      target.dispatchEvent(new PointerEvent('pointercancel', { bubbles: true }));
      setHeld(true);
      setOpen(true);
      whenTouchEnds(target as Element, () => setOpen(false));
    }, HOLD);
    whenTouchEnds(target as Element, ({ type }) => {
      clearTimeout(hold);
      if (!opensOnTap || type !== 'pointerup') return;
      // After a tap, the tooltip stays as long as after a long touch.
      setHeld(true);
      setShown(true);
    });
  }

  return (
    <TooltipTrigger
      delay={0}
      closeDelay={0}
      isOpen={isOpen}
      onOpenChange={(open) => setOpen(open && !isFocusReturning.current)}
    >
      <span
        className="tooltip-trigger"
        onFocusCapture={({ relatedTarget, currentTarget }) => {
          isFocusReturning.current = viewOf(relatedTarget) !== viewOf(currentTarget);
        }}
        onPointerEnter={() => {
          isFocusReturning.current = false;
        }}
        onPointerDownCapture={startHold}
      >
        {children}
      </span>
      {isShown && text && <Bubble {...{ text, placement, isOpen, isHeld }} onGone={() => setShown(false)} />}
    </TooltipTrigger>
  );
}

/** Listens on the document, because a finger may leave the element before the touch ends. */
function whenTouchEnds({ ownerDocument }: Element, act: (event: Event) => void) {
  const touch = new AbortController();
  const end = (event: Event) => {
    touch.abort();
    act(event);
  };
  for (const type of ['pointerup', 'pointercancel'])
    ownerDocument.addEventListener(type, end, { capture: true, signal: touch.signal });
}

/** A tooltip's bubble as part of the page, to preview how a theme changes it. */
export const TooltipBubble = ({ children }: { children: ReactNode }) => <div className="tooltip">{children}</div>;

const viewOf = (element: Element | null) => element?.closest('.stacked-view') ?? null;

/** What React Aria's `TooltipTrigger` passes to the tooltip's bubble. */
interface TriggerLink {
  id?: string;
  triggerRef?: RefObject<Element | null>;
}

interface BubbleProps extends Required<Pick<TooltipProps, 'text' | 'placement'>> {
  isOpen: boolean;
  isHeld: boolean;
  onGone: () => void;
}

/** The theme sets how long a tooltip waits and stays. Both times are delays of CSS animations, not timers. */
function Bubble({ text, placement, isOpen, isHeld, onGone }: BubbleProps) {
  const [{ id, triggerRef }, bubble] = useContextProps<TriggerLink, object, HTMLDivElement>({}, null, TooltipContext);
  const layer = useOverlayLayer();
  // Places the tooltip again after every render, since a new text changes its size.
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
