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
  /** Lets the owner choose a block, among the pages over this one, and puts it at the end. False: they thought better of it. */
  addBlock: (views: Views) => Promise<boolean>;
  /** Another way to begin, offered while there are no blocks. */
  otherBeginning?: ReactNode;
}

/** A page that is being designed, with the button that adds to it. */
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
    // Beside the phone there is room for its settings, and a new block needs some.
    const added = blocks.at(-1)!;
    if (isWide) editBlock?.(added, added);
  };
  if (!isDrawn) return <LoadingNotice name="design" />;
  return (
    <div className="blocks-canvas">
      {/* Before the blocks, so that the keyboard needn’t pass them all. */}
      <div className="blocks-canvas-button above-toasts">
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

/** Brings the beginning of the last block into view, and the focus to it as soon as it is built. */
function showNewBlock(page: HTMLElement) {
  const placeOfNew = () => page.querySelector('.blocks-section:last-child > .block-place:last-child');
  const focus = () => {
    const place = placeOfNew();
    if (!place?.firstChild) return false;
    // Its settings may have opened meanwhile.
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
 * The blocks above grow while they are built, and push it out of view again, as WebKit does by itself. So it is held until
 * they have been at rest for a second, or the owner goes on.
 */
function holdInView(page: HTMLElement, placeOfNew: () => Element | null) {
  const owner = abortOnInput(page.ownerDocument);
  let height = 0;
  let end = 0;
  const hold = (now: number) => {
    const place = placeOfNew();
    // On a slow device nothing moves until the blocks in view are built.
    if (page.offsetHeight !== height || !place?.firstChild) end = now + 1000;
    height = page.offsetHeight;
    if (now > end) owner.abort();
    if (owner.signal.aborted) return;
    (place ?? page).scrollIntoView({ block: place ? 'start' : 'end' });
    requestAnimationFrame(hold);
  };
  hold(performance.now());
}
