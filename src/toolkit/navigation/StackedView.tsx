import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { setInteractionModality } from 'react-aria';
import { layOnCard } from './layOnCard';
import { PlaceContext, ViewContext } from './useViews';
import type { OpenView, ViewStack } from './ViewStack';

export interface StackedViewProps {
  view: OpenView;
  stack: ViewStack;
  isInReach: boolean;
  isCovered: boolean;
}

/** A view of a stack takes the focus when it opens, and returns it when it closes. */
export const StackedView = observer(function StackedView({ view, stack, isInReach, isCovered }: StackedViewProps) {
  const element = useRef<HTMLDivElement>(null);
  const { isLeaving, place, card, isBesideRail } = view;

  // Measured again on closing, because the page below may have scrolled, or the device been turned.
  // biome-ignore lint/correctness/useExhaustiveDependencies: that is when
  useLayoutEffect(() => {
    if (card) layOnCard(element.current!, card);
  }, [card, isLeaving]);

  useEffect(() => {
    view.element = element.current!;
    const { activeElement } = view.element.ownerDocument;
    if (!view.element.contains(activeElement)) view.element.focus({ preventScroll: true });
  }, [view]);

  useEffect(() => {
    if (!isLeaving) return;
    const element = view.element!;
    const hideFocus = () => setInteractionModality('pointer');
    // After typing on a phone's own keyboard, nobody needs a focus outline. The last `keyup` would bring it back.
    if (element.ownerDocument.defaultView!.matchMedia('(pointer: coarse)').matches) {
      hideFocus();
      element.ownerDocument.addEventListener('keyup', hideFocus);
    }
    giveFocusBack(view, stack);
    whenGone(element).then(() => {
      element.ownerDocument.removeEventListener('keyup', hideFocus);
      stack.remove(view);
      // What was chosen in the view may have removed the element that has got the focus, such as a deleted row.
      requestAnimationFrame(() => giveFocusBack(view, stack));
    });
  }, [view, stack, isLeaving]);

  return (
    <div
      ref={element}
      className="stacked-view"
      tabIndex={-1}
      {...outOfReach(!isInReach)}
      data-place={place}
      data-leaving={isLeaving || undefined}
      data-covered={isCovered || undefined}
      data-railed={(isBesideRail && stack.rails > 0) || undefined}
    >
      <ViewContext value={view}>
        <PlaceContext value={place === 'over' ? 'over' : 'beside'}>{view.content}</PlaceContext>
      </ViewContext>
    </div>
  );
});

/** Some screen readers and test tools don't know `inert`, only the older `aria-hidden`. */
export const outOfReach = (isOut: boolean) => ({ inert: isOut, 'aria-hidden': isOut || undefined });

function giveFocusBack({ element, returnFocus }: OpenView, stack: ViewStack) {
  const { ownerDocument } = element!;
  const isAway = () =>
    ownerDocument.activeElement === ownerDocument.body || element!.contains(ownerDocument.activeElement);
  if (!isAway()) return;
  returnFocus?.();
  if (isAway()) (stack.top ?? stack).element?.focus({ preventScroll: true });
}

/** Waits for a view's closing animations, but for no others. */
export const whenGone = (element: HTMLElement) =>
  Promise.allSettled(
    element
      .getAnimations({ subtree: true })
      .filter((animation) => (animation as CSSAnimation).animationName?.startsWith('leave'))
      .map(({ finished }) => finished),
  );
