import { type UIEvent, useDeferredValue, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Card } from '../../../toolkit/controls/Card';
import { textStyle } from '../../../toolkit/theme/textStyle';
import { m3DemoActionsGroup } from './m3DemoActionsGroup';
import { m3DemoCommunicationGroup } from './m3DemoCommunicationGroup';
import { m3DemoContainmentGroup } from './m3DemoContainmentGroup';
import './M3DemoComponentLists.css';
import { M3ComponentCard, type M3DemoComponentGroup } from './M3ComponentCard';
import { m3DemoNavigationGroup } from './m3DemoNavigationGroup';
import { m3DemoSelectionGroup } from './m3DemoSelectionGroup';
import { m3DemoTextInputsGroup } from './m3DemoTextInputsGroup';

const mainGroups = [m3DemoActionsGroup, m3DemoCommunicationGroup, m3DemoContainmentGroup];
const sideGroups = [m3DemoNavigationGroup, m3DemoSelectionGroup, m3DemoTextInputsGroup];

/** Shows all components in one list, or in two lists side by side. */
export function M3DemoComponentLists({ isSplit }: { isSplit: boolean }) {
  const [isBeside, setBeside] = useState(isSplit);
  if (isSplit && !isBeside) setBeside(true);
  const keepInView = useCardInView(isBeside, isSplit === isBeside);
  const lists = keepInView.ref;

  useEffect(() => {
    if (isSplit || !isBeside) return;
    let isLeaving = true;
    // Waits until the second list and the navigation rail have slid out, because only then the cards have their final
    // width.
    const leaving = lists.current!.ownerDocument.querySelectorAll('.slide-in:not([data-shown])');
    const moves = [...leaving].flatMap((it) => it.getAnimations());
    void Promise.allSettled(moves.map(({ finished }) => finished)).then(() => {
      if (isLeaving) setBeside(false);
    });
    return () => {
      isLeaving = false;
    };
  }, [isSplit, isBeside, lists]);

  return (
    <div className="m3-demo-screen m3-component-lists" data-beside={isBeside || undefined} {...keepInView}>
      <div className="m3-component-list">
        <Groups groups={mainGroups} />
      </div>
      <div className="m3-component-list slide-in" data-shown={isSplit || undefined}>
        <Groups groups={sideGroups} />
      </div>
    </div>
  );
}

/**
 * Keeps the first visible component in place when the scroll container changes, because two lists become one or one
 * becomes two.
 */
function useCardInView(isBeside: boolean, isSettled: boolean) {
  const lists = useRef<HTMLDivElement>(null);
  const seen = useRef<{ card: Element; offset: number }>(undefined);

  useLayoutEffect(() => {
    if (!seen.current) return;
    const { card, offset } = seen.current;
    const scroller = isBeside ? card.closest('.m3-component-list')! : lists.current!;
    scroller.scrollTop += topIn(scroller, card) - offset;
  }, [isBeside]);

  const onScrollCapture = ({ target }: UIEvent) => {
    const scroller = target as Element;
    if (!isSettled || !scroller.matches('.m3-component-lists, .m3-component-list')) return;
    const cards = [...scroller.querySelectorAll('.m3-component-card')];
    const card = cards.find((it) => topIn(scroller, it) >= 0) ?? cards.at(-1);
    if (card) seen.current = { card, offset: topIn(scroller, card) };
  };
  return { ref: lists, onScrollCapture };
}

const topIn = (scroller: Element, card: Element) =>
  card.getBoundingClientRect().top - scroller.getBoundingClientRect().top;

/** Draws the first group at once, because it fills a screen, and the others a moment later. */
const Groups = ({ groups }: { groups: readonly M3DemoComponentGroup[] }) =>
  useDeferredValue(groups, groups.slice(0, 1)).map(({ title, samples }) => (
    <Card key={title} kind="filled">
      <h2 style={textStyle('titleLarge')}>{title}</h2>
      {samples.map((sample) => (
        <M3ComponentCard key={sample.title} {...sample} />
      ))}
    </Card>
  ));
