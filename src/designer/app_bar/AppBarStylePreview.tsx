import { useEffect, useRef } from 'react';
import { outOfReach } from '../../toolkit/navigation/StackedView';
import './AppBarStylePreview.css';
import { nameOfLayout } from './appBarLayouts';
import { PieceOfPage } from './PieceOfPage';
import { StyledAppBar, type StyledAppBarProps } from './StyledAppBar';

/** An app bar that collapses over scrolling content as it does in the shop's app. */
export function AppBarStylePreview({ style }: StyledAppBarProps) {
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => showChanges(box.current!), []);
  return (
    <div ref={box} role="img" aria-label={style ? nameOfLayout(style) : 'App bar'} className="app-bar-preview">
      <StyledAppBar style={style} />
      <div {...outOfReach(true)}>
        <PieceOfPage />
      </div>
    </div>
  );
}

/** Scrolls back to the top when the app bar changes, since a collapsed bar may hide the change. */
function showChanges(box: HTMLElement) {
  const observer = new MutationObserver(() => box.scrollTo({ top: 0, behavior: 'smooth' }));
  observer.observe(box.querySelector('.app-bar')!, { childList: true, characterData: true, subtree: true });
  return () => observer.disconnect();
}
