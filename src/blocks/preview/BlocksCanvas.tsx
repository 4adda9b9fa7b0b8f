import { observer } from 'mobx-react-lite';
import { type ReactNode, useRef } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Block } from '../../model/block';
import { LoadingNotice } from '../../toolkit/content/LoadingNotice';
import { Notice } from '../../toolkit/content/Notice';
import { Button } from '../../toolkit/controls/Button';
import { FloatingButton } from '../../toolkit/controls/FloatingButton';
import { useMediaQuery, wideWindow } from '../../toolkit/layouts/useMediaQuery';
import { abortOnInput } from '../../toolkit/navigation/abortOnInput';
import { useViews, type Views } from '../../toolkit/navigation/useViews';
import { useBlockEditor } from './BlockEditorContext';
import './BlocksCanvas.css';
import { PageBlocks } from './PageBlocks';
import { useFirstPreviews } from './useFirstPreviews';

export interface BlocksCanvasProps {
  blocks: readonly Block[];
  /** Lets the owner choose a new block and adds it at the end of the page. False if they cancelled. */
  addBlock: (views: Views) => Promise<boolean>;
  /** A further button for empty pages, such as the one that opens the ready-made pages. */
  otherBeginning?: ReactNode;
}

/** The blocks of a page that the owner edits, with the button that adds another. */
export const BlocksCanvas = observer(function BlocksCanvas(props: BlocksCanvasProps) {
  const { blocks, addBlock, otherBeginning } = props;
  const page = useRef<HTMLDivElement>(null);
  const views = useViews();
  const editBlock = useBlockEditor();
  const isWide = useMediaQuery(wideWindow);
  const isDrawn = useFirstPreviews(blocks);
  const add = async () => {
    if (!(await addBlock(views))) return;
    requestAnimationFrame(() => showNewBlock(page.current!));
    // In a wide window the settings fit beside the page, so those of a new block open at once.
    const added = blocks.at(-1)!;
    if (isWide) editBlock?.(added, added);
  };
  if (!isDrawn) return <LoadingNotice name="design" />;
  return (
    <div className="blocks-canvas">
      {/* The button comes first, so that the keyboard reaches it without passing all blocks. */}
      <div className="blocks-canvas-button">
        <FloatingButton label="Blocks" icon={editorIcon('add')} size="extended" onPress={add} />
      </div>
      {blocks.length > 0 ? (
        <div ref={page}>
          <PageBlocks blocks={blocks} />
        </div>
      ) : (
        <Notice
          icon={editorIcon('dashboard_outlined')}
          title="This page is empty"
          action={
            <>
              <Button onPress={add}>Add the first block</Button>
              {otherBeginning}
            </>
          }
        >
          Pages are built from blocks: banners, sliders and more.
        </Notice>
      )}
    </div>
  );
});

/** Scrolls to the start of the last block, and focuses the block as soon as it is drawn. */
function showNewBlock(page: HTMLElement) {
  const placeOfNew = () => page.querySelector('.blocks-section:last-child > .block-place:last-child');
  const focus = () => {
    const place = placeOfNew();
    if (!place?.firstChild) return false;
    // Leaves the focus alone if it is already in the block's settings, which may have opened meanwhile.
    const focused = page.ownerDocument.activeElement?.closest('.stacked-view');
    if (!focused || focused.contains(page)) place.querySelector('button')?.focus({ preventScroll: true });
    return true;
  };
  holdInView(page, placeOfNew);
  if (focus()) return;
  new MutationObserver((_, waiting) => {
    if (focus()) waiting.disconnect();
  }).observe(page, { childList: true, subtree: true });
}

/**
 * Keeps the new block in view until the page's height hasn't changed for a second, or the owner does something. Blocks
 * above it grow while they are drawn and would push it away, and WebKit scrolls by itself.
 */
function holdInView(page: HTMLElement, placeOfNew: () => Element | null) {
  const owner = abortOnInput(page.ownerDocument);
  let height = 0;
  let end = 0;
  const hold = (now: number) => {
    const place = placeOfNew();
    // A slow device may need more than a second to draw the new block, so the time starts only then.
    if (page.offsetHeight !== height || !place?.firstChild) end = now + 1000;
    height = page.offsetHeight;
    if (now > end) owner.abort();
    if (owner.signal.aborted) return;
    (place ?? page).scrollIntoView({ block: place ? 'start' : 'end' });
    requestAnimationFrame(hold);
  };
  hold(performance.now());
}
