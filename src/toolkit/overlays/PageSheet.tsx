import { useContext, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import '../controls/Surface.css';
import { PageAreaContext } from '../navigation/PageArea';
import { rememberFocus } from '../navigation/rememberFocus';
import { whenGone } from '../navigation/StackedView';
import { useCloseOnBack } from '../navigation/useViews';
import type { BottomPanelProps } from './BottomPanel';
import './BottomPanel.css';
import { useDialog } from './useDialog';
import { useDragToDismiss } from './useDragToDismiss';

export interface PageSheetProps extends BottomPanelProps {
  isOpen: boolean;
  /** Called when the sheet is dragged away, or on Back or Escape. */
  onClose(): void;
}

/**
 * A panel at the lower edge of the surrounding page, wherever in that page it is rendered. The page stays usable, and
 * all its content can be scrolled out from behind the sheet.
 */
export function PageSheet({ isOpen, ...sheet }: PageSheetProps) {
  const area = useContext(PageAreaContext);
  const [isBuilt, setBuilt] = useState(isOpen);
  if (isOpen && !isBuilt) setBuilt(true);
  if (!isBuilt || !area) return null;
  return createPortal(<SheetIn {...sheet} area={area} isLeaving={!isOpen} onGone={() => setBuilt(false)} />, area);
}

interface SheetInProps extends Omit<PageSheetProps, 'isOpen'> {
  area: HTMLElement;
  isLeaving: boolean;
  onGone(): void;
}

function SheetIn({ label, children, area, isLeaving, onClose, onGone }: SheetInProps) {
  const sheet = useRef<HTMLElement>(null);
  const dialog = useDialog(sheet, label);
  const drag = useDragToDismiss(sheet, 'bottom', onClose);
  useCloseOnBack(!isLeaving, onClose);
  const leave = useEffectEvent(onGone);

  useLayoutEffect(() => {
    if (isLeaving) return;
    const element = sheet.current!;
    // Resets the offset of a drag, in case the sheet opens again while it is still sliding away.
    element.style.translate = '';

    const makeRoom = () => area.style.setProperty('--sheet-height', `${element.offsetHeight}px`);
    const { activeElement, defaultView } = area.ownerDocument;
    const resizing = new defaultView!.ResizeObserver(makeRoom);
    resizing.observe(element);
    area.toggleAttribute('data-sheet', true);
    makeRoom();

    // Keeps the button that opened the sheet in view, because the same button closes it.
    activeElement?.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
    const returnFocus = activeElement && rememberFocus(activeElement);

    return () => {
      resizing.disconnect();
      area.toggleAttribute('data-sheet', false);
      if (element.contains(area.ownerDocument.activeElement)) returnFocus?.();
    };
  }, [area, isLeaving]);

  useEffect(() => {
    if (isLeaving) whenGone(sheet.current!).then(() => leave());
  }, [isLeaving]);

  return (
    <div className="page-sheet" data-leaving={isLeaving || undefined} inert={isLeaving}>
      <section {...dialog} className="surface bottom-panel">
        <div className="bottom-panel-handle" {...drag} />
        <div className="bottom-panel-content">{children}</div>
      </section>
    </div>
  );
}
